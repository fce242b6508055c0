import { createContext, use } from 'react';
import { DESIGN_WIDTH } from '@/core/kit/metrics';
import type { Place } from './pieces';

/** The width of the stage, in points. */
export const StageWidth = createContext(0);

/** True where the listener isn't: what is said there isn't read to them. */
export const IsAway = createContext(false);

/** Turns parts of the scene's width into points, for whatever is drawn on a stage. */
export function useMeasure() {
  const width = use(StageWidth);
  return {
    width,
    /** Scales a size that fits a phone of the usual width. */
    sized: (size: number) => (size * width) / DESIGN_WIDTH,
    place: ({ at: [x, y], size: [across, down] }: Place) =>
      ({
        position: 'absolute',
        left: x * width,
        top: y * width,
        width: across * width,
        height: down * width,
      }) as const,
  };
}
