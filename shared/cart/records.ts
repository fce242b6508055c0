import { flag, id, maybe, number, record, text, type Read } from '@/core/loading/read';
import { readProduct, readPurchasableItem } from '@/shared/products/records';

/** A line of the cart that the server keeps. */
export const readShopCarItem = record({
  shop_car_item_id: id(),
  quantity: number(1),
  /** What isn't in the shop any more is known by the names on the line itself. */
  is_valid: flag(),
  for_sale: flag(),
  /** Why it isn't for sale. */
  reason: maybe(record({ chs: text(), cht: text(), eng: text() })),
  product: maybe(readProduct),
  purchasable_item: maybe(readPurchasableItem),
});

export type ShopCarItemRecord = Read<typeof readShopCarItem>;
