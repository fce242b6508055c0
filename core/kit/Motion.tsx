import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { between, type Pose } from './poses';

/**
 * How the spring swings on devices; browsers have one curve for all. Keep the record in a constant.
 */
type Spring = { tension: number; friction: number; velocity?: number };

export type MotionProps = ViewProps & {
  to: Pose;
  /** Where the view starts when it first shows; without it, it is in its place at once. */
  from?: Pose;
  ms?: number;
  /** Swings into place instead of taking `ms`. */
  spring?: boolean | Spring;
};

/**
 * A view that moves by itself to each new pose, without work for the script thread. Who wants rest
 * sees it fade alone.
 */
export function Motion({ to, from, ms = 200, spring = false, style, ...rest }: MotionProps) {
  const [values] = useState(() => {
    const start = between(from ?? to, to, 0);
    return {
      opacity: new Animated.Value(start.opacity),
      x: new Animated.Value(start.x),
      y: new Animated.Value(start.y),
      scale: new Animated.Value(start.scale),
    };
  });
  const { opacity, x, y, scale } = between(to, to, 1);
  const wantsRest = useReducedMotion();

  useEffect(() => {
    const move = (value: Animated.Value, toValue: number) =>
      spring
        ? Animated.spring(value, { toValue, useNativeDriver: true, ...(spring !== true && spring) })
        : Animated.timing(value, { toValue, duration: ms, useNativeDriver: true });
    const place = (value: Animated.Value, toValue: number) =>
      wantsRest
        ? Animated.timing(value, { toValue, duration: 0, useNativeDriver: true })
        : move(value, toValue);
    Animated.parallel([
      move(values.opacity, opacity),
      place(values.x, x),
      place(values.y, y),
      place(values.scale, scale),
    ]).start();
  }, [values, opacity, x, y, scale, ms, spring, wantsRest]);

  const animated = {
    opacity: values.opacity,
    transform: [{ translateX: values.x }, { translateY: values.y }, { scale: values.scale }],
  };
  return <Animated.View {...rest} style={[style, animated]} />;
}

export type PulseProps = ViewProps & {
  from: Pose;
  to: Pose;
  /** Duration of one way, in ms; the way back takes as long. */
  ms: number;
  /** A place between `from` (0) and `to` (1) at which the view is held still. */
  heldAt?: number | null;
};

/** A view that swings between two poses for as long as it shows. */
export function Pulse({ from, to, ms, heldAt = null, style, ...rest }: PulseProps) {
  const [position] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (heldAt !== null) {
      position.setValue(heldAt);
      return;
    }
    const swing = (toValue: number) =>
      Animated.timing(position, {
        toValue,
        duration: ms,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    const loop = Animated.loop(Animated.sequence([swing(1), swing(0)]), {
      iterations: -1,
      resetBeforeIteration: false,
    });
    loop.start();
    return () => loop.stop();
  }, [position, heldAt, ms]);

  const ends = [between(from, to, 0), between(from, to, 1)] as const;
  const range = (part: keyof Pose) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [ends[0][part], ends[1][part]] });
  const animated = { opacity: range('opacity'), transform: [{ scale: range('scale') }] };
  return <Animated.View {...rest} style={[style, animated]} />;
}
