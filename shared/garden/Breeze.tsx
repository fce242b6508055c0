/*
 * Lays drifting petals and a ring on the water over the garden's map. One looping value from 0 to
 * 1 drives each petal and the ring, and their poses are worked out from it alone. Both poses are
 * fully transparent at 0 and at 1, so the jump back to the start of a round is not seen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { given } from '@/core/kit/given';
import { usePageFocus } from '@/core/navigation';
import type { Place } from '@/shared/scenes/pieces';
import { useMeasure } from '@/shared/scenes/measure';

/** Goes from 0 to 1 again and again while the page is in front; who wants rest sees nothing of it. */
function useRounds(ms: number, delay: number) {
  const way = useSharedValue(0);
  const isFocused = usePageFocus();
  useEffect(() => {
    if (!isFocused) return;
    // The delay stands outside the repeat, so it is waited for once each time the page comes to
    // the front, not between rounds.
    way.set(
      withDelay(delay, withRepeat(withTiming(1, { duration: ms, easing: Easing.linear }), -1)),
    );
    // Back at 0 the opacity is 0, so nothing hangs in the air half way.
    return () => {
      cancelAnimation(way);
      way.set(0);
    };
  }, [way, ms, delay, isFocused]);
  return way;
}

/** Where each petal leaves the tree, as a part of its width and height, and when, in ms. */
const petals = [
  { from: [0.2, 0.3], ms: 7000, delay: 400 },
  { from: [0.42, 0.42], ms: 8500, delay: 3100 },
  { from: [0.6, 0.28], ms: 6500, delay: 1700 },
  { from: [0.78, 0.38], ms: 9000, delay: 5200 },
] as const;

/** Petals that come down from the tree of wishes. */
export function Petals({ tree }: { tree: Place }) {
  // The duration serves as the key, so each petal in the list needs an ms of its own.
  const { place } = useMeasure();
  return (
    <View aria-hidden style={[place(tree), styles.air]}>
      {petals.map((petal) => (
        <Petal key={petal.ms} {...petal} />
      ))}
    </View>
  );
}

function Petal({ from: [across, down], ms, delay }: (typeof petals)[number]) {
  const { width } = useMeasure();
  const way = useRounds(ms, delay);
  const fall = 0.085 * width;
  // Doubling the sine and capping it at 1 fades the petal in over the first sixth of the way and
  // out over the last.
  const pose = useAnimatedStyle(() => {
    const at = way.get();
    return {
      opacity: Math.min(1, 2 * Math.sin(Math.PI * at)),
      transform: [
        { translateX: fall * (0.5 * at + 0.12 * Math.sin(9 * at)) },
        { translateY: fall * at },
        { rotate: `${260 * at}deg` },
      ],
    };
  });
  return (
    <Animated.View
      style={[styles.petal, { left: `${100 * across}%`, top: `${100 * down}%` }, pose]}
    />
  );
}

/** A ring on the water, where a fish has come up. */
export function Ripple({ pond }: { pond: Place }) {
  const { place } = useMeasure();
  const way = useRounds(4200, 1200);
  const pose = useAnimatedStyle(() => {
    // Reaches 1 at 0.625 of the round, after 2625 of 4200 ms; the water is still for the rest.
    const at = Math.min(1, 1.6 * way.get());
    return { opacity: 0.8 * Math.sin(Math.PI * at), transform: [{ scale: 0.2 + 0.8 * at }] };
  });
  return (
    <View aria-hidden style={[place(pond), styles.air]}>
      <Animated.View style={[styles.ring, pose]} />
    </View>
  );
}

const paint = given({ petal: '#f6a9b8', ring: '#ffffff' });

/**
 * `air` lets presses through to what lies beneath.
 */
const styles = StyleSheet.create({
  air: { pointerEvents: 'none' },
  petal: {
    position: 'absolute',
    width: 6,
    height: 5,
    borderTopLeftRadius: 5,
    borderBottomRightRadius: 5,
    borderTopRightRadius: 1,
    borderBottomLeftRadius: 1,
    backgroundColor: paint.petal,
  },
  ring: {
    position: 'absolute',
    left: '52%',
    top: '30%',
    width: 18,
    height: 8,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: paint.ring,
  },
});
