import { useDeferredValue, type ReactNode } from 'react';

/** False in a page's first frame, and true right after it. */
export const useAfterFrame = () => useDeferredValue(true, false);

/**
 * Draws its content after the first frame, and lets presses through meanwhile. For what a page shows
 * below the window's edge: on a slow phone a press is answered only once all else is drawn.
 */
export const Later = ({ children }: { children: ReactNode }) => useAfterFrame() && children;
