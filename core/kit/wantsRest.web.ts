const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)');

/** Whether the listener asked the system to move as little as possible. */
export const wantsRest = () => reducedMotion.matches;
