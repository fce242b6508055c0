import { flag, inLanguages, maybe, number, record, text, type Read } from '@/core/loading/read';

const readUpgradeTexts = record({
  ...inLanguages('message'),
  ...inLanguages('cancel_text'),
  ...inLanguages('confirm_text'),
  confirm_button_color: maybe(text()),
});
export type UpgradeTexts = Read<typeof readUpgradeTexts>;

/** A switch, for which null means off; undefined when the server doesn't name it. */
const onOff = (value: unknown) => (value === undefined ? undefined : Boolean(value));

/** What the server says about versions; it may leave out any field. */
export const readVersionCheck = record({
  has_new_version: maybe(flag()),
  /** Version number, such as "6.3.0". */
  latest_version: maybe(text()),
  must_update: maybe(flag()),
  /** True when the newer version should be offered, though it isn't required. */
  show_notify: maybe(flag()),
  /** Address of the Android package. */
  download_url: maybe(text()),
  alert: maybe(readUpgradeTexts),
  /** Time in ms since 1970. */
  last_update_creation_time: number(),
  message_part_visible: onOff,
  zivra_anime_visible: onOff,
  zivra_game_visible: onOff,
  zivra_movie_visible: onOff,
  zivra_bazi_visible: onOff,
  chat_yinyin_visible: onOff,
});
export type VersionCheckReply = Read<typeof readVersionCheck>;

/** Earlier offers of a version that isn't required. */
export interface VersionTip {
  version: string;
  times: number;
  /** Time of the last offer in ms since 1970; -1 for never. */
  lastTime: number;
}
