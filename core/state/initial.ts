import { settings } from '@/core/device/settings';
import { version } from '@/core/version.json';
import type { AppState, Layout, ProfileRecord } from './records';

/** The profile while nobody is signed in. */
export function signedOutProfile(layout: Layout, photo = ''): ProfileRecord {
  return {
    date_of_birth: '',
    id: -1,
    identity: -1,
    interests: '',
    music_styles: '',
    nickname: '岚友',
    photo,
    resource_uri: '',
    sex: '',
    signature: '',
    user: { email: '', resource_uri: '', username: '' },
    is_vip: false,
    vip_expired_time: -1,
    ...(layout === 'phone' && { is_music_vip: false, music_vip_expired_time: -1 }),
    has_not_set_password: false,
    coin_balance: 0,
  };
}

const noNames = { chs: '', cht: '', eng: '' };

export function initialState(layout: Layout): AppState {
  const common: AppState = {
    version,
    host: settings.host,
    default_check_agreement: true,
    server_latest_version: '',
    version_tip_times: 0,
    version_last_tip_time: -1,
    current_language: '',
    play_mode: 0,
    is_playing: false,
    playlist: [],
    playlist_index: -1,
    target_playlist_index: -1,
    music_title: '',
    artwork: settings.emptyCoverUrl,
    album: '',
    duration: -1,
    is_audition: false,
    audition_offset: 0,
    audition_duration: -1,
    music_source: '',
    music_source_id: -1,
    my_profile: signedOutProfile(layout),
    has_new_updates: false,
    home_page_show_language_setting: true,
    articles_and_books_mode: 1,
    last_shang_xiang_time: 0,
    chat_yinyin_selected_model_id: '',
    search_work_recommend: '',
    work_search_words: [],
    workshop_search_words: [],
    video_track_selected_index: 1,
    audio_track_selected_index: 1,
    lang_hls_selected_index: 0,
    message_part_visible: false,
    zivra_game_visible: false,
    zivra_movie_visible: false,
    zivra_anime_visible: false,
    zivra_bazi_visible: false,
    chat_yinyin_visible: false,
    app_theme_product_id: '',
    app_theme_names: noNames,
    app_theme_configs: {},
  };
  if (layout === 'phone') {
    return {
      ...common,
      language_follows_system: true,
      prev_music_source: '',
      prev_music_source_id: -1,
      teenage_mode: false,
      teenage_mode_password: '',
      albums_view_mode: 0,
      space_selected_index: 0,
    };
  }
  return {
    ...common,
    overseas: false,
    current_language: 'CHS',
    articles_and_books_mode: 0,
    chat_yinyin_selected_model_id: 'deepseek_v3',
    search_workshop_recommend: '',
    animation_menu_visible: false,
    music_video_menu_visible: false,
    article_menu_visible: false,
    profile_menu_visible: false,
    share_modal_visible: false,
    share_modal_url: '',
    ask_login_alert_visible: false,
  };
}

const persistedInBoth = [
  'my_profile',
  'server_latest_version',
  'version_tip_times',
  'version_last_tip_time',
  'play_mode',
  'current_language',
  'chat_yinyin_selected_model_id',
  'home_page_show_language_setting',
  'articles_and_books_mode',
  'video_track_selected_index',
  'audio_track_selected_index',
  'lang_hls_selected_index',
  'message_part_visible',
  'zivra_game_visible',
  'zivra_movie_visible',
  'zivra_anime_visible',
  'zivra_bazi_visible',
  'chat_yinyin_visible',
  'last_shang_xiang_time',
] as const satisfies readonly (keyof AppState)[];

/** The fields that outlive a launch. */
export const persistedFields: Record<Layout, readonly (keyof AppState)[]> = {
  phone: [
    ...persistedInBoth,
    'language_follows_system',
    'teenage_mode',
    'teenage_mode_password',
    'space_selected_index',
  ],
  tablet: persistedInBoth,
};
