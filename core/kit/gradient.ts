import type { ViewStyle } from 'react-native';

import { gradientCss } from './gradientCss';

/** A fill from top to bottom: colours with the height where each stands, from 0 to 1. */
export function verticalGradient(colors: readonly string[], stops: readonly number[]): ViewStyle {
  return { experimental_backgroundImage: gradientCss(colors, stops) };
}

export function horizontalGradient(colors: readonly string[], stops: readonly number[]): ViewStyle {
  return { experimental_backgroundImage: gradientCss(colors, stops, 'right') };
}
