import { useState } from 'react';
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
import type { Mover, MovingProps, Way } from './types';

export type * from './types';

type DeviceMover = Mover & { way: Way; place: SharedValue<number> };

const even = Easing.linear;
const gentle = Easing.out(Easing.cubic);

function createMover(way: Way, place: SharedValue<number>): DeviceMover {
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

export function useMover(way: Way, start = 0): DeviceMover {
  const place = useSharedValue(start);
  return useState(() => createMover(way, place))[0];
}

export function Moving({ mover: { way, place }, style, children }: MovingProps<DeviceMover>) {
  const moved = useAnimatedStyle(() => {
    const value = place.get();
    if (way === 'turn') return { transform: [{ rotate: `${value * 360}deg` }] };
    return { transform: [way === 'x' ? { translateX: value } : { translateY: value }] };
  });
  return <Animated.View style={[style, moved]}>{children}</Animated.View>;
}
