import { expect, test } from 'vitest';
import { isPress, THUMB_LIMIT } from './stillFinger';

const start = { x: 100, y: 200 };

test.each([
  ['stays in place', start, true],
  ['moves exactly to the limit on both axes', { x: 102, y: 202 }, true],
  ['moves too far down', { x: 100, y: 202.5 }, false],
  ['moves too far left', { x: 97.9, y: 200 }, false],
  ['has no place on the screen', null, true],
])('a touch that %s', (_, end, passes) => {
  expect(isPress(start, end)).toBe(passes);
});

test('a thumb may move more where things can be dragged', () => {
  const isTap = (x: number) => isPress(start, { ...start, x }, false, THUMB_LIMIT);
  expect([107, 109].map(isTap)).toEqual([true, false]);
});

test('a touch that never began on the item is a press only if the browser made it a click', () => {
  expect(isPress(null, start)).toBe(false);
  expect(isPress(null, start, true)).toBe(true);
});
