import { expect, test } from 'vitest';
import { getGrid } from './grid';

test.each([
  [1024, { columnWidth: 481, cardHeight: 548, listHeight: 494 }],
  [1180, { columnWidth: 559, cardHeight: 637, listHeight: 583 }],
])('a window %i wide has the grid %j', (width, grid) => {
  expect(getGrid(width)).toEqual(grid);
});
