import { StyleSheet, View } from 'react-native';
import { verticalGradient } from './gradient';
import { colors, space } from './theme';

/**
 * Stands within what stays above a scrolling page, such as a search field: the page's words fade just
 * below it. Its parent needs a `zIndex` to lie over them.
 */
export const FadeBelow = () => <View style={styles.fade} />;

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    bottom: -space[16],
    left: 0,
    right: 0,
    height: space[16],
    pointerEvents: 'none',
    ...verticalGradient([colors.page, `${colors.page}00`], [0, 1]),
  },
});
