import type { ViewStyle } from 'react-native';

import { gradientCss } from './gradientCss';

export function verticalGradient(colors: readonly string[], stops: readonly number[]): ViewStyle {
  return { backgroundImage: gradientCss(colors, stops) };
}

export function horizontalGradient(colors: readonly string[], stops: readonly number[]): ViewStyle {
  return { backgroundImage: gradientCss(colors, stops, 'right') };
}
