import { act } from '@/core/acting/act';
import { emit } from '@/core/events';
import { isRecord } from '@/core/isRecord';
import type { Reader } from '@/core/loading/read';
import type { Request } from '@/core/server/request';
import { readProduct, type ProductRecord } from './records';

export const productRequest = (id: string | number): Request => ({ path: ['product', id] });

/** A product for its page. One without styles is of no use there. */
export const readProductPage: Reader<ProductRecord> = (reply) =>
  isRecord(reply) && Array.isArray(reply.purchasable_items) ? readProduct(reply) : undefined;

/** Puts a piece of a style into the cart that the server keeps. */
export async function addIntoShopCar(product_id: number, purchasable_item_id: number) {
  const added = await act(
    {
      path: ['shop_car_item', 'add'],
      body: { product_id, purchasable_item_id },
      bodyKind: 'plain',
      success: 'code',
      tag: 'cart',
    },
    {
      success: 'added',
      notLogin: 40001,
      40002: 'wrongProduct',
      40003: 'noProduct',
      40004: 'chooseStyle',
      40005: 'noStyle',
    },
  );
  if (added.outcome === 'added' || added.outcome === 'unknown') emit('onAddToCart', {});
  return added;
}
