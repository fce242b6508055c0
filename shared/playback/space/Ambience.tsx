import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { useAppState } from '@/core/state';
import { CoverLight } from './CoverLight';

/** A faint light in the cover's colours, behind the record. */
export function Ambience() {
  const artwork = useAppState((state) => state.artwork);
  return (
    <View aria-hidden style={styles.place}>
      <View style={styles.light}>
        <CoverLight source={artwork} />
      </View>
      <View style={styles.fade} />
    </View>
  );
}

const white = (opacity: number) => given(`rgba(255,255,255,${opacity})`);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '88%',
    pointerEvents: 'none',
  },
  light: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  /**
   * Gets paler ever more slowly, and reaches a point below the light, so that no edge can be seen.
   */
  fade: {
    ...StyleSheet.absoluteFill,
    bottom: -1,
    ...verticalGradient(
      [0.78, 0.7, 0.74, 0.84, 0.93, 0.98, 1].map(white),
      [0, 0.3, 0.45, 0.62, 0.78, 0.9, 1],
    ),
  },
});
