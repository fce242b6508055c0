import { settings } from '@/core/device/settings';
import type { Action } from './actions';
import { signedOutProfile } from './initial';
import type { AppState, Layout } from './records';

const inBothLayouts = [
  'SET_CURRENT_LANGUAGE',
  'SET_HOME_PAGE_SHOW_LANGUAGE_SETTING',
  'SET_ARTICLES_AND_BOOKS_MODE',
  'SET_PLAY_MODE',
  'SET_IS_PLAYING',
  'SET_PLAYLIST',
  'SET_PLAYLIST_INDEX',
  'SET_TARGET_PLAYLIST_INDEX',
  'SET_AUDIO_INFORMATION',
  'SET_MUSIC_SOURCE_AND_ID',
  'SET_MUSIC_SOURCE_ID',
  'SET_MY_PROFILE',
  'RESET_MY_PROFILE',
  'SET_VERSION_TIP',
  'SET_HAS_NEW_UPDATES',
  'SET_MESSAGE_PART_VISIBLE',
  'SET_ZIVRA_GAME_VISIBLE',
  'SET_ZIVRA_MOVIE_VISIBLE',
  'SET_ZIVRA_ANIME_VISIBLE',
  'SET_ZIVRA_BAZI_VISIBLE',
  'SET_CHAT_YINYIN_VISIBLE',
  'SET_WORK_SEARCH_WORDS',
  'SET_WORK_SHOP_SEARCH_WORDS',
  'SET_VIDEO_TRACK_SELECTED_INDEX',
  'SET_AUDIO_TRACK_SELECTED_INDEX',
  'SET_LANG_HLS_SELECTED_INDEX',
  'SET_LAST_SHANG_XIANG_TIME',
  'SET_CHAT_YINYIN_SELECTED_MODEL_ID',
];

/** The actions that a layout answers; any other leaves the state as it is. */
const answeredActions: Record<Layout, ReadonlySet<string>> = {
  phone: new Set([
    ...inBothLayouts,
    'SET_LANGUAGE_FOLLOWS_SYSTEM',
    'SET_ALBUMS_VIEW_MODE',
    'SET_TEENAGE_MODE',
    'SET_TEENAGE_MODE_PASSWORD',
    'SET_SPACE_SELECTED_INDEX',
    'SET_APP_THEME_PRODUCT_ID',
    'SET_APP_THEME_NAMES',
    'SET_APP_THEME_CONFIGS',
  ]),
  tablet: new Set([
    ...inBothLayouts,
    'SET_ANIMATION_MENU_VISIBLE',
    'SET_MUSIC_VIDEO_MENU_VISIBLE',
    'SET_ARTICLE_MENU_VISIBLE',
    'SET_PROFILE_MENU_VISIBLE',
    'SET_SHARE_MODAL',
    'SET_ASK_LOGIN_ALERT_VISIBLE',
  ]),
};

export const createReducer =
  (layout: Layout) =>
  (state: AppState, { type, ...payload }: Action): AppState => {
    if (!answeredActions[layout].has(type)) return state;
    switch (type) {
      case 'RESET_MY_PROFILE':
        return { ...state, my_profile: signedOutProfile(layout, settings.defaultAvatarUrl) };
      case 'SET_AUDIO_INFORMATION': {
        const { title, ...information } = payload;
        return { ...state, ...information, music_title: title as string };
      }
      case 'SET_MUSIC_SOURCE_AND_ID':
      case 'SET_MUSIC_SOURCE_ID':
        return { ...state, ...previousSource(layout, state, type), ...payload };
      default:
        return { ...state, ...payload };
    }
  };

function previousSource(layout: Layout, state: AppState, type: string): Partial<AppState> {
  if (layout === 'tablet') return {};
  const prev_music_source_id = state.music_source_id;
  return type === 'SET_MUSIC_SOURCE_ID'
    ? { prev_music_source_id }
    : { prev_music_source: state.music_source, prev_music_source_id };
}
