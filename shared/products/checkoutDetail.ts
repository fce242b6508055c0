import type { ProductRecord, PurchasableItemRecord } from './records';

type Product = Pick<
  ProductRecord,
  | 'product_id'
  | 'product_name'
  | 'product_name_cht'
  | 'product_name_eng'
  | 'cover'
  | 'is_coupon_available'
>;
type Item = Pick<
  PurchasableItemRecord,
  'purchasable_item_id' | 'short_name' | 'short_name_cht' | 'short_name_eng' | 'price' | 'vip_price'
>;

/** A line of an order to be made; the server takes it as it is. */
export interface CheckoutDetail
  extends Omit<Product, 'cover'>, Pick<Item, 'purchasable_item_id' | 'price' | 'vip_price'> {
  purchasable_item_short_name: string;
  purchasable_item_short_name_cht?: string;
  purchasable_item_short_name_eng?: string;
  product_cover: string;
  quantity: number;
}

export const toCheckoutDetail = (product: Product, item: Item, quantity = 1): CheckoutDetail => ({
  purchasable_item_id: item.purchasable_item_id,
  purchasable_item_short_name: item.short_name,
  purchasable_item_short_name_cht: item.short_name_cht,
  purchasable_item_short_name_eng: item.short_name_eng,
  product_id: product.product_id,
  product_name: product.product_name,
  product_name_cht: product.product_name_cht,
  product_name_eng: product.product_name_eng,
  product_cover: product.cover,
  is_coupon_available: product.is_coupon_available,
  price: item.price,
  vip_price: item.vip_price,
  quantity,
});

const MOST_PIECES = 100;

/** The new number of pieces; undefined when it can't be ordered. */
export const changedQuantity = (quantity: number, by: 1 | -1) =>
  quantity + by >= 1 && quantity + by <= MOST_PIECES ? quantity + by : undefined;
