import {
  flag,
  id,
  inLanguages,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';

const readItem = record({
  purchasable_item_id: id(),
  purchasable_item_key: text(),
  ...inLanguages('short_name'),
  ...inLanguages('purchasable_item_name'),
  price: needed(number()),
  /** Before a discount; the same as the price without one. */
  original_price: number(),
  ...inLanguages('slogan'),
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
  ...inLanguages('product_status_text'),
  /** What the membership brings. */
  ...inLanguages('description'),
  purchasable_item: needed(readItem),
});
export type VipPlanRecord = Read<typeof readPlan>;
