import { expect, test } from 'vitest';

import {
  correctBottomInset,
  correctTopInset,
  miniPlayerReach,
  navigationHeight,
  scaleForWidth,
} from './metrics';

test.each([
  { width: 390, scale: 1 },
  { width: 430, scale: 430 / 390 },
  { width: 320, scale: 320 / 390 },
  { width: 1440, scale: 480 / 390 },
])('a window $width wide scales by $scale', ({ width, scale }) => {
  expect(scaleForWidth(width)).toBe(scale);
});

test.each([
  { os: 'ios', brand: 'Apple', model: 'iPhone 15', inset: 59, top: 53 },
  { os: 'ios', brand: 'Apple', model: 'iPhone 16', inset: 59, top: 53 },
  { os: 'ios', brand: 'Apple', model: 'iPhone 15 Pro', inset: 59, top: 59 },
  { os: 'android', brand: 'SMARTISAN', model: 'DE106 R1', inset: 0, top: 32 },
  { os: 'android', brand: 'smartisan', model: 'r1', inset: 48, top: 32 },
  { os: 'android', brand: 'smartisan', model: 'Nut 3', inset: 48, top: 48 },
  { os: 'android', brand: 'Xiaomi', model: 'R1', inset: 24, top: 24 },
] as const)('$brand $model: top inset $inset counts as $top', ({ inset, top, ...device }) => {
  expect(correctTopInset(inset, device)).toBe(top);
});

test('only Android without a bottom inset gets one', () => {
  expect(correctBottomInset(0, 'android')).toBe(20);
  expect(correctBottomInset(16, 'android')).toBe(16);
  expect(correctBottomInset(0, 'ios')).toBe(0);
});

test('the mini play bar sits on the tab bar only on iOS', () => {
  expect(miniPlayerReach('android', 20)).toBe(48);
  expect(miniPlayerReach('ios', 34)).toBe(132);
});

test.each([
  ['phone', 'ios', 44],
  ['phone', 'android', 114],
  ['tablet', 'ios', 44],
  ['tablet', 'android', 48],
] as const)('the header of a %s on %s is %d high', (layout, os, height) => {
  expect(navigationHeight(layout, os, 2)).toBe(height);
});
