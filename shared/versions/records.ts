import { flag, maybe, number, record, text, type Read } from '@/core/loading/read';

/** Each text also with the endings `_cht` and `_eng`. */
const readUpgradeTexts = record({
  message: text(),
  cancel_text: text(),
  confirm_text: text(),
  confirm_button_color: maybe(text()),
});
export type UpgradeTexts = Read<typeof readUpgradeTexts>;

/** A switch that the server names is on or off, also when its value is null. */
const onOff = (value: unknown) => (value === undefined ? undefined : Boolean(value));

/** What the server says about versions; it may leave out any field. */
export const readVersionCheck = record({
  has_new_version: maybe(flag()),
  /** Major, minor and patch number. */
  latest_version: maybe(text()),
  must_update: maybe(flag()),
  /** The newer version may be offered, though it isn't required. */
  show_notify: maybe(flag()),
  /** Where the Android package lies. */
  download_url: maybe(text()),
  alert: maybe(readUpgradeTexts),
  /** In milliseconds since the epoch. */
  last_update_creation_time: number(),
  message_part_visible: onOff,
  zivra_anime_visible: onOff,
  zivra_game_visible: onOff,
  zivra_movie_visible: onOff,
  zivra_bazi_visible: onOff,
  chat_yinyin_visible: onOff,
});
export type VersionCheckReply = Read<typeof readVersionCheck>;

/** How often a version that isn't required has been offered. */
export interface VersionTip {
  version: string;
  times: number;
  /** In milliseconds since the epoch; -1 for never. */
  lastTime: number;
}
