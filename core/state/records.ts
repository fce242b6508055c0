import type { Track } from '@/core/device/player/types';

export type { Layout } from '@/core/device/info/types';
export type Language = 'CHS' | 'CHT' | 'ENG';

export interface SocialIdentity {
  user_id: string;
  account_name: string;
}

/** What a profile's `identity` says of its user; all other numbers stand for ordinary ones. */
export const MUSICIAN = 2;
export const STAFF = 3;

/** The signed-in user as the server returns it; `id` -1 means that nobody is signed in. */
export interface ProfileRecord {
  id: number;
  user: { username: string; email: string; resource_uri: string };
  resource_uri: string;
  nickname: string;
  photo: string;
  avatar_pendant?: string;
  sex: string;
  signature: string;
  music_styles: string;
  interests: string;
  date_of_birth: string;
  identity: number;
  is_vip: boolean;
  vip_expired_time: number;
  /** Missing on the tablet's signed-out profile, which means the same as false. */
  is_music_vip?: boolean;
  music_vip_expired_time?: number;
  coin_balance: number;
  has_not_set_password: boolean;
  wechat_account?: SocialIdentity;
  qq_account?: SocialIdentity;
  apple_account?: SocialIdentity;
  system_auto_created_Corvala_number?: boolean;
  last_updated_Corvala_number_time?: string | number;
}

export type MusicSourceId = number | string;

/**
 * One track of the playlist: the player's own, and all that screens show or ask of it. Its `id` is
 * the audio's position in the list it was built from, its `duration` that of the full audio.
 */
export interface PlaylistEntry extends Track {
  audio_id: number;
  /** The server's address, also when `url` is a cached file. */
  audio_original_url?: string;
  /** The content this one audio belongs to. */
  music_source: string;
  music_source_id: MusicSourceId;
  is_vip_audio: boolean;
  is_buy_audio?: boolean;
  title_cht?: string;
  artist_cht?: string;
  album_cht?: string;
  title_eng?: string;
  artist_eng?: string;
  album_eng?: string;
  /** True when the entry plays the preview instead of the full audio. */
  is_audition: boolean;
  has_audition_audio: boolean;
  audition_audio_url: string;
  audition_offset: number;
  audition_duration: number;
}

export interface SearchWord {
  chs: string;
  cht: string;
  eng?: string;
}

interface LocalizedNames {
  chs: string;
  cht: string;
  eng: string;
}

/** Where a skin's picture stands. All lengths are parts of the screen's width. */
export interface SkinPlace {
  resource_id?: string;
  width?: number;
  height?: number;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  /** What `top` is measured from: the page's top, or for "content" the header's lower edge. */
  offsetBase?: string;
  topOffsetBase?: string;
  statusBarColor?: string;
  /** Times of a falling picture in ms: until it starts, and for its way down. */
  delay?: number;
  duration?: number;
}

/** One layer of a skin: a picture, several, or a choice such as a hidden border. */
export interface SkinSlot extends SkinPlace {
  elements?: SkinPlace[];
  hide_border?: boolean;
}

/** The layers of the applied skin; an empty record when there is none. */
export interface SkinConfigs {
  /** The layers by their names. */
  components?: Record<string, SkinSlot>;
  /** The addresses of the pictures, by their ids. */
  resources?: Record<string, string>;
}

export interface AppState {
  version: string;
  overseas?: boolean;
  host: string;
  default_check_agreement: boolean;
  server_latest_version: string;
  version_tip_times: number;
  version_last_tip_time: number;
  /** "" until a language is chosen; texts are then simplified Chinese. */
  current_language: Language | '';
  language_follows_system?: boolean;
  /** 1 repeats the current track, anything else the whole queue. */
  play_mode: number;
  is_playing: boolean;
  playlist: readonly PlaylistEntry[];
  playlist_index: number;
  /**
   * Index of the entry a new queue starts at; while it isn't -1, what the player reports of others
   * is ignored.
   */
  target_playlist_index: number;
  music_title: string;
  artwork: string;
  album: string;
  duration: number;
  is_audition: boolean;
  audition_offset: number;
  audition_duration: number;
  music_source: string;
  music_source_id: MusicSourceId;
  prev_music_source?: string;
  prev_music_source_id?: MusicSourceId;
  my_profile: ProfileRecord;
  animation_menu_visible?: boolean;
  music_video_menu_visible?: boolean;
  article_menu_visible?: boolean;
  profile_menu_visible?: boolean;
  has_new_updates: boolean;
  home_page_show_language_setting: boolean;
  teenage_mode?: boolean;
  /** Salt and hash of the PIN; "" while none is set. */
  teenage_mode_password?: string;
  articles_and_books_mode: number;
  albums_view_mode?: number;
  last_shang_xiang_time: number;
  chat_yinyin_selected_model_id: string;
  space_selected_index?: number;
  search_work_recommend: SearchWord | '';
  search_workshop_recommend?: SearchWord | '';
  work_search_words: readonly SearchWord[];
  workshop_search_words: readonly SearchWord[];
  video_track_selected_index: number;
  audio_track_selected_index: number;
  lang_hls_selected_index: number;
  message_part_visible: boolean;
  zivra_game_visible: boolean;
  zivra_movie_visible: boolean;
  zivra_anime_visible: boolean;
  zivra_bazi_visible: boolean;
  chat_yinyin_visible: boolean;
  share_modal_visible?: boolean;
  share_modal_url?: string;
  ask_login_alert_visible?: boolean;
  app_theme_product_id: string;
  app_theme_names: LocalizedNames;
  app_theme_configs: SkinConfigs;
}
