import { expect, test } from 'vitest';

import { applyImmersiveScrollFade, takesTouches } from '../immersiveFade';
import { fadeColors, getLiquidGlassTabBarHeight } from './tabBarRules';

test('the bar reaches down from the top of the window', () => {
  expect(getLiquidGlassTabBarHeight(0)).toBe(62);
  expect(getLiquidGlassTabBarHeight(24)).toBe(86);
});

test.each([
  ['rgb(250, 248, 240)', 'rgba(250, 248, 240, 0.97)', 'rgba(250, 248, 240, 0)'],
  ['RGBA(1,2,3,0.5)', 'rgba(1, 2, 3, 0.97)', 'rgba(1, 2, 3, 0)'],
  ['#FAF8F0', 'rgba(255, 255, 255, 0.97)', 'rgba(255, 255, 255, 0)'],
  ['transparent', 'rgba(255, 255, 255, 0.97)', 'rgba(255, 255, 255, 0)'],
  [undefined, 'rgba(255, 255, 255, 0.97)', 'rgba(255, 255, 255, 0)'],
])('over a page of %s the bar fades from %s', (pageColor, first, last) => {
  const colors = fadeColors(pageColor);
  expect([colors[0], colors.at(-1)]).toEqual([first, last]);
});

test.each([
  { offset: -50, band: 0, buttons: 1, pressable: true },
  { offset: 0, band: 0, buttons: 1, pressable: true },
  { offset: 100, band: 0.5, buttons: 1 - 100 / 360, pressable: true },
  { offset: 350, band: 1, buttons: 1 - 350 / 360, pressable: false },
  { offset: 500, band: 1, buttons: 0, pressable: false },
])('scrolled by $offset', ({ offset, band, buttons, pressable }) => {
  const shown = { band: NaN, buttons: NaN };
  applyImmersiveScrollFade(
    offset,
    (opacity) => (shown.band = opacity),
    (opacity) => (shown.buttons = opacity),
  );
  expect(shown.band).toBeCloseTo(band);
  expect(shown.buttons).toBeCloseTo(buttons);
  expect(takesTouches(shown.buttons)).toBe(pressable);
});
