import { isRecord } from '@/core/isRecord';
import { forUser, route, type Call } from '../http/router';
import { couponDiscount, coupons } from '../money/coupons';
import {
  chargeCoins,
  expressOf,
  goodById,
  openBill,
  priceFor,
  settleBill,
  stockOf,
  type Good,
} from '../money/purchases';
import type { User } from '../state';

const MOST = 100;

type Ordered = { good: Good; quantity: number };

/**
 * The lines of an order, or the code that says what is wrong with one. Prices in the request are
 * ignored.
 */
function linesOf({ body, state }: Call, user: User): Ordered[] | { code: number } {
  const lines: Ordered[] = [];
  for (const line of Array.isArray(body.details) ? body.details : []) {
    const { purchasable_item_id, product_id, quantity } = isRecord(line) ? line : {};
    const good = goodById.get(Number(purchasable_item_id));
    if (!good) return { code: 84005 };
    if (good.productId !== Number(product_id)) return { code: 84002 };
    if (good.isSubscription) return { code: 84003 };
    if (!Number.isInteger(quantity) || Number(quantity) < 1) return { code: 84008 };
    // Lines for the same goods are added up, as there is a limit for each kind.
    const known = lines.find((other) => other.good === good);
    const pieces = (known?.quantity ?? 0) + Number(quantity);
    if (pieces > (good.isOwned ? 1 : MOST)) return { code: 84008 };
    if (good.isOwned?.(user)) return { code: 84011 };
    if (good.isWithheld || stockOf(state, good) < pieces) return { code: 84007 };
    if (known) known.quantity = pieces;
    else lines.push({ good, quantity: pieces });
  }
  return lines.length > 0 ? lines : { code: 84001 };
}

/** Buys one thing with coins, at once. */
const submit = forUser({ code: 62104 }, (call) => {
  const { state, user } = call;
  const lines = linesOf(call, user);
  if (!Array.isArray(lines)) return lines;
  const express = expressOf(call);
  if (lines.some(({ good }) => good.isShipped) && !express) return { code: 84009 };
  const price = lines.reduce((sum, { good, quantity }) => sum + quantity * priceFor(user, good), 0);
  if (!chargeCoins(user, price)) return { code: 84010 };
  const bill = openBill(state, user, { lines, express });
  settleBill(state, user, bill, 'coins');
  return { code: 200, purchase_record_id: bill.id, coin_balance: user.coin_balance };
});

/** Writes a bill, which can then be paid in any way. */
const prepay = forUser({ code: 62104 }, (call) => {
  const { state, user, body } = call;
  const lines = linesOf(call, user);
  if (!Array.isArray(lines)) return lines;
  const express = expressOf(call);
  if (lines.some(({ good }) => good.isShipped) && !express) return { code: 84009 };

  const couponId = Number(isRecord(body.coupon) ? body.coupon.coupon_record_id : body.coupon);
  const isWithCoupon = couponId > -1;
  const coupon = isWithCoupon ? coupons(user, state).find(({ id }) => id === couponId) : undefined;
  if (isWithCoupon && !coupon) return { code: 83001 };
  const base = lines
    .filter(({ good }) => good.takesCoupons)
    .reduce((sum, { good, quantity }) => sum + quantity * priceFor(user, good), 0);
  const judged = coupon ? couponDiscount(coupon, base) : { off: 0 };
  if ('code' in judged) return judged;

  const bill = openBill(state, user, { lines, express, coupon, off: judged.off });
  return {
    code: 200,
    purchase_record_id: bill.id,
    total_fee: bill.total,
    discount: bill.discount,
  };
});

export const purchaseRoutes = [
  route('POST', 'purchase/submit', submit),
  route('POST', 'purchase/prepay', prepay),
];
