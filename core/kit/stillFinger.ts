import type { Point, PressEvent } from './press';

/** How far a finger may have moved on each axis, in points, for a touch to count as a press. */
const LIMIT = 2;
/** The same for what can be dragged: a thumb moves while it presses, but less than this. */
export const THUMB_LIMIT = 8;

/** Browsers send a click only for a touch that they didn't take for scrolling. */
export const isClick = ({ nativeEvent }: PressEvent) => nativeEvent?.type === 'click';

/**
 * Whether a touch stayed in place, so that it meant the item and not the list around it. On devices
 * a touch that the list took over before the item felt it has an end but no start. In a browser the
 * start is also missing when something around the item was still coming to rest.
 */
export function isPress(
  start: Point | null,
  end: Point | null,
  clicked = false,
  limit = LIMIT,
): boolean {
  if (!end) return true;
  if (!start) return clicked;
  return Math.abs(end.x - start.x) <= limit && Math.abs(end.y - start.y) <= limit;
}
