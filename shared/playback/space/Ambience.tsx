import { StyleSheet, View } from 'react-native';
import { verticalGradient } from '@/core/kit/gradient';
import { useAppState } from '@/core/state';
import { CoverLight } from './CoverLight';

/** The cover's colours, as a breath of light on the white ground behind the disc. */
export function Ambience() {
  const artwork = useAppState((state) => state.artwork);
  return (
    <View aria-hidden style={styles.place}>
      <CoverLight source={artwork} />
      <View style={[StyleSheet.absoluteFill, styles.fade]} />
    </View>
  );
}

const white = (opacity: number) => `rgba(255,255,255,${opacity})`;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '72%',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fade: verticalGradient([white(0.78), white(0.7), white(0.84), white(1)], [0, 0.4, 0.72, 1]),
});
