import { expect, test } from 'vitest';

import { toRows } from './lists';

test.each([
  ['a list', 1, [[1], [2], [3]]],
  ['a grid with a short last row', 2, [[1, 2], [3]]],
  ['a grid wider than its data', 5, [[1, 2, 3]]],
])('the rows of %s', (_, columns, rows) => {
  expect(toRows([1, 2, 3], columns)).toEqual(rows);
});
