import { expect, test, vi } from 'vitest';
import { readRoom } from './furnishing';

vi.mock('@/core/kit/announcer', () => ({ announcer: vi.fn() }));
vi.mock('@/core/loading', () => ({ useRecord: vi.fn() }));

const rug = { top: 0.7, left: 0.2, width: 0.6, height: 0.3, url: 'https://shop.test/rug.svg' };
const roomWith = (items: unknown) => readRoom({ code: 200, data: { items } });

test('a room holds what the server names, without broken entries', () => {
  const items = { rug, nothing: null, flat: { ...rug, height: 'x' }, odd: { ...rug, url: 'a:b' } };
  expect(roomWith(items)).toEqual({
    furnishings: [{ key: 'rug', picture: rug.url, at: [0.2, 0.7], size: [0.6, 0.3] }],
    isRefused: false,
  });
});

test.each([
  ['without furnishings', { code: 200 }, false],
  ['not set up yet', { code: 40001, data: { items: { rug } } }, false],
  ['refused', { code: 50000, data: { items: { rug } } }, true],
])('a room that is %s is empty', (_, reply, isRefused) => {
  expect(readRoom(reply)).toEqual({ furnishings: [], isRefused });
});
