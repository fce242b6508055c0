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
  /** Price before a discount; equal to `price` when there is none. */
  original_price: number(),
  ...inLanguages('slogan'),
  /** True for a plan that renews itself. */
  is_auto_subscription: flag(),
});

/** A plan: a membership for a certain time. */
export const readPlan = record({
  product_id: id(),
  /** "VIP" is the full membership, "Music_VIP" the one for music. */
  product_key: text(),
  can_buy: flag(),
  /** Label of the button while the plan isn't sold. */
  ...inLanguages('product_status_text'),
  /** Description of what the membership brings. */
  ...inLanguages('description'),
  purchasable_item: needed(readItem),
});
export type VipPlanRecord = Read<typeof readPlan>;
