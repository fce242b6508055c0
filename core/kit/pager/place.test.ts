import { expect, test } from 'vitest';

import { placeBetween } from './place';

const tabs = [
  { x: 10, width: 50 },
  { x: 60, width: 80 },
  { x: 140, width: 40 },
];

test.each([
  { position: 0, x: 10, width: 50 },
  { position: 0.5, x: 35, width: 65 },
  { position: 1, x: 60, width: 80 },
  { position: 1.25, x: 80, width: 70 },
  { position: 2, x: 140, width: 40 },
  // Pulled beyond either end, the mark stays at the outermost tab.
  { position: -0.3, x: 10, width: 50 },
  { position: 2.3, x: 140, width: 40 },
])('at page $position the mark stands at $x, $width wide', ({ position, x, width }) => {
  expect(placeBetween(tabs, position)).toEqual({ x, width });
});

test('without tabs there is nothing to mark', () => {
  expect(placeBetween([], 0)).toEqual({ x: 0, width: 0 });
});
