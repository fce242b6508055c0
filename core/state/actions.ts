import type {
  AppState,
  LocalizedNames,
  MusicSourceId,
  PlaylistEntry,
  ProfileRecord,
  SearchWord,
  SkinConfigs,
  Language,
} from './records';

/** A change of the app state: the fields to replace, under the name of the change. */
export interface Action {
  type: string;
  [payload: string]: unknown;
}

/** The change of one field is named after it: `SET_PLAY_MODE`. */
const one =
  <Value>(field: keyof AppState) =>
  (value: Value): Action => ({ type: `SET_${field.toUpperCase()}`, [field]: value });

export const setCurrentLanguage = one<Language>('current_language');
export const setLanguageFollowsSystem = one<boolean>('language_follows_system');
export const setHomePageShowLanguageSetting = one<boolean>('home_page_show_language_setting');
export const setArticlesAndBooksMode = one<number>('articles_and_books_mode');
export const setAlbumsViewMode = one<number>('albums_view_mode');

export const setPlayMode = one<number>('play_mode');
export const setIsPlaying = one<boolean>('is_playing');
export const setPlaylist = one<readonly PlaylistEntry[]>('playlist');
export const setPlaylistIndex = one<number>('playlist_index');
export const setTargetPlaylistIndex = one<number>('target_playlist_index');
/** Sets all seven values: those left out are reset, so that nothing stays of the previous entry. */
export const setAudioInformation = (
  title: string,
  artwork: string,
  album: string,
  duration = -1,
  is_audition = false,
  audition_offset = 0,
  audition_duration = -1,
): Action => ({
  type: 'SET_AUDIO_INFORMATION',
  title,
  artwork,
  album,
  duration,
  is_audition,
  audition_offset,
  audition_duration,
});
export const setMusicSourceAndId = (
  music_source: string,
  music_source_id: MusicSourceId,
): Action => ({ type: 'SET_MUSIC_SOURCE_AND_ID', music_source, music_source_id });
export const setMusicSourceId = one<MusicSourceId>('music_source_id');

export const setMyProfile = one<ProfileRecord>('my_profile');
export const resetMyProfile = (): Action => ({ type: 'RESET_MY_PROFILE' });

export const setVersionTip = (
  server_latest_version: string,
  version_tip_times: number,
  version_last_tip_time: number,
): Action => ({
  type: 'SET_VERSION_TIP',
  server_latest_version,
  version_tip_times,
  version_last_tip_time,
});
export const setHasNewUpdates = one<boolean>('has_new_updates');
export const setMessagePartVisible = one<boolean>('message_part_visible');
export const setZivraGameVisible = one<boolean>('zivra_game_visible');
export const setZivraMovieVisible = one<boolean>('zivra_movie_visible');
export const setZivraAnimeVisible = one<boolean>('zivra_anime_visible');
export const setZivraBaziVisible = one<boolean>('zivra_bazi_visible');
export const setChatYinyinVisible = one<boolean>('chat_yinyin_visible');

/** Has no effect in either layout: the discover tab always shows. */
export const setDiscoverVisible = (discover_visible: boolean): Action => ({
  type: 'SET_DISCOVER_VISIBLE',
  discover_visible,
});

export const setTeenageMode = one<boolean>('teenage_mode');

const withRecommended =
  (type: string, list: keyof AppState, recommended: keyof AppState) =>
  (words: readonly SearchWord[]): Action => ({
    type,
    [list]: words,
    [recommended]: words[0] ?? '',
  });
export const setWorkSearchWords = withRecommended(
  'SET_WORK_SEARCH_WORDS',
  'work_search_words',
  'search_work_recommend',
);
export const setWorkShopSearchWords = withRecommended(
  'SET_WORK_SHOP_SEARCH_WORDS',
  'workshop_search_words',
  'search_workshop_recommend',
);
export const setVideoTrackSelectedIndex = one<number>('video_track_selected_index');
export const setAudioTrackSelectedIndex = one<number>('audio_track_selected_index');
export const setLangHlsSelectedIndex = one<number>('lang_hls_selected_index');
export const setLastShangXiangTime = one<number>('last_shang_xiang_time');
export const setChatYinyinSelectedModelId = one<string>('chat_yinyin_selected_model_id');
export const setSpaceSelectedIndex = one<number>('space_selected_index');

export const setAppThemeProductId = one<string>('app_theme_product_id');
export const setAppThemeNames = one<LocalizedNames>('app_theme_names');
export const setAppThemeConfigs = one<SkinConfigs>('app_theme_configs');

export const setAnimationMenuVisible = one<boolean>('animation_menu_visible');
export const setMusicVideoMenuVisible = one<boolean>('music_video_menu_visible');
export const setArticleMenuVisible = one<boolean>('article_menu_visible');
export const setProfileMenuVisible = one<boolean>('profile_menu_visible');
export const setShareModal = (share_modal_visible: boolean, share_modal_url: string): Action => ({
  type: 'SET_SHARE_MODAL',
  share_modal_visible,
  share_modal_url,
});
export const setAskLoginAlertVisible = one<boolean>('ask_login_alert_visible');
