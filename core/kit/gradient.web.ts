import type { ViewStyle } from 'react-native';

import { gradientCss } from './gradientCss';

export function verticalGradient(colors: readonly string[], stops: readonly number[]): ViewStyle {
  return { backgroundImage: gradientCss(colors, stops) } as ViewStyle;
}

export function horizontalGradient(colors: readonly string[], stops: readonly number[]): ViewStyle {
  return { backgroundImage: gradientCss(colors, stops, 'right') } as ViewStyle;
}
