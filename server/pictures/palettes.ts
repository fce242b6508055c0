/**
 * Holds the colour sets from which each picture takes one, and the function that blends two
 * colours. Drawings refer to colours by role, such as near or accent, so any set can replace
 * another. The day and night builders fill the roles that follow a fixed rule, while the white set
 * is written out in full.
 */
export interface Palette {
  /** The sky or paper, from the top downwards. */
  sky: readonly [string, string];
  far: string;
  near: string;
  accent: string;
  light: string;
  text: string;
}

/**
 * Text takes the near colour, so near must be dark enough to read on the sky.
 */
const day = (top: string, bottom: string, far: string, near: string, accent: string): Palette => ({
  sky: [top, bottom],
  far,
  near,
  accent,
  light: '#fffaf0',
  text: near,
});
/**
 * Near is almost black in most night sets, so text gets its own pale colour here.
 */
const night = (
  top: string,
  bottom: string,
  far: string,
  near: string,
  accent: string,
): Palette => ({
  sky: [top, bottom],
  far,
  near,
  accent,
  light: '#fdf1d6',
  text: '#f8ecd2',
});

export const dayPalettes: readonly Palette[] = [
  day('#f1f2e8', '#c9dacd', '#9fbdb0', '#27504c', '#d9583b'),
  day('#fbead4', '#f4c6a2', '#df9c7f', '#6d3436', '#cf3f2d'),
  day('#f3f4ef', '#d3e1ea', '#94b4cd', '#1e4674', '#cd4a33'),
  day('#f5f0e4', '#e2dac8', '#b3ad9e', '#2c2b2b', '#bf382a'),
  day('#fbf0ea', '#f1cbca', '#d9979f', '#6f3450', '#2e7d6c'),
  day('#f4ecd6', '#dccb98', '#b39f63', '#47472a', '#b4472b'),
  day('#fae9bd', '#f1bf65', '#dc8f3f', '#682a24', '#b3281f'),
  day('#e4f2e8', '#a3d2c0', '#67a796', '#124a49', '#e0793c'),
];

/** For pictures on white paper, which stay nearly white up to their edges. */
export const whitePalette: Palette = {
  sky: ['#ffffff', '#ffffff'],
  far: '#f1f4f3',
  near: '#dce5e2',
  accent: '#e9b4a6',
  light: '#ffffff',
  text: '#5d7370',
};

export const nightPalettes: readonly Palette[] = [
  night('#0e1a33', '#2c4a72', '#426a92', '#0a1324', '#f2c879'),
  night('#0c2427', '#23605b', '#37837a', '#071719', '#f0a65c'),
  night('#21142f', '#5f3a66', '#855a86', '#150b1f', '#f3a58f'),
  night('#75190f', '#bd3f2a', '#d6644a', '#470d0e', '#f5cf83'),
  night('#12271d', '#33634a', '#4f8565', '#0a1711', '#eec46a'),
  night('#1c1b1e', '#443e3a', '#6a6057', '#0f0e10', '#dcae5f'),
];

/** A colour between two others: 0 gives the first, 1 the second. */
export function mix(first: string, second: string, part: number): string {
  // Needs the form #rrggbb; a short "#fff" leaves the last channel empty and gives NaN.
  const channel = (colour: string, at: number) => parseInt(colour.slice(at, at + 2), 16);
  // Halfway from #000000 to #ffffff each channel is 127.5, rounded to 128, hence #808080. Padding
  // keeps small values at two digits, and part must stay within 0 and 1 for a valid colour.
  return `#${[1, 3, 5]
    .map((at) => Math.round(channel(first, at) * (1 - part) + channel(second, at) * part))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}
