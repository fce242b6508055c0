import { colord } from 'colord';
import { expect, test } from 'vitest';
import { readableInk } from './readableInk';

test.each([
  { given: '#ffb349', why: 'a pale orange' },
  { given: 'rgb(94, 207, 246)', why: 'a pale blue' },
  { given: '#ffffff', why: 'white' },
])('$why darkens in its own hue until it reads well', ({ given }) => {
  const ink = colord(readableInk(given));
  expect(ink.contrast('#ffffff')).toBeGreaterThanOrEqual(4.5);
  expect(Math.abs(ink.hue() - colord(given).hue())).toBeLessThanOrEqual(1);
});

test('a colour that reads well stays', () => {
  expect(readableInk('#3c7429')).toBe('#3c7429');
});
