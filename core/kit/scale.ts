import { Dimensions } from 'react-native';

import { info } from '@/core/device/info';

import { bottomTabHeight, DESIGN_WIDTH, scaleForWidth } from './metrics';

export { MINI_PLAYER_HEIGHT } from './metrics';

const { width, height } = Dimensions.get('window');

/**
 * The window's shorter side when the app started, for style sheets, which are built once. A phone may
 * still be lying on its side then, and later a keyboard can take half of a browser's window.
 */
export const shortSide = Math.min(width, height);

/** The phone's size factor, which never changes. */
export const screenScale = scaleForWidth(shortSide);

/** A design value (for a window 390 points wide) in this window's points. */
export function scale(size: number): number {
  return size * screenScale;
}

/** @public */
export const scaleFontSize = scale;

/** This part of a phone's width; wider windows count as a phone. */
export const partOfWidth = (part: number) => scale(DESIGN_WIDTH * part);

/** Keeps what would stretch in a wider window in the middle, as wide as on a phone. */
export const phoneColumn = {
  width: '100%',
  maxWidth: partOfWidth(1),
  alignSelf: 'center',
} as const;

export const BOTTOM_TAB_HEIGHT = bottomTabHeight(info.os);

export const HEADER_ICON_BOX = scale(22);
export const HEADER_ICON_PAD_TOP = scale(8);
export const HEADER_ICON_PAD_BOTTOM = scale(9);
export const HEADER_ICON_CENTER = HEADER_ICON_PAD_TOP + HEADER_ICON_BOX / 2;
export const HEADER_ACTIONS_HEIGHT = HEADER_ICON_PAD_TOP + HEADER_ICON_BOX + HEADER_ICON_PAD_BOTTOM;

export const APP_HAIRLINE_WIDTH = scale(0.33);
export const APP_HAIRLINE_COLOR = 'rgba(0,0,0,0.10)';

/** The top padding that levels a title of this height with the header's icons. @public */
export function headerTitlePadTop(titleHeight: number): number {
  return HEADER_ICON_CENTER - titleHeight / 2;
}
