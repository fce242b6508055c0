import { expect, test } from 'vitest';
import { readProduct } from '@/shared/products/records';
import { toRows } from './rows';

test.each([
  ['', []],
  ['hhhfh', ['hh', 'h', 'f', 'h']],
  ['hfhhf', ['h', 'f', 'hh', 'f']],
  ['hhhhh', ['hh', 'hh', 'h']],
])('%s stands in rows of %j', (modes, rows) => {
  const products = [...modes].map((mode, index) =>
    readProduct({ product_id: index + 1, visible_mode: mode === 'f' ? 1 : 0 })!,
  );
  const drawn = toRows(products).map((row) =>
    row.map(({ visible_mode }) => (visible_mode ? 'f' : 'h')).join(''),
  );
  expect(drawn).toEqual(rows);
  expect(toRows(products).flat()).toEqual(products);
});
