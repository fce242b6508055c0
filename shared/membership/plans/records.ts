import { flag, id, needed, number, record, text, type Read } from '@/core/loading/read';

const readItem = record({
  purchasable_item_id: id(),
  purchasable_item_key: text(),
  short_name: text(),
  short_name_cht: text(),
  short_name_eng: text(),
  purchasable_item_name: text(),
  purchasable_item_name_cht: text(),
  purchasable_item_name_eng: text(),
  price: needed(number()),
  /** Before a discount; the same as the price without one. */
  original_price: number(),
  slogan: text(),
  slogan_cht: text(),
  slogan_eng: text(),
  /** Renews itself. */
  is_auto_subscription: flag(),
});

/** A membership for a certain time. */
export const readPlan = record({
  product_id: id(),
  /** "VIP", the full membership, or "Music_VIP". */
  product_key: text(),
  can_buy: flag(),
  /** In place of the button's words while the plan isn't sold. */
  product_status_text: text(),
  product_status_text_cht: text(),
  product_status_text_eng: text(),
  /** What the membership brings. */
  description: text(),
  description_cht: text(),
  description_eng: text(),
  purchasable_item: needed(readItem),
});
export type VipPlanRecord = Read<typeof readPlan>;
