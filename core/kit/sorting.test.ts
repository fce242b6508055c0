import { expect, test } from 'vitest';
import { makesWay, moved, scrollSpeed } from './sorting';

const list = ['a', 'b', 'c', 'd'];

test.each([
  { from: 0, to: 2, result: 'bcad' },
  { from: 3, to: 1, result: 'adbc' },
  { from: 2, to: 2, result: 'abcd' },
  { from: 0, to: 3, result: 'bcda' },
])('an item goes from $from to $to, and the rows make way to where they then are', (move) => {
  const after = moved(list, move);
  expect(after.join('')).toBe(move.result);
  for (const [index, item] of list.entries()) {
    if (index !== move.from) expect(index + makesWay(index, move)).toBe(after.indexOf(item));
  }
});

test.each([
  { top: 300, way: 0 },
  { top: 0, way: -1 },
  { top: 60, way: -1 },
  { top: 560, way: 1 },
  // Rows held beyond the edges of the list.
  { top: -90, way: -1 },
  { top: 900, way: 1 },
])('a row held at $top of 600 scrolls the list: $way', ({ top, way }) => {
  const speed = scrollSpeed(top, 48, 600);
  expect(Math.sign(speed)).toBe(way);
  expect(Math.abs(speed)).toBeLessThanOrEqual(1600);
});
