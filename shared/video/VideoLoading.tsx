import { ActivityIndicator, StyleSheet } from 'react-native';
import { Motion } from '@/core/kit/Motion';
import { colors, corners, space } from '@/core/kit/theme';

/** A turning wheel in the middle of a dark page or picture, while the video loads. */
export const VideoLoading = () => (
  // Fades in slowly, so that nothing shows when the wait is short.
  <Motion from={{ opacity: 0 }} to={{}} ms={400} style={styles.middle}>
    <ActivityIndicator size="large" color={colors.paper} style={styles.wheel} />
  </Motion>
);

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  wheel: { padding: space[8], borderRadius: corners.pill, backgroundColor: colors.nightGlass },
});
