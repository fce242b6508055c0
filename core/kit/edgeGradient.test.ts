import { expect, test } from 'vitest';

import { edgeGradient, hexToRgb, leftCoverOpacity } from './edgeGradient';

test.each([
  ['#abc', [170, 187, 204]],
  ['#abcde', [171, 205, 224]],
  ['#112233ff', [17, 34, 51]],
  ['', [250, 250, 250]],
  ['#000000', [0, 0, 0]],
  ['#zz10zz', [0, 16, 0]],
])('the channels of "%s"', (color, channels) => {
  expect(hexToRgb(color)).toEqual(channels);
});

test('the right cover has the left one’s alphas in reverse, at the same places', () => {
  const left = edgeGradient('left', '#fafafa', false);
  const right = edgeGradient('right', '#fafafa', false);
  expect(left.colors[0]).toBe('rgba(250,250,250,0.72)');
  expect(right.colors).toEqual(left.colors.toReversed());
  expect(right.locations).toEqual([0, 0.4, 0.75, 1]);
});

test.each([
  [-20, 0],
  [0, 0],
  [30, 0.5],
  [60, 1],
  [200, 1],
])('a row scrolled by %i has a left cover of opacity %d', (offset, opacity) => {
  expect(leftCoverOpacity(offset)).toBe(opacity);
});
