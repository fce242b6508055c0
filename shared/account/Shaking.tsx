import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';
import { shakes, STEP_MS } from './shakes';

interface ShakingProps {
  /** Each new count shakes once. */
  times: number;
  children: ReactNode;
}

/** Shakes its children from side to side, to point at them. */
export function Shaking({ times, children }: ShakingProps) {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (times === 0) return;
    const moves = shakes.map((toValue) =>
      Animated.timing(offset, { toValue, duration: STEP_MS, useNativeDriver: true }),
    );
    const shake = Animated.sequence(moves);
    shake.start();
    return () => shake.stop();
  }, [times, offset]);
  return <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>;
}
