import { bottomTabHeight, MINI_PLAYER_HEIGHT } from '@/core/kit/metrics';

interface Window {
  os: 'android' | 'ios';
  height: number;
  /** What header and system take above and below. */
  taken: number;
}

/** Everything in the room stands in its upper part, this many widths high; below is floor. */
const FURNISHED = 1.5;

/** How much of the furnished part doesn't fit into the window; the room then scrolls. */
export const overflowOf = (width: number, { os, height, taken }: Window) =>
  Math.max(0, FURNISHED * width - (height - taken - bottomTabHeight(os) - MINI_PLAYER_HEIGHT));

/** The turn of each hand, in degrees from twelve o'clock. */
export const handsAt = (time: Date) => ({
  hour: (time.getHours() % 12) * 30 + time.getMinutes() / 2,
  minute: time.getMinutes() * 6,
});

/** Counts a touch. The one after `threshold` counted touches has a surprise, and starts anew. */
export function countTouch(counted: number, threshold: number) {
  const isSurprise = counted >= threshold;
  return { counted: isSurprise ? 0 : counted + 1, isSurprise };
}
