import type { Sheet } from '../sheet';

/** Draws a thing that stands at 0, 0, about 300 high. */
export type Good = (sheet: Sheet) => string;
