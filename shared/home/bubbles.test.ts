import { describe, expect, it, test } from 'vitest';
import { bubblePlace, glideIntoFigure, isInFigure } from './bubbles';

test.each([
  [{ x: 128.71, y: 145 }, true],
  [{ x: 179.4, y: 200 }, true],
  [{ x: 150, y: 170 }, true],
  [{ x: 128.6, y: 170 }, false],
  [{ x: 179.5, y: 170 }, false],
  [{ x: 150, y: 144.9 }, false],
  [{ x: 150, y: 200.1 }, false],
])('a bubble at %j is in the figure: %s', (corner, expected) => {
  expect(isInFigure(corner)).toBe(expected);
});

describe('a tapped bubble reaches the figure within 180 ms', () => {
  const starts = [
    ...(['ios', 'android'] as const).flatMap((os) =>
      [0, 1, 2, 3].map((index) => bubblePlace(os, index)),
    ),
    { x: 300, y: 600 },
    { x: -40, y: 20 },
    { x: 150, y: 170 },
  ];
  it.each(starts)('from %j', (from) => {
    const { by, ms } = glideIntoFigure(from);
    expect(isInFigure({ x: from.x + by.x, y: from.y + by.y })).toBe(true);
    expect(ms).toBeLessThanOrEqual(180);
    // One step earlier, the bubble hasn't reached the figure yet.
    const before = 1 - 10 / ms;
    const isFirstStep = ms === 10;
    expect(
      isFirstStep || !isInFigure({ x: from.x + by.x * before, y: from.y + by.y * before }),
    ).toBe(true);
  });
});
