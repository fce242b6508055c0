import { expect, test } from 'vitest';

import { itemAtTop, toRows } from './lists';

test.each([
  ['a list', 1, [[1], [2], [3]]],
  ['a grid with a short last row', 2, [[1, 2], [3]]],
  ['a grid wider than its data', 5, [[1, 2, 3]]],
])('the rows of %s', (_, columns, rows) => {
  expect(toRows([1, 2, 3], columns)).toEqual(rows);
});

test.each([
  ['the first one of the top row', 4, 3, 0, 12],
  ['the one of before, in the top row', 4, 3, 13, 13],
  ['the one of before, below a row that a bar covers', 4, 3, 16, 16],
  ['the first one after scrolling', 4, 3, 18, 12],
  ['the first of all at the very top', 0, 3, 4, 0],
])('the item at the top of a grid is %s', (_, row, columns, before, item) => {
  expect(itemAtTop(row, columns, before)).toBe(item);
});
