export const LIQUID_GLASS_PILL_HEIGHT = 44;
export const LIQUID_GLASS_TAB_BAR_V_PADDING = 8;
export const LIQUID_GLASS_TAB_BAR_BOTTOM_PADDING = 10;

/** The whole bar's height, from the top of the window. */
export function getLiquidGlassTabBarHeight(topInset: number): number {
  return (
    topInset +
    LIQUID_GLASS_TAB_BAR_V_PADDING +
    LIQUID_GLASS_PILL_HEIGHT +
    LIQUID_GLASS_TAB_BAR_BOTTOM_PADDING
  );
}

const FADE_OPACITIES = [0.97, 0.9, 0.62, 0.28, 0];
export const FADE_STOPS = [0, 0.38, 0.68, 0.86, 1];

/**
 * Colours from the page's own to clear, for content that scrolls away under a bar. White by
 * default.
 */
export function fadeColors(backgroundColor?: string): string[] {
  const number = String.raw`\s*([\d.]+)\s*`;
  const rgb = backgroundColor?.match(new RegExp(`rgba?\\(${number},${number},${number}`, 'i'));
  const [r, g, b] = rgb?.slice(1) ?? ['255', '255', '255'];
  return FADE_OPACITIES.map((opacity) => `rgba(${r}, ${g}, ${b}, ${opacity})`);
}
