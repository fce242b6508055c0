import { useRecord } from '@/core/loading';
import { useAppState } from '@/core/state';
import { readIpDetail } from './normalize';

/** A story with its contents, grouped by the forms that it takes. */
export const useIp = (id: number) =>
  useRecord({ request: { path: ['influential_property', id] }, read: readIpDetail });

/** The pages that can be opened now, as the server's switches say. */
export function useSwitches() {
  const chat_yinyin_visible = useAppState((state) => state.chat_yinyin_visible);
  const zivra_game_visible = useAppState((state) => state.zivra_game_visible);
  return { chat_yinyin_visible, zivra_game_visible };
}
