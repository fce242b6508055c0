import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { highlight } from './highlight';

export type SlidingHighlightProps = { x: number; width: number };

const spring = { damping: 24, stiffness: 320, mass: 0.82 };

/** The light mark behind the chosen tab. It slides to each new place. */
export function SlidingHighlight({ x, width }: SlidingHighlightProps) {
  const left = useSharedValue(x);
  const breadth = useSharedValue(width);

  useEffect(() => {
    left.set(withSpring(x, spring));
    breadth.set(withSpring(width, spring));
  }, [x, width, left, breadth]);

  const moved = useAnimatedStyle(() => ({
    width: breadth.get(),
    transform: [{ translateX: left.get() }],
  }));
  return <Animated.View style={[highlight, moved]} />;
}
