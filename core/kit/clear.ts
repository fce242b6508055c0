import { given } from './given';

/** The same colour, seen through. It is written as #rrggbb or rgb(…). */
export const clear = (color: string) =>
  color.startsWith('#') ? `${color}00` : color.replace(/^rgb\((.*)\)$/, given('rgba($1, 0)'));
