/** What the server says about versions; it may leave out any field. */
export interface VersionCheckReply {
  has_new_version?: boolean;
  /** Major, minor and patch number. */
  latest_version?: string;
  must_update?: boolean;
  /** The newer version may be offered, though it isn't required. */
  show_notify?: boolean;
  /** Where the Android package lies. */
  download_url?: string;
  alert?: UpgradeTexts;
  /** In milliseconds since the epoch. */
  last_update_creation_time?: number;
  message_part_visible?: boolean;
  zivra_anime_visible?: boolean;
  zivra_game_visible?: boolean;
  zivra_movie_visible?: boolean;
  zivra_bazi_visible?: boolean;
  chat_yinyin_visible?: boolean;
}

/** Each text also with the endings `_cht` and `_eng`. */
export interface UpgradeTexts {
  message: string;
  cancel_text: string;
  confirm_text: string;
  confirm_button_color?: string;
}

/** How often a version that isn't required has been offered. */
export interface VersionTip {
  version: string;
  times: number;
  /** In milliseconds since the epoch; -1 for never. */
  lastTime: number;
}
