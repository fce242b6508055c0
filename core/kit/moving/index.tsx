import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/**
 * What a mover's number stands for: points to the right, points down, or turns about the centre.
 */
export type Way = 'x' | 'y' | 'turn';

/**
 * A number that moves a view. The movement is handed over once and then runs off the script
 * thread; no component draws anew for it.
 */
export interface Mover {
  /** Moves there at once. */
  set(value: number): void;
  /** Moves there at an even speed; `onArrival` isn't called when another movement begins before. */
  glide(to: number, ms: number, onArrival?: () => void): void;
  /** Moves there fast at first and then gently, like something that was let go. */
  settle(to: number, ms: number, onArrival?: () => void): void;
  /** Runs from `from` to 1, and then from 0 to 1 again and again, each round in `ms`. */
  goRound(from: number, ms: number): void;
  /** Stops the movement and returns the present number. */
  stop(): number;
}

interface PlacedMover extends Mover {
  way: Way;
  place: SharedValue<number>;
}

const even = Easing.linear;
const gentle = Easing.out(Easing.cubic);

function createMover(way: Way, place: SharedValue<number>): PlacedMover {
  const go = (to: number, duration: number, easing: typeof even, onArrival?: () => void) =>
    place.set(
      withTiming(to, { duration, easing }, (hasArrived) => {
        if (hasArrived && onArrival) scheduleOnRN(onArrival);
      }),
    );
  return {
    way,
    place,
    set: (value) => place.set(value),
    glide: (to, ms, onArrival) => go(to, ms, even, onArrival),
    settle: (to, ms, onArrival) => go(to, ms, gentle, onArrival),
    goRound(from, ms) {
      const turn = (start: number) =>
        withSequence(
          withTiming(start, { duration: 0 }),
          withTiming(1, { duration: ms * (1 - start), easing: even }),
        );
      place.set(withSequence(turn(from), withRepeat(turn(0), -1)));
    },
    stop() {
      cancelAnimation(place);
      return place.get();
    },
  };
}

export function useMover(way: Way, start = 0): PlacedMover {
  const place = useSharedValue(start);
  return useState(() => createMover(way, place))[0];
}

export interface MovingProps {
  mover: PlacedMover;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Moving({ mover: { way, place }, style, children }: MovingProps) {
  const moved = useAnimatedStyle(() => {
    const value = place.get();
    if (way === 'turn') return { transform: [{ rotate: `${value * 360}deg` }] };
    return { transform: [way === 'x' ? { translateX: value } : { translateY: value }] };
  });
  return <Animated.View style={[style, moved]}>{children}</Animated.View>;
}
