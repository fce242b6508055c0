import { settings } from '@/core/device/settings';
import { encodeQuery } from '@/core/server/url';
import type { TextRow } from '@/core/state/language';
import type { Poster } from '@/shared/scenes/questions';

/** What hangs on a wall until the server says what does. `picture` names its cover there. */
export const poster = (id: number, picture: string, title: TextRow, size?: string): Poster => ({
  id,
  cover: `${settings.host}/media/pictures/${picture}.svg?${encodeQuery({ title: title[0], size })}`,
  title,
});
