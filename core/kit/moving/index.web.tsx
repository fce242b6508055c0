import { useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { wantsRest } from '@/core/kit/wantsRest.web';
import type { Mover, MovingProps, Way } from './index';

interface PlacedMover extends Mover {
  attach: (view: ViewInstance | null) => void;
}

interface Movement {
  animation: Animation;
  from: number;
  to: number;
}

const EVEN = 'linear';
const GENTLE = 'cubic-bezier(0.215, 0.61, 0.355, 1)';

const transforms: Record<Way, (value: number) => string> = {
  x: (points) => `translateX(${points}px)`,
  y: (points) => `translateY(${points}px)`,
  turn: (turns) => `rotate(${turns * 360}deg)`,
};

/**
 * Leaves the movement to the browser's animations, which cost the script thread nothing. With
 * reduced motion things are there at once, and nothing goes round.
 */
function createMover(way: Way, start: number): PlacedMover {
  let element: HTMLElement | null = null;
  let place = start;
  let movement: Movement | undefined;
  const toTransform = transforms[way];

  function stop() {
    if (!movement) return place;
    const { animation, from, to } = movement;
    // An animation that is over has no progress any more.
    const progress = animation.effect?.getComputedTiming().progress ?? 1;
    movement = undefined;
    animation.cancel();
    return set(from + (to - from) * progress);
  }

  function set(value: number) {
    movement?.animation.cancel();
    movement = undefined;
    place = value;
    if (element) element.style.transform = toTransform(value);
    return value;
  }

  function move(from: number, to: number, timing: KeyframeAnimationOptions) {
    if (!element || wantsRest()) return undefined;
    const transform = [toTransform(from), toTransform(to)];
    const animation = element.animate({ transform }, timing);
    movement = { animation, from, to };
    return animation;
  }

  function go(to: number, duration: number, easing: string, onArrival?: () => void) {
    const from = stop();
    set(to);
    const animation = move(from, to, { duration, easing });
    if (!animation) onArrival?.();
    else
      animation.onfinish = () => {
        movement = undefined;
        onArrival?.();
      };
  }

  return {
    set,
    stop,
    glide: (to, ms, onArrival) => go(to, ms, EVEN, onArrival),
    settle: (to, ms, onArrival) => go(to, ms, GENTLE, onArrival),
    goRound(from, ms) {
      set(from);
      move(0, 1, { duration: ms, iterations: Infinity, iterationStart: from });
    },
    attach(view) {
      if (!view) stop();
      element = view as HTMLElement | null;
      if (element) set(place);
    },
  };
}

export const useMover = (way: Way, start = 0) => useState(() => createMover(way, start))[0];

export function Moving({
  mover,
  style,
  children,
}: Omit<MovingProps, 'mover'> & { mover: PlacedMover }) {
  const view = useRef<ViewInstance>(null);
  useLayoutEffect(() => {
    mover.attach(view.current);
    return () => mover.attach(null);
  }, [mover]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
