import { useEffect, type ReactNode } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const STEP_MS = 50;
/** Distance from its place after each step of a shake, in points. */
const shakes = [8, -8, 8, -8, 0];

interface ShakingProps {
  /** Shakes once for each new number. */
  times: number;
  children: ReactNode;
}

/** Shakes its children from side to side, to point at them. */
export function Shaking({ times, children }: ShakingProps) {
  const offset = useSharedValue(0);
  useEffect(() => {
    if (times === 0) return;
    offset.set(withSequence(...shakes.map((to) => withTiming(to, { duration: STEP_MS }))));
  }, [times, offset]);
  const shaken = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return <Animated.View style={shaken}>{children}</Animated.View>;
}
