import { flag, id, inLanguages, maybe, number, record, text, type Read } from '@/core/loading/read';
import { readProduct, readPurchasableItem } from '@/shared/products/records';

/** A line of the cart that the server keeps. */
export const readShopCarItem = record({
  shop_car_item_id: id(),
  quantity: number(1),
  /**
   * False when the goods have left the shop; they are then shown by the names on the line itself.
   */
  is_valid: flag(),
  ...inLanguages('product_name', maybe(text())),
  ...inLanguages('purchasable_item_short_name', maybe(text())),
  for_sale: flag(),
  /** Why the goods aren't for sale. */
  reason: maybe(record({ chs: text(), cht: text(), eng: text() })),
  product: maybe(readProduct),
  purchasable_item: maybe(readPurchasableItem),
});

export type ShopCarItemRecord = Read<typeof readShopCarItem>;
