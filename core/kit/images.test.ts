import { expect, test } from 'vitest';

import { openSide } from './images';

test.each([
  ['a wide picture', 120, [1200, 800], undefined, 80],
  ['a square one at the limit', 300, [1000, 1000], 150, 150],
  ['a limit of 0, which is none', 300, [1000, 1000], 0, 300],
  ['a picture without a size', 300, [0, 0], undefined, 0],
])('the open side of %s', (_, given, [givenSide = 0, openPixels = 0], limit, expected) => {
  expect(openSide(given, givenSide, openPixels, limit)).toBe(expected);
});
