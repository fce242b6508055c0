import type { ViewStyle } from 'react-native';

export const highlight = {
  position: 'absolute',
  left: 0,
  top: 4,
  bottom: 4,
  borderRadius: 18,
  backgroundColor: 'rgba(120, 120, 128, 0.12)',
  pointerEvents: 'none',
} satisfies ViewStyle;
