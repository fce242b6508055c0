import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { appState } from '@/core/device/appState';
import { useReducedMotion } from '@/core/device/reducedMotion';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { LiveText } from '@/core/kit/LiveText';
import { colors, space } from '@/core/kit/theme';

/** Duration of one turn of the record, in ms. */
const TURN_MS = 2400;

/** Heights of the bars at each quarter of a turn. */
const bars = [
  [0.4, 0.85, 0.5, 0.65, 0.4],
  [0.75, 0.4, 1, 0.5, 0.75],
  [1, 0.6, 0.45, 0.8, 1],
  [0.5, 0.9, 0.65, 0.35, 0.5],
];

/** Says that music is being picked. It moves only while somebody can see it. */
export function Matching({ label, isActive }: { label: string; isActive: boolean }) {
  const turn = useSharedValue(0);
  const rests = useReducedMotion();
  const [activity, setActivity] = useState(appState.current);
  useEffect(() => appState.listen(setActivity), []);
  const isMoving = isActive && !rests && activity === 'active';

  useEffect(() => {
    if (!isMoving) return;
    turn.set(withRepeat(withTiming(1, { duration: TURN_MS, easing: Easing.linear }), -1));
    return () => {
      cancelAnimation(turn);
      turn.set(0);
    };
  }, [isMoving, turn]);

  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));
  return (
    <Card style={styles.card} testID="yinyin-matching-indicator">
      <View aria-hidden style={styles.drawing}>
        <Animated.View style={[styles.disc, turned]}>
          <View style={styles.groove} />
          <View style={styles.label} />
          <View style={styles.mark} />
        </Animated.View>
        <View style={styles.bars}>
          {bars.map((heights, index) => (
            <Bar key={index} turn={turn} heights={heights} isFaint={index % 2 === 1} />
          ))}
        </View>
      </View>
      <LiveText look="body" ink="soft" style={styles.words}>
        {label}
      </LiveText>
    </Card>
  );
}

const quarters = [0, 0.25, 0.5, 0.75, 1];

interface BarProps {
  turn: SharedValue<number>;
  heights: number[];
  isFaint: boolean;
}

function Bar({ turn, heights, isFaint }: BarProps) {
  const shape = useAnimatedStyle(() => ({
    opacity: interpolate(turn.get(), [0, 0.5, 1], isFaint ? [0.65, 1, 0.65] : [1, 0.65, 1]),
    transform: [{ scaleY: interpolate(turn.get(), quarters, heights) }],
  }));
  return <Animated.View style={[styles.bar, shape]} />;
}

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
const sizes = given({ card: 72, disc: 42, groove: 31, label: 13, mark: 3, bar: 22 });

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space[12], minHeight: sizes.card },
  drawing: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  disc: {
    ...round(sizes.disc),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.leafInk,
  },
  groove: {
    ...round(sizes.groove),
    position: 'absolute',
    borderWidth: 1,
    borderColor: colors.leaf,
  },
  label: { ...round(sizes.label), borderWidth: 5, borderColor: colors.brassMist },
  mark: {
    ...round(sizes.mark),
    position: 'absolute',
    top: sizes.mark,
    backgroundColor: colors.brassMist,
  },
  bars: { flexDirection: 'row' },
  bar: {
    width: 3,
    height: sizes.bar,
    marginHorizontal: 2,
    borderRadius: 2,
    backgroundColor: colors.leaf,
  },
  words: { flex: 1 },
});
