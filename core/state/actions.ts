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

const one =
  <Value>(type: string, field: keyof AppState) =>
  (value: Value): Action => ({ type, [field]: value });

export const setCurrentLanguage = one<Language>('SET_CURRENT_LANGUAGE', 'current_language');
export const setLanguageFollowsSystem = one<boolean>(
  'SET_LANGUAGE_FOLLOWS_SYSTEM',
  'language_follows_system',
);
export const setHomePageShowLanguageSetting = one<boolean>(
  'SET_HOME_PAGE_SHOW_LANGUAGE_SETTING',
  'home_page_show_language_setting',
);
export const setArticlesAndBooksMode = one<number>(
  'SET_ARTICLES_AND_BOOKS_MODE',
  'articles_and_books_mode',
);
export const setAlbumsViewMode = one<number>('SET_ALBUMS_VIEW_MODE', 'albums_view_mode');

export const setPlayMode = one<number>('SET_PLAY_MODE', 'play_mode');
export const setIsPlaying = one<boolean>('SET_IS_PLAYING', 'is_playing');
export const setPlaylist = one<readonly PlaylistEntry[]>('SET_PLAYLIST', 'playlist');
export const setPlaylistIndex = one<number>('SET_PLAYLIST_INDEX', 'playlist_index');
export const setTargetPlaylistIndex = one<number>(
  'SET_TARGET_PLAYLIST_INDEX',
  'target_playlist_index',
);
/** Always carries all seven values, so three arguments reset a previous entry's preview. */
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
export const setMusicSourceId = one<MusicSourceId>('SET_MUSIC_SOURCE_ID', 'music_source_id');

export const setMyProfile = one<ProfileRecord>('SET_MY_PROFILE', 'my_profile');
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
export const setHasNewUpdates = one<boolean>('SET_HAS_NEW_UPDATES', 'has_new_updates');
export const setMessagePartVisible = one<boolean>(
  'SET_MESSAGE_PART_VISIBLE',
  'message_part_visible',
);
export const setZivraGameVisible = one<boolean>('SET_ZIVRA_GAME_VISIBLE', 'zivra_game_visible');
export const setZivraMovieVisible = one<boolean>('SET_ZIVRA_MOVIE_VISIBLE', 'zivra_movie_visible');
export const setZivraAnimeVisible = one<boolean>('SET_ZIVRA_ANIME_VISIBLE', 'zivra_anime_visible');
export const setZivraBaziVisible = one<boolean>('SET_ZIVRA_BAZI_VISIBLE', 'zivra_bazi_visible');
export const setChatYinyinVisible = one<boolean>('SET_CHAT_YINYIN_VISIBLE', 'chat_yinyin_visible');

export const setTeenageMode = one<boolean>('SET_TEENAGE_MODE', 'teenage_mode');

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
export const setVideoTrackSelectedIndex = one<number>(
  'SET_VIDEO_TRACK_SELECTED_INDEX',
  'video_track_selected_index',
);
export const setAudioTrackSelectedIndex = one<number>(
  'SET_AUDIO_TRACK_SELECTED_INDEX',
  'audio_track_selected_index',
);
export const setLangHlsSelectedIndex = one<number>(
  'SET_LANG_HLS_SELECTED_INDEX',
  'lang_hls_selected_index',
);
export const setLastShangXiangTime = one<number>(
  'SET_LAST_SHANG_XIANG_TIME',
  'last_shang_xiang_time',
);
export const setChatYinyinSelectedModelId = one<string>(
  'SET_CHAT_YINYIN_SELECTED_MODEL_ID',
  'chat_yinyin_selected_model_id',
);
export const setSpaceSelectedIndex = one<number>(
  'SET_SPACE_SELECTED_INDEX',
  'space_selected_index',
);

export const setAppThemeProductId = one<string>('SET_APP_THEME_PRODUCT_ID', 'app_theme_product_id');
export const setAppThemeNames = one<LocalizedNames>('SET_APP_THEME_NAMES', 'app_theme_names');
export const setAppThemeConfigs = one<SkinConfigs>('SET_APP_THEME_CONFIGS', 'app_theme_configs');

export const setAnimationMenuVisible = one<boolean>(
  'SET_ANIMATION_MENU_VISIBLE',
  'animation_menu_visible',
);
export const setMusicVideoMenuVisible = one<boolean>(
  'SET_MUSIC_VIDEO_MENU_VISIBLE',
  'music_video_menu_visible',
);
export const setArticleMenuVisible = one<boolean>(
  'SET_ARTICLE_MENU_VISIBLE',
  'article_menu_visible',
);
export const setProfileMenuVisible = one<boolean>(
  'SET_PROFILE_MENU_VISIBLE',
  'profile_menu_visible',
);
export const setShareModal = (share_modal_visible: boolean, share_modal_url: string): Action => ({
  type: 'SET_SHARE_MODAL',
  share_modal_visible,
  share_modal_url,
});
export const setAskLoginAlertVisible = one<boolean>(
  'SET_ASK_LOGIN_ALERT_VISIBLE',
  'ask_login_alert_visible',
);
