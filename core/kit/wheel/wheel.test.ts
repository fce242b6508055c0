import { expect, it } from 'vitest';
import { clampOffset, nearestValue, rowOffset, wheelRows, wrapOffset } from './wheel';

it('repeats the ends of a wheel beyond them', () => {
  const rows = wheelRows(60, 2);
  expect([rows.length, rows[0], rows[1], rows[60], rows[61]]).toEqual([62, '59', '00', '59', '00']);
});

it.each([
  { rows: 0, from: 3, shows: 3 },
  { rows: 0.5, from: 3, shows: 3 },
  { rows: 0.51, from: 3, shows: 2 },
  { rows: 0.6, from: 0, shows: 9 },
  { rows: -0.6, from: 9, shows: 0 },
  { rows: 1.4, from: 0, shows: 9 },
  { rows: 27, from: 0, shows: 3 },
  { rows: -27, from: 0, shows: 7 },
])('lands on $shows when $from is dragged by $rows rows', ({ rows, from, shows }) => {
  expect(nearestValue(wrapOffset(rowOffset(from) + rows, 10))).toBe(shows);
});

it('always lands on a value, wherever the finger lets go', () => {
  for (let offset = -200; offset < 200; offset += 0.125) {
    const value = nearestValue(wrapOffset(offset, 60));
    expect(value).toBeGreaterThanOrEqual(0);
    expect(value).toBeLessThan(60);
  }
});

it('stops at the ends of a wheel that has some', () => {
  const land = (from: number, rows: number) =>
    nearestValue(clampOffset(rowOffset(from) + rows, 12));
  expect([land(3, 1), land(3, 40), land(3, -40)]).toEqual([2, 0, 11]);
});
