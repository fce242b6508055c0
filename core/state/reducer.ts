import { settings } from '@/core/device/settings';
import type * as actions from './actions';
import { signedOutProfile } from './initial';
import type { AppState, Layout } from './records';
import type { setTeenageModePassword } from './setTeenageModePassword';

/** A change of the app state, as one of its creators makes it. */
export type Action =
  | ReturnType<(typeof actions)[keyof typeof actions]>
  | Awaited<ReturnType<typeof setTeenageModePassword>>;

/** The changes that each layout ignores. */
const ignored: Record<Layout, readonly Action['type'][]> = {
  phone: [
    'SET_DISCOVER_VISIBLE',
    'SET_ANIMATION_MENU_VISIBLE',
    'SET_MUSIC_VIDEO_MENU_VISIBLE',
    'SET_ARTICLE_MENU_VISIBLE',
    'SET_PROFILE_MENU_VISIBLE',
    'SET_SHARE_MODAL',
    'SET_ASK_LOGIN_ALERT_VISIBLE',
  ],
  tablet: [
    'SET_DISCOVER_VISIBLE',
    'SET_LANGUAGE_FOLLOWS_SYSTEM',
    'SET_ALBUMS_VIEW_MODE',
    'SET_TEENAGE_MODE',
    'SET_TEENAGE_MODE_PASSWORD',
    'SET_SPACE_SELECTED_INDEX',
    'SET_APP_THEME_PRODUCT_ID',
    'SET_APP_THEME_NAMES',
    'SET_APP_THEME_CONFIGS',
  ],
};

export const createReducer =
  (layout: Layout) =>
  (state: AppState, { type, ...fields }: Action): AppState => {
    if (ignored[layout].includes(type)) return state;
    if (type === 'RESET_MY_PROFILE') {
      return { ...state, my_profile: signedOutProfile(layout, settings.defaultAvatarUrl) };
    }
    if ('title' in fields) {
      const { title: music_title, ...information } = fields;
      return { ...state, ...information, music_title };
    }
    if ('music_source_id' in fields) {
      return { ...state, ...previousSource(layout, state, type), ...fields };
    }
    return { ...state, ...fields };
  };

function previousSource(layout: Layout, state: AppState, type: Action['type']): Partial<AppState> {
  if (layout === 'tablet') return {};
  const prev_music_source_id = state.music_source_id;
  return type === 'SET_MUSIC_SOURCE_ID'
    ? { prev_music_source_id }
    : { prev_music_source: state.music_source, prev_music_source_id };
}
