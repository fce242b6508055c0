import { expect, test } from 'vitest';
import { takeOut } from './takeOut';

test.each([
  ['stays away, though it was loaded again', true, [4, 1, 2, 3], [4, 1, 3]],
  ['goes back to its place, though others have come', false, [4, 1, 3], [4, 1, 2, 3]],
])('what is taken out %s', (_, isGone, loaded, expected) => {
  let items = [1, 2, 3];
  const change = (to: (held: number[]) => number[]) => void (items = to(items));
  const settle = takeOut({ items, change }, (item) => item, 2);
  expect(items).toEqual([1, 3]);
  items = loaded;
  settle(isGone);
  expect(items).toEqual(expected);
});
