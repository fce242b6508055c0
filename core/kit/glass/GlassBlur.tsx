import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

export type GlassBlurProps = {
  kind: 'light' | 'xlight';
  amount: number;
  /** Colour that stands in for the blur where nothing can be blurred. */
  overlay: string;
};

/** Blurs what lies behind it. */
export function GlassBlur({ kind, amount }: GlassBlurProps) {
  return (
    <BlurView
      tint={kind === 'xlight' ? 'extraLight' : 'light'}
      intensity={amount}
      style={StyleSheet.absoluteFill}
    />
  );
}
