import { ActivityIndicator, StyleSheet } from 'react-native';

import { Motion } from './Motion';
import { colors, levels } from './theme';

const SIZE = 40;
const REST = 20;

type RefreshSpinnerProps = { pulled: number; refreshing: boolean; top?: number };

/** The spinner that comes down from the top of a pulled list. */
export function RefreshSpinner({ pulled, refreshing, top = 0 }: RefreshSpinnerProps) {
  const isShown = refreshing || pulled > 0;
  const y = refreshing ? REST : Math.min(pulled, 90) - SIZE;
  return (
    <Motion
      to={{ opacity: isShown ? 1 : 0, y: isShown ? y : -SIZE }}
      ms={pulled > 0 ? 0 : 200}
      aria-hidden={!refreshing}
      style={[styles.disc, { top }]}
    >
      <ActivityIndicator color={colors.leaf} animating={refreshing} hidesWhenStopped={false} />
    </Motion>
  );
}

const styles = StyleSheet.create({
  disc: {
    ...levels.floating,
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
