/**
 * A browser draws vector shapes itself, so the drawing library stays out of its bundle. Only
 * properties that both share work here: give sizes, colours and `d`, and put styles on a View.
 */
export const Svg = 'svg';
export const Path = 'path';
export const Circle = 'circle';
