import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { GlassBlurProps } from './GlassBlur';

export function GlassBlur({ amount, overlay }: GlassBlurProps) {
  const filter = `blur(${amount}px) saturate(1.6)`;
  const glass = { backdropFilter: filter, WebkitBackdropFilter: filter } as ViewStyle;
  return <View style={[StyleSheet.absoluteFill, glass, { backgroundColor: overlay }]} />;
}
