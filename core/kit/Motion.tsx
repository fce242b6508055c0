import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';

import { useReducedMotion } from '@/core/device/reducedMotion';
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
  const start = between(from ?? to, to, 0);
  const goal = between(to, to, 1);
  const wantsRest = useReducedMotion();

  const move = (value: Animated.Value, toValue: number) =>
    spring
      ? Animated.spring(value, { toValue, useNativeDriver: true, ...(spring !== true && spring) })
      : Animated.timing(value, { toValue, duration: ms, useNativeDriver: true });
  const place = (value: Animated.Value, toValue: number) =>
    wantsRest
      ? Animated.timing(value, { toValue, duration: 0, useNativeDriver: true })
      : move(value, toValue);
  const opacity = usePart(start.opacity, goal.opacity, move);
  const translateX = usePart(start.x, goal.x, place);
  const translateY = usePart(start.y, goal.y, place);
  const scale = usePart(start.scale, goal.scale, place);

  const animated = { opacity, transform: [{ translateX }, { translateY }, { scale }] };
  return <Animated.View {...rest} style={[style, animated]} />;
}

type Move = (value: Animated.Value, to: number) => Animated.CompositeAnimation;

/**
 * One part of a pose. It is animated only when it changes: each animation costs the script its start
 * and a new drawing at its end.
 */
function usePart(start: number, goal: number, move: Move) {
  const [value] = useState(() => new Animated.Value(start));
  const isThere = useRef(start === goal);
  const go = useEffectEvent(() => move(value, goal).start());
  useEffect(() => {
    if (!isThere.current) go();
    isThere.current = false;
  }, [goal]);
  return value;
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
