import { plans, type Plan } from '../content/memberships';
import { named } from '../content/records';
import { DAY } from '../dates';
import { page } from '../http/paging';
import { forUser, route, type Call } from '../http/router';
import {
  chargeCoins,
  goodById,
  grantMembership,
  openBill,
  priceFor,
  sell,
  settleBill,
  type Good,
} from '../money/purchases';
import type { User } from '../state';

/** How many days of the full membership one day of the music membership is worth. */
const WORTH = 5 / 9;

/** Days of the full membership that a user gets for the rest of a music membership. */
function convertedDays(user: User | null) {
  if (!user?.is_music_vip || user.is_vip) return 0;
  return Math.floor((Math.max(0, user.music_vip_expired_time - Date.now()) / DAY) * WORTH);
}

function begin(user: User, { membership: { kind }, days }: Plan) {
  const extraDays = kind === 'vip' ? convertedDays(user) : 0;
  if (kind === 'vip' && user.is_music_vip) {
    user.is_music_vip = false;
    user.music_vip_expired_time = Date.now();
  }
  grantMembership(user, kind, days + extraDays);
}

const planByGood = new Map(
  plans.map((plan) => {
    const good = sell({
      itemId: plan.id,
      productId: plan.membership.productId,
      name: plan.name,
      price: plan.price,
      vipPrice: plan.price,
      isSubscription: true,
      deliver: (user) => begin(user, plan),
    });
    return [good, plan];
  }),
);

function planRecord({ id, key, membership, price, originalPrice, ...plan }: Plan) {
  return {
    product_id: membership.productId,
    product_key: membership.key,
    can_buy: true,
    ...named('product_status_text', ['', '', '']),
    ...named('description', membership.description),
    purchasable_item: {
      purchasable_item_id: id,
      purchasable_item_key: key,
      ...named('short_name', plan.shortName),
      ...named('purchasable_item_name', plan.name),
      price,
      original_price: originalPrice,
      ...named('slogan', plan.slogan),
      is_auto_subscription: false,
    },
  };
}

/**
 * The plan that was asked for, or the code that says why it isn't sold to this user. Prices in the
 * request are ignored.
 */
function goodFor(user: User, { body }: Call): Good | { code: number } {
  const good = goodById.get(Number(body.purchasable_item_id));
  if (!good) return { code: 84005 };
  if (good.productId !== Number(body.product_id)) return { code: 84002 };
  const plan = planByGood.get(good);
  if (!plan) return { code: 84101 };
  return user.is_vip && plan.membership.kind === 'music_vip' ? { code: 84013 } : good;
}

/** Pays a plan with coins, at once. */
const submit = forUser({ code: 62104 }, (call) => {
  const { state, user } = call;
  const good = goodFor(user, call);
  if ('code' in good) return good;
  if (!chargeCoins(user, priceFor(user, good))) return { code: 84010 };
  const bill = openBill(state, user, { lines: [{ good, quantity: 1 }] });
  settleBill(state, user, bill, 'coins');
  return { code: 200, purchase_record_id: bill.id, coin_balance: user.coin_balance };
});

/** Writes a bill, which is then paid by WeChat or Alipay. */
const prepay = forUser({ code: 62104 }, (call) => {
  const { state, user } = call;
  const good = goodFor(user, call);
  if ('code' in good) return good;
  return {
    code: 200,
    purchase_record_id: openBill(state, user, { lines: [{ good, quantity: 1 }] }).id,
  };
});

export const membershipRoutes = [
  route('GET', 'product/vip', (call) =>
    page(call, plans, planRecord, { music_vip_upgrade_convert_days: convertedDays(call.user) }),
  ),
  route('POST', 'subscribe/submit', submit),
  route('POST', 'subscribe/prepay', prepay),
];
