import { expect, it } from 'vitest';
import { areSound, readParams, type ParamKinds } from './params';

const kinds: ParamKinds = {
  id: 'digits',
  type: 'whole?',
  name: 'text?',
  isLarge: 'flag?',
  page: 'place?',
};

it.each<[object, object | undefined]>([
  [{ id: 15 }, { id: 15 }],
  [
    { id: '15', isLarge: 'true' },
    { id: 15, isLarge: true },
  ],
  [
    { id: 0, isLarge: false },
    { id: 0, isLarge: false },
  ],
  [
    { id: '15', name: '7', other: 'x' },
    { id: 15, name: '7' },
  ],
  [
    { id: 15, page: '3' },
    { id: 15, page: 3 },
  ],
  [
    { id: 15, page: 'last' },
    { id: 15, page: 0 },
  ],
  [
    { id: 15, page: '-1' },
    { id: 15, page: 0 },
  ],
  [
    { id: 15, type: '-1' },
    { id: 15, type: -1 },
  ],
  [{ id: 15, name: null, isLarge: undefined }, { id: 15 }],
  [{}, undefined],
  [{ id: '' }, undefined],
  [{ id: '-1' }, undefined],
  [{ id: '../user' }, undefined],
  [{ id: 1, isLarge: 'yes' }, undefined],
  [{ id: 1, type: '1.5' }, undefined],
])('%j opens a page with %j', (given, params) => {
  expect(areSound(kinds, given) ? readParams(kinds, given) : undefined).toEqual(params);
});
