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

/** What a mover's number means: points to the right, points down, or turns about the centre. */
type Way = 'x' | 'y' | 'turn';

/**
 * A number that moves a view. The movement is handed over once and then runs off the script
 * thread; no component draws anew for it.
 */
export interface Mover {
  /** Goes there at once and stays. */
  set(value: number): void;
  /** Goes there evenly; `onArrival` isn't called when something else happens on the way. */
  glide(to: number, ms: number, onArrival?: () => void): void;
  /** Goes there as a thing that was let go: fast at first, then gently. */
  settle(to: number, ms: number, onArrival?: () => void): void;
  /** Goes from here up to 1, and then from 0 to 1 again and again, a round in `ms`. */
  goRound(from: number, ms: number): void;
  /** Ends any movement and tells where. */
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

interface MovingProps {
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
