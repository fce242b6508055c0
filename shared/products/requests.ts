import { isRecord } from '@/core/isRecord';
import type { Reader } from '@/core/loading/read';
import type { Request } from '@/core/server/request';
import { readProduct, type ProductRecord } from './records';

export const productRequest = (id: string | number): Request => ({ path: ['product', id] });

/** What a product's page needs: an answer without styles is none. */
export const readProductPage: Reader<ProductRecord> = (reply) =>
  isRecord(reply) && Array.isArray(reply.purchasable_items) ? readProduct(reply) : undefined;
