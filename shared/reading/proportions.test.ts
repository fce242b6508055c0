import { expect, test } from 'vitest';
import { ratioOf } from './proportions';

test.each([
  [300, 200, 1.5],
  [1, 1000, 1 / 20],
  [1000, 1, 20],
  [0, 0, 1],
])('a picture of %i by %i is drawn in the proportion %d', (width, height, ratio) => {
  expect(ratioOf({ width, height })).toBe(ratio);
});
