import { useList } from '@/core/loading';
import { useAppState } from '@/core/state';
import { readIp, type IpRecord } from './records';
import { isListed } from './rules';

const PAGE = 20;

export const idOf = ({ influential_property_id }: IpRecord) => influential_property_id;

/** All that there is to discover, as far as the server's switches show it. */
export function useIps() {
  const ips = useList({
    request: { path: ['influential_property'], query: { limit: PAGE, order_by: 'index' } },
    read: readIp,
    idOf,
  });
  const chat_yinyin_visible = useAppState((state) => state.chat_yinyin_visible);
  const zivra_game_visible = useAppState((state) => state.zivra_game_visible);
  const switches = { chat_yinyin_visible, zivra_game_visible };
  return { ...ips, items: ips.items.filter((ip) => isListed(ip, switches)) };
}
