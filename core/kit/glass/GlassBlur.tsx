import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

export type GlassBlurProps = {
  kind: 'light' | 'xlight';
  /** Radius of the blur in points. */
  amount: number;
  /** Colour that stands in for the blur where nothing can be blurred. */
  overlay: string;
};

/** Radius that each kind has at its full strength. */
const fullRadius = { light: 30, xlight: 20 };

/** Blurs what lies behind it. */
export function GlassBlur({ kind, amount }: GlassBlurProps) {
  return (
    <BlurView
      tint={kind === 'xlight' ? 'extraLight' : 'light'}
      intensity={(amount / fullRadius[kind]) * 100}
      style={StyleSheet.absoluteFill}
    />
  );
}
