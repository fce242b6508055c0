import { expect, it } from 'vitest';

import { centre, fill, zoom } from './placing';

const picture = { width: 400, height: 200 };

it('shows the middle of a picture at first', () => {
  expect(centre(picture, 100)).toEqual({ x: -50, y: 0, scale: 0.5 });
});

it.each([
  ['dragged past its left edge', { x: 30, y: -10, scale: 1 }, { x: 0, y: -10, scale: 1 }],
  ['dragged past its right edge', { x: -900, y: 0, scale: 1 }, { x: -300, y: 0, scale: 1 }],
  ['made too small', { x: 0, y: 0, scale: 0.1 }, { x: 0, y: 0, scale: 0.5 }],
  ['made too large', { x: 0, y: 0, scale: 9 }, { x: 0, y: 0, scale: 2 }],
])('keeps the window filled when %s', (_what, asked, place) => {
  expect(fill(picture, 100, asked)).toEqual(place);
});

it('zooms around the finger, also where the zoom ends', () => {
  const place = zoom(picture, 100, { x: -50, y: 0, scale: 0.5 }, 2, 50, 50);
  expect(place).toEqual({ x: -150, y: -50, scale: 1 });
  expect(zoom(picture, 100, place, 99, 50, 50)).toEqual({ x: -350, y: -150, scale: 2 });
});
