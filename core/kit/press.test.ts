import { expect, test } from 'vitest';
import { isMeant, pointOf, type Press } from './press';

const last: Press = {
  at: 5000,
  heardAt: 100,
  place: { x: 100, y: 200 },
  control: 'claims',
  words: '过',
  page: 'game',
};
const soon = { at: 5100, heardAt: 200 };

test.each<[string, boolean, Partial<Press>]>([
  ['the same button again, such as plus or a heart', true, {}],
  ['what has come up under the finger', false, { control: 'restart' }],
  ['a button that now does something else', false, { words: '打出所选' }],
  ['a way back that all pages share', false, { page: 'hall' }],
  ['something a finger’s width away', true, { control: 'next', place: { x: 125, y: 200 } }],
  ['something nearer than that', false, { control: 'next', place: { x: 116, y: 216 } }],
  ['what a key meets, wherever it is', false, { control: 'next', place: null }],
  ['something new, at leisure', true, { control: 'restart', at: 5350 }],
  ['something new, told late by a busy app', false, { control: 'restart', heardAt: 900 }],
  ['something new, felt by a system without a clock', false, { control: 'next', at: undefined }],
])('a second press that meets %s counts: %s', (_, counts, press) => {
  expect(isMeant({ ...last, ...soon, ...press }, last)).toBe(counts);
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
