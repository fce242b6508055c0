import { expect, test } from 'vitest';
import { takeOut } from './takeOut';

test.each([
  ['stays away, though it was loaded again', 2, true, [4, 1, 2, 3], [4, 1, 3]],
  ['goes back to its place, though others have come', 2, false, [4, 1, 3], [4, 1, 2, 3]],
  ['goes back to the end if it was the last', 3, false, [4, 1, 2], [4, 1, 2, 3]],
])('what is taken out %s', (_, gone, isGone, loaded, expected) => {
  let items = [1, 2, 3];
  const change = (to: (held: number[]) => number[]) => void (items = to(items));
  const settle = takeOut({ items, change }, (item) => item, gone);
  expect(items).not.toContain(gone);
  items = loaded;
  settle(isGone);
  expect(items).toEqual(expected);
});
