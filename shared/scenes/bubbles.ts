import type { Bubble, Pair } from './pieces';

/** Tails of the three forms of bubble, in a box of 80 by 52 units. */
const forms = {
  /** For a bubble above the figure, to its right. */
  rightTop: { tail: 'bottomLeft', tip: [8.5, 50.5] },
  leftTop: { tail: 'bottomRight', tip: [70.5, 49] },
  leftBottom: { tail: 'topRight', tip: [67, 1.6] },
} as const;

/** A bubble whose box of 80 by 52 units, times `scale`, stands at a place seen from the figure. */
export function bubble(form: keyof typeof forms, [x, y]: Pair, scale: number): Bubble {
  const { tail, tip } = forms[form];
  const unit = scale / 1200;
  return { tail, tip: [x + tip[0] * unit, y + tip[1] * unit], width: 80 * unit };
}
