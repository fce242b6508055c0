import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { info } from '@/core/device/info';
import { sized } from './sized';

/**
 * Corvala's look: paper and ink with one leaf green. Everything here is already sized for the
 * layout. A screen writes a number or a colour of its own only where one comes with the screen,
 * and says so with `given`.
 */

export const colors = {
  /** Colours of grounds, from the brightest to the quietest. */
  paper: '#ffffff',
  page: '#fffdf8',
  mist: '#f5f4ee',

  /** Colours of words. `inkFaint` is the faintest that still reads well. */
  ink: '#1d231e',
  inkSoft: '#545c54',
  inkFaint: '#687068',
  line: 'rgba(29,35,30,0.1)',

  /** The accent: `leafInk` for words and signs, `leaf` for drawings, switches and lines. */
  leaf: '#85bf6a',
  leafBright: '#1fb605',
  leafInk: '#3c7429',
  leafMist: '#edf5e8',

  /** Colours of the player and the scenes. */
  night: '#151c18',
  nightRaised: '#222c26',
  nightLine: 'rgba(244,246,238,0.14)',
  /** Lies beneath buttons that stand on a picture. */
  nightGlass: 'rgba(21,28,24,0.6)',
  onNight: '#f4f6ee',
  onNightSoft: 'rgba(244,246,238,0.72)',

  /** `seal` is for what went wrong or can't be undone, `brass` for membership and coins. */
  seal: '#b8432f',
  sealMist: '#fbeeea',
  brass: '#8a6526',
  brassMist: '#f8f1e2',

  /** Covers the page behind dialogs and sheets. */
  veil: 'rgba(21,28,24,0.42)',
} as const;

/** Colours for the words of a text: `<Text ink="soft">`. */
export const inks = {
  ink: colors.ink,
  soft: colors.inkSoft,
  faint: colors.inkFaint,
  leaf: colors.leafInk,
  seal: colors.seal,
  brass: colors.brass,
  onNight: colors.onNight,
  onNightSoft: colors.onNightSoft,
  white: colors.paper,
} as const;

export type Ink = keyof typeof inks;

const isPhone = info.layout === 'phone';

function look(
  phone: number,
  tablet: number,
  lines: number,
  fontWeight: TextStyle['fontWeight'] = 'normal',
) {
  const fontSize = sized(isPhone ? phone : tablet);
  return { fontSize, lineHeight: Math.round(fontSize * lines), fontWeight };
}

/** The roles of text: `<Text look="heading">`. A page uses at most five. */
export const looks = {
  display: look(28, 32, 1.3, 'bold'),
  title: look(21, 26, 1.35, 'bold'),
  heading: look(17, 19, 1.4, '600'),
  body: look(15, 16, 1.5),
  reading: look(15, 16, 1.7),
  note: look(13, 14, 1.45),
  caption: look(11, 12, 1.4),
} as const;

export type Look = keyof typeof looks;

/** `space[12]` within a group, `space[24]` between groups, `space[40]` between sections. */
export const space = {
  4: sized(4),
  8: sized(8),
  12: sized(12),
  16: sized(16),
  24: sized(24),
  40: sized(40),
  /** Between the window's sides and a page's content. */
  edge: sized(isPhone ? 20 : 28),
} as const;

export type Space = keyof typeof space;

export const corners = {
  /** Corners of small pictures. */
  small: sized(6),
  /** Corners of covers and cards. */
  card: sized(12),
  sheet: sized(20),
  pill: 999,
} as const;

/** Styles for what lies on the page: ground, card, floating window, picture. */
export const levels = {
  ground: { backgroundColor: colors.page },
  card: {
    backgroundColor: colors.paper,
    borderRadius: corners.card,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  floating: {
    backgroundColor: colors.paper,
    boxShadow: '0 2px 6px rgba(29,35,30,0.08), 0 12px 32px rgba(29,35,30,0.12)',
  },
  /** Covers have a shadow, like real things that lie on the page. */
  picture: {
    backgroundColor: colors.mist,
    borderRadius: corners.small,
    boxShadow: '0 1px 2px rgba(29,35,30,0.12), 0 8px 20px rgba(29,35,30,0.13)',
  },
} satisfies Record<string, ViewStyle>;

/** Least width and height of an area that takes touches, whatever is drawn. */
export const TOUCH = 44;
