import { ActivityIndicator, StyleSheet } from 'react-native';
import { Motion } from '@/core/kit/Motion';
import { colors } from '@/core/kit/theme';

/** Turns in the middle of a dark page or picture until there is something to watch. */
export const VideoLoading = () => (
  // What loads in a moment needn't say so.
  <Motion from={{ opacity: 0 }} to={{}} ms={400} style={styles.middle}>
    <ActivityIndicator size="large" color={colors.paper} />
  </Motion>
);

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
