import { useEffect, useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle, type ViewInstance } from 'react-native';

import { between, toStyle, type Pose } from './poses';
import type { MotionProps, PulseProps } from './Motion';
import { wantsRest } from './wantsRest.web';

/** Moves by the browser's own transitions. With reduced motion things only fade. */
export function Motion({ to, from, ms = 200, spring = false, style, ...rest }: MotionProps) {
  const view = useRef<ViewInstance>(null);
  const start = useRef(from && { ...toFrame(from), offset: 0 });
  const firstMs = useRef(ms);

  useLayoutEffect(() => {
    if (start.current) animate(view.current, [start.current], { duration: firstMs.current });
  }, []);

  const transition = {
    transitionProperty: wantsRest() ? 'opacity' : 'opacity, transform',
    transitionDuration: `${spring ? 380 : ms}ms`,
    transitionTimingFunction: spring ? 'cubic-bezier(0.3, 1.35, 0.6, 1)' : 'ease-in-out',
  } as ViewStyle;
  return <View {...rest} ref={view} style={[style, transition, toStyle(to)]} />;
}

const QUADRATIC_EASE_IN_OUT = 'cubic-bezier(0.455, 0.03, 0.515, 0.955)';

export function Pulse({ from, to, ms, heldAt = null, style, ...rest }: PulseProps) {
  const view = useRef<ViewInstance>(null);
  const frames = JSON.stringify([toFrame(from), toFrame(to)]);
  const isHeld = heldAt !== null;

  useEffect(() => {
    if (isHeld) return;
    const animation = animate(view.current, JSON.parse(frames), {
      duration: ms,
      easing: QUADRATIC_EASE_IN_OUT,
      iterations: Infinity,
      direction: 'alternate',
    });
    return () => animation?.cancel();
  }, [frames, ms, isHeld]);

  return <View {...rest} ref={view} style={[style, toStyle(between(from, to, heldAt ?? 0))]} />;
}

const toFrame = ({ opacity = 1, x = 0, y = 0, scale = 1 }: Pose): Keyframe => ({
  opacity,
  ...(!wantsRest() && {
    transform: `translateX(${x}px) translateY(${y}px) scale(${scale})`,
  }),
});

function animate(view: unknown, frames: Keyframe[], options: KeyframeAnimationOptions) {
  return (view as HTMLElement | null)?.animate(frames, options);
}
