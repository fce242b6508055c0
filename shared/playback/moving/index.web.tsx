import { useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { Mover, MovingProps, Way } from './types';

export type * from './types';

interface BrowserMover extends Mover {
  attach(element: HTMLElement): () => void;
}

const transforms: Record<Way, (value: number) => string> = {
  x: (value) => `translateX(${value}px)`,
  y: (value) => `translateY(${value}px)`,
  turn: (value) => `rotate(${value}turn)`,
};

const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)');

const gentle = 'cubic-bezier(0.2, 0.8, 0.25, 1)';

/** The browser's own animations do the moving; the number is worked out when somebody asks. */
function createMover(way: Way, start: number): BrowserMover {
  const draw = transforms[way];
  let element: HTMLElement | undefined;
  let value = start;
  let running: { animation: Animation; from: number; to: number } | undefined;

  function set(next: number) {
    running?.animation.cancel();
    running = undefined;
    value = next;
    if (element) element.style.transform = draw(value);
  }

  function stop() {
    if (running) {
      const { animation, from, to } = running;
      const share = animation.effect?.getComputedTiming().progress ?? 1;
      set(from + (to - from) * share);
    }
    return value;
  }

  function run(from: number, to: number, timing: KeyframeAnimationOptions, onEnd: () => void) {
    if (!element) {
      if (timing.iterations !== Infinity) onEnd();
      return;
    }
    const animation = element.animate([{ transform: draw(from) }, { transform: draw(to) }], timing);
    running = { animation, from, to };
    animation.onfinish = onEnd;
  }

  const go = (to: number, duration: number, easing: string, onArrival?: () => void) =>
    run(stop(), to, { duration, easing }, () => {
      set(to);
      onArrival?.();
    });

  return {
    set,
    stop,
    glide: (to, ms, onArrival) => go(to, ms, 'linear', onArrival),
    settle: (to, ms, onArrival) => go(to, ms, gentle, onArrival),
    goRound(iterationStart, duration) {
      set(iterationStart);
      if (reducedMotion.matches) return;
      run(0, 1, { duration, iterationStart, iterations: Infinity }, () => {});
    },
    attach(view) {
      element = view;
      set(value);
      return () => {
        stop();
        element = undefined;
      };
    },
  };
}

export const useMover = (way: Way, start = 0): BrowserMover =>
  useState(() => createMover(way, start))[0];

export function Moving({ mover, style, children }: MovingProps<BrowserMover>) {
  const view = useRef<ViewInstance>(null);
  useLayoutEffect(() => mover.attach(view.current as unknown as HTMLElement), [mover]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
