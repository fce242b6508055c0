import { StyleSheet, View } from 'react-native';

import { info } from '@/core/device/info';

import { verticalGradient } from '../gradient';
import { colors } from '../theme';
import { GlassBlur, type GlassBlurProps } from './GlassBlur';

type Variant = 'bar' | 'vapor' | 'liquid';

const white = (opacity: number) => `rgba(255,255,255,${opacity})`;

const blurs: Record<Variant, GlassBlurProps> = {
  vapor: { kind: 'light', amount: 28, overlay: white(0.22) },
  liquid: { kind: 'xlight', amount: 6, overlay: white(0.28) },
  bar: { kind: 'xlight', amount: 14, overlay: white(0.55) },
};

/** Colours that lie over the blur, from back to front. */
const washes = {
  vapor: [
    verticalGradient([white(0.55), white(0.32), white(0.12), white(0)], [0, 0.4, 0.75, 1]),
    verticalGradient(['rgba(248,250,252,0.22)', white(0.06), white(0)], [0, 0.55, 1]),
  ],
  liquid: [
    { backgroundColor: white(0.14) },
    verticalGradient([white(0.38), white(0.16), white(0.04), white(0)], [0, 0.32, 0.68, 1]),
  ],
  bar: [
    { backgroundColor: white(0.28) },
    verticalGradient([white(0.48), white(0.36), white(0.32)], [0, 0.55, 1]),
  ],
};

/** A frosted-glass background for the bar that it is put in; touches pass through it. */
export function LiquidGlassFill({ variant = 'bar' }: { variant?: Variant }) {
  const kind = variant in blurs ? variant : 'bar';
  // Android doesn't blur here, so words of the page would show through.
  const isOpaque = kind === 'bar' && info.os === 'android';
  return (
    <View aria-hidden style={styles.fill}>
      {isOpaque ? (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.paper }]} />
      ) : (
        <Glass kind={kind} />
      )}
      {kind === 'bar' && <View style={styles.rim} />}
    </View>
  );
}

function Glass({ kind }: { kind: Variant }) {
  const blur = blurs[kind];
  return (
    <>
      {info.os === 'android' ? (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: blur.overlay }]} />
      ) : (
        <GlassBlur {...blur} />
      )}
      {washes[kind].map((wash, index) => (
        <View key={index} style={[StyleSheet.absoluteFill, wash]} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  rim: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: 'rgba(0,0,0,0.06)',
  },
});
