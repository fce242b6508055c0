import {
  flag,
  id,
  inLanguages,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';
import { priced } from '@/shared/payments/money';

const readPicture = record({ image_url: needed(text()) });

/** A buyable variant of a product, which the screens call its style. Prices are cents. */
export const readPurchasableItem = priced(
  record({
    purchasable_item_id: id(),
    ...inLanguages('short_name'),
    cover: text(),
    price: needed(number()),
    vip_price: needed(number()),
    use_price_text: flag(),
    ...inLanguages('price_text', maybe(text())),
    /** 1 means that it is for sale. */
    purchasable_item_status: number(0),
    ...inLanguages('purchasable_item_status_text', maybe(text())),
    unlimited_inventory: flag(),
    inventory_quantity: number(0),
  }),
);

export type PurchasableItemRecord = Read<typeof readPurchasableItem>;

export const readProduct = record({
  product_id: id(),
  product_key: text(),
  ...inLanguages('product_name'),
  ...inLanguages('slogan', maybe(text())),
  ...inLanguages('description', maybe(text())),
  ...inLanguages('price_text', maybe(text())),
  cover: text(),
  cover_for_store: text(),
  full_row_cover_for_store: text(),
  pad_cover_for_store: text(),
  /** Width of the product's tile in the store: 0 is half a row, 1 a whole one. */
  visible_mode: number(0),
  preview_images: list(readPicture),
  ...inLanguages('created_by', maybe(text())),
  created_by_key: text(),
  ...inLanguages('shipping_instruction', maybe(text())),
  /**
   * 3 means that it is on sale. For 6 `others_status_text` says why not, for all others
   * `product_status_text`.
   */
  product_status: number(0),
  ...inLanguages('product_status_text', maybe(text())),
  ...inLanguages('others_status_text', maybe(text())),
  /** Whether it can be bought, for products that are sold whatever `product_status` says. */
  can_buy: flag(),
  is_coupon_available: flag(),
  /** 1 means that the first picture is dark, so that what lies over it is drawn light. */
  status_bar_color_mode: number(0),
  buyer_show_images: list(readPicture),
  in_wishlist: flag(),
  wishlist_id: number(),
  purchasable_items: list(readPurchasableItem),
});

export type ProductRecord = Read<typeof readProduct>;
