import { useState, type ReactNode } from 'react';
import { Motion } from '@/core/kit/Motion';

/** How far and how fast a button sinks under the finger. */
interface Sink {
  depth: number;
  scale: number;
  spring: { tension: number; friction: number };
}

/** Lets a view around a button sink with it. */
export function useSinking() {
  const [isDown, setIsDown] = useState(false);
  return {
    isDown,
    presses: { onPressIn: () => setIsDown(true), onPressOut: () => setIsDown(false) },
  };
}

export const Sinking = ({
  isDown,
  sink: { depth, scale, spring },
  children,
}: {
  isDown: boolean;
  sink: Sink;
  children: ReactNode;
}) => (
  <Motion to={isDown ? { y: depth, scale } : {}} ms={70} spring={!isDown && spring}>
    {children}
  </Motion>
);
