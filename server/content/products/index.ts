import { homeProducts } from './home';
import { musicProducts } from './music';
import { specialProducts } from './special';
import type { Product } from './types';

export { specialProducts };
export type { Product, Style } from './types';

/** All products without a page of their own kind. */
export const products: readonly Product[] = [...musicProducts, ...homeProducts];

const byId = new Map([...specialProducts, ...products].map((product) => [product.id, product]));

export const productById: ReadonlyMap<number, Product> = byId;

/** The store as it is arranged: wide tiles stand between pairs of small ones. */
export const storeProducts: readonly Product[] = [
  1, 3, 2, 14, 13, 15, 16, 21, 11, 18, 26, 12, 29, 20, 17, 27, 28, 23, 22, 24, 19, 30, 31, 25,
].map((id) => byId.get(id)!);
