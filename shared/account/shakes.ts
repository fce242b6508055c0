export const STEP_MS = 50;
/** Where a shaken thing is after each step. */
export const shakes = [8, -8, 8, -8, 0];
