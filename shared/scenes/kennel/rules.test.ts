/*
 * Tests the room's overflow, the angles of the clock's hands and the counting of touches, all as
 * plain functions without rendering.
 */
import { expect, test } from 'vitest';
import { countTouch, handsAt, overflowOf } from './rules';

test('only a small window has to scroll the room', () => {
  const small = { os: 'android', height: 640, taken: 24 + 44 * (360 / 390) + 20 } as const;
  expect(overflowOf(360, small)).toBeCloseTo(540 - 447.4, 0);
  expect(overflowOf(390, { os: 'ios', height: 844, taken: 47 + 44 + 34 })).toBe(0);
});

test.each([
  ['13:30', 45, 180],
  ['00:00', 0, 0],
  ['23:59', 359.5, 354],
  ['09:45', 292.5, 270],
])('at %s the hands stand at %s and %s degrees', (time, hour, minute) => {
  // A date and time without a zone is parsed as local time, which handsAt reads too, so the result
  // doesn't depend on the machine's zone.
  expect(handsAt(new Date(`2025-03-07T${time}`))).toEqual({ hour, minute });
});

/** The touches out of 20 that have a surprise, when the server lowers the threshold after the 5th. */
function surprises(first: number, later = first) {
  let counted = 0;
  return Array.from({ length: 20 }, (_, index) => index + 1).filter((touch) => {
    const next = countTouch(counted, touch > 5 ? later : first);
    counted = next.counted;
    return next.isSurprise;
  });
}

test('the surprise comes with every tenth touch, and still comes when that changes', () => {
  // In the last case five touches are counted when the threshold falls to 2: the 6th has the
  // surprise at once, then every third.
  expect(surprises(9)).toEqual([10, 20]);
  expect(surprises(0)).toHaveLength(20);
  expect(surprises(9, 2)).toEqual([6, 9, 12, 15, 18]);
});
