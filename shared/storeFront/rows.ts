import type { ProductRecord } from '@/shared/products/records';

const FULL_ROW = 1;

export const isFull = ({ visible_mode }: ProductRecord) => visible_mode === FULL_ROW;

/** Products by rows: two in each, but one that is shown large has a row to itself. */
export function toRows(products: readonly ProductRecord[]): ProductRecord[][] {
  const rows: ProductRecord[][] = [];
  for (const product of products) {
    const last = rows.at(-1);
    const fits = !isFull(product) && last?.length === 1 && !isFull(last[0]!);
    if (fits) last.push(product);
    else rows.push([product]);
  }
  return rows;
}
