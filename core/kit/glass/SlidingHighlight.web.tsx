import { View, type ViewStyle } from 'react-native';

import { highlight } from './highlight';
import type { SlidingHighlightProps } from './SlidingHighlight';

const sliding = {
  transitionProperty: 'transform, width',
  transitionDuration: '380ms',
  transitionTimingFunction: 'cubic-bezier(0.3, 1.25, 0.5, 1)',
} as ViewStyle;

export function SlidingHighlight({ x, width }: SlidingHighlightProps) {
  return <View style={[highlight, sliding, { width, transform: [{ translateX: x }] }]} />;
}
