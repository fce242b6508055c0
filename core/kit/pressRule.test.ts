import { expect, test } from 'vitest';

import { pointOf } from './press';
import { isPress, THUMB_LIMIT } from './pressRule';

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

test.each([
  ['a finger on a device', { pageX: 3, pageY: 4 }, { x: 3, y: 4 }],
  ['a finger in a browser', { touches: [{ pageX: 3, pageY: 4 }] }, { x: 3, y: 4 }],
  ['a lifted finger', { touches: [], changedTouches: [{ pageX: 3, pageY: 4 }] }, { x: 3, y: 4 }],
  ['a mouse click', { type: 'click', detail: 1, pageX: 3, pageY: 4 }, { x: 3, y: 4 }],
  ['Enter on a focused button', { type: 'click', detail: 0, pageX: 0, pageY: 0 }, null],
  ['the space bar', { type: 'keyup', detail: 0 }, null],
  ['a screen reader on a device', {}, null],
  ['Enter on what is no button', undefined, null],
])('the place of %s', (_, nativeEvent, point) => {
  expect(pointOf({ nativeEvent })).toEqual(point);
});
