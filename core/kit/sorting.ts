/** Where the dragged item comes from, and where it would land. */
export interface Way {
  from: number;
  to: number;
}

/** How many places a row makes way for the one that is dragged: one up (-1), one down (1) or none. */
export function makesWay(index: number, { from, to }: Way): number {
  if (from < index && index <= to) return -1;
  if (to <= index && index < from) return 1;
  return 0;
}

/** The list with one item at another place. */
export function moved<Item>(list: readonly Item[], { from, to }: Way): Item[] {
  const rest = list.filter((_, index) => index !== from);
  return [...rest.slice(0, to), ...list.slice(from, from + 1), ...rest.slice(to)];
}

/** How near to the list's edge a dragged row starts to scroll it, in points. */
const EDGE = 72;
/** Greatest speed of that scrolling, at the very edge, in points a second. */
const FASTEST = 1600;

/** How fast a list of this height scrolls under a row held at `top`, downwards positive. */
export function scrollSpeed(top: number, rowHeight: number, height: number): number {
  'worklet';
  const above = EDGE - top;
  const below = top + rowHeight - (height - EDGE);
  const share = Math.min(Math.max(above, below, 0) / EDGE, 1);
  return (above > below ? -1 : 1) * share * share * FASTEST;
}
