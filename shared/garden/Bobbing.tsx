import { useEffect, type ReactNode } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** How deep the float goes, in points, and how long it takes for that. */
const manners = {
  still: { depth: 0, ms: 300 },
  calm: { depth: 3, ms: 1400 },
  pulled: { depth: 12, ms: 260 },
};

interface BobbingProps {
  manner: keyof typeof manners;
  children: ReactNode;
}

/** Moves up and down with the water, or with what pulls at it. */
export function Bobbing({ manner, children }: BobbingProps) {
  const down = useSharedValue(0);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: down.get() }] }));
  useEffect(() => {
    const { depth, ms } = manners[manner];
    const go = (to: number) => withTiming(to, { duration: ms, easing: Easing.inOut(Easing.quad) });
    down.set(depth ? withRepeat(withSequence(go(depth), go(0)), -1) : go(0));
  }, [manner, down]);
  return <Animated.View style={moved}>{children}</Animated.View>;
}
