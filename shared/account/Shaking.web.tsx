import { useEffect, useRef, type ReactNode } from 'react';
import { View, type ViewInstance } from 'react-native';
import { shakes, STEP_MS } from './shakes';

/** Shakes its children from side to side, to point at them. */
export function Shaking({ times, children }: { times: number; children: ReactNode }) {
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    if (times === 0) return;
    const frames = [0, ...shakes].map((x) => ({ transform: `translateX(${x}px)` }));
    (view.current as unknown as HTMLElement).animate(frames, shakes.length * STEP_MS);
  }, [times]);
  return <View ref={view}>{children}</View>;
}
