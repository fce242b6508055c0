import type { AppState, MusicSourceId, SearchWord } from './records';

/** The change of one field is named after it: `SET_PLAY_MODE`. */
const one =
  <Field extends keyof AppState>(field: Field) =>
  (value: Required<AppState>[Field]) =>
    ({ type: `SET_${field.toUpperCase()}`, [field]: value }) as {
      type: `SET_${Uppercase<Field>}`;
    } & Record<Field, Required<AppState>[Field]>;

export const setCurrentLanguage = one('current_language');
export const setLanguageFollowsSystem = one('language_follows_system');
export const setHomePageShowLanguageSetting = one('home_page_show_language_setting');
export const setArticlesAndBooksMode = one('articles_and_books_mode');
export const setAlbumsViewMode = one('albums_view_mode');

export const setPlayMode = one('play_mode');
export const setIsPlaying = one('is_playing');
export const setPlaylist = one('playlist');
export const setPlaylistIndex = one('playlist_index');
export const setTargetPlaylistIndex = one('target_playlist_index');
/** Sets all seven values: those left out are reset, so that nothing stays of the previous entry. */
export const setAudioInformation = (
  title: string,
  artwork: string,
  album: string,
  duration = -1,
  is_audition = false,
  audition_offset = 0,
  audition_duration = -1,
) => ({
  type: 'SET_AUDIO_INFORMATION' as const,
  title,
  artwork,
  album,
  duration,
  is_audition,
  audition_offset,
  audition_duration,
});
export const setMusicSourceAndId = (music_source: string, music_source_id: MusicSourceId) => ({
  type: 'SET_MUSIC_SOURCE_AND_ID' as const,
  music_source,
  music_source_id,
});
export const setMusicSourceId = one('music_source_id');

export const setMyProfile = one('my_profile');
export const resetMyProfile = () => ({ type: 'RESET_MY_PROFILE' as const });

export const setVersionTip = (
  server_latest_version: string,
  version_tip_times: number,
  version_last_tip_time: number,
) => ({
  type: 'SET_VERSION_TIP' as const,
  server_latest_version,
  version_tip_times,
  version_last_tip_time,
});
export const setHasNewUpdates = one('has_new_updates');
export const setMessagePartVisible = one('message_part_visible');
export const setZivraGameVisible = one('zivra_game_visible');
export const setZivraMovieVisible = one('zivra_movie_visible');
export const setZivraAnimeVisible = one('zivra_anime_visible');
export const setZivraBaziVisible = one('zivra_bazi_visible');
export const setChatYinyinVisible = one('chat_yinyin_visible');

/** Has no effect in either layout: the discover tab always shows. */
export const setDiscoverVisible = (discover_visible: boolean) => ({
  type: 'SET_DISCOVER_VISIBLE' as const,
  discover_visible,
});

export const setTeenageMode = one('teenage_mode');

/** The first word of a list is the one that is recommended. */
export const setWorkSearchWords = (work_search_words: readonly SearchWord[]) => ({
  type: 'SET_WORK_SEARCH_WORDS' as const,
  work_search_words,
  search_work_recommend: work_search_words[0] ?? ('' as const),
});
export const setWorkShopSearchWords = (workshop_search_words: readonly SearchWord[]) => ({
  type: 'SET_WORK_SHOP_SEARCH_WORDS' as const,
  workshop_search_words,
  search_workshop_recommend: workshop_search_words[0] ?? ('' as const),
});
export const setVideoTrackSelectedIndex = one('video_track_selected_index');
export const setAudioTrackSelectedIndex = one('audio_track_selected_index');
export const setLangHlsSelectedIndex = one('lang_hls_selected_index');
export const setLastShangXiangTime = one('last_shang_xiang_time');
export const setChatYinyinSelectedModelId = one('chat_yinyin_selected_model_id');
export const setSpaceSelectedIndex = one('space_selected_index');

export const setAppThemeProductId = one('app_theme_product_id');
export const setAppThemeNames = one('app_theme_names');
export const setAppThemeConfigs = one('app_theme_configs');

export const setAnimationMenuVisible = one('animation_menu_visible');
export const setMusicVideoMenuVisible = one('music_video_menu_visible');
export const setArticleMenuVisible = one('article_menu_visible');
export const setProfileMenuVisible = one('profile_menu_visible');
export const setShareModal = (share_modal_visible: boolean, share_modal_url: string) => ({
  type: 'SET_SHARE_MODAL' as const,
  share_modal_visible,
  share_modal_url,
});
export const setAskLoginAlertVisible = one('ask_login_alert_visible');
