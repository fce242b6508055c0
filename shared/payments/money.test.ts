import { expect, test } from 'vitest';
import { couponState, readCoupon, totalsOf, type CheckoutLine } from './coupons';
import { coinText, wholeCents, yuanText } from './money';

test.each([
  [1200, '12'],
  [1250, '12.5'],
  [1234, '12.34'],
  [5, '0.05'],
  [0, '0'],
])('%i hundredths are %s', (amount, text) => {
  expect([yuanText(amount), coinText(amount)]).toEqual([`¥${text}`, text]);
});

test.each([
  [100 - 100 * 0.57, 43],
  [8491.5, 8492],
  [8491.01, 8492],
  [-300, 0],
])('%f cents are charged as %i', (amount, cents) => {
  expect(wholeCents(amount)).toBe(cents);
});

const coupon = (coupon_type: number, configs?: object) =>
  readCoupon({ coupon_record_id: 1, coupon_type: { coupon_type, configs } })!;

const line = (price: number, quantity = 1, more: Partial<CheckoutLine> = {}): CheckoutLine => ({
  price,
  vip_price: price,
  quantity,
  is_coupon_available: true,
  ...more,
});
const special = { is_coupon_available: false };

test.each([
  // case, lines, is the buyer a full member, coupon, sum to pay, sum taken off
  ['no coupon', [line(3330, 3)], false, undefined, 9990, 0],
  ['a rate', [line(3330, 3)], false, coupon(0, { off: 0.15 }), 8492, 1498],
  ['a rate without noise', [line(100)], false, coupon(0, { off: 0.57 }), 43, 57],
  ['a rate that is missing', [line(100)], false, coupon(0), 100, 0],
  ['an amount', [line(1500), line(2000)], false, coupon(1, { discount: 2000 }), 1500, 2000],
  [
    'an amount, up to what it is for',
    [line(1500), line(2000, 1, special)],
    false,
    coupon(1, { discount: 2000 }),
    2000,
    1500,
  ],
  ['a reach', [line(10000)], false, coupon(2, { reach: 10000, discount: 1500 }), 8500, 1500],
  ['a reach not met', [line(9990)], false, coupon(2, { reach: 10000, discount: 1500 }), 9990, 0],
  ['more than the sum', [line(1200)], false, coupon(2, { reach: 1000, discount: 1500 }), 0, 1200],
  ['a later kind', [line(1200)], false, coupon(3, { discount: 100 }), 1200, 0],
  ['a member', [line(5000, 2, { vip_price: 4500 })], true, undefined, 9000, 1000],
  [
    'a member with a coupon',
    [line(5000, 2, { vip_price: 4500 })],
    true,
    coupon(1, { discount: 1000 }),
    8000,
    2000,
  ],
])('totals with %s', (_, lines, isVip, used, payable, discount) => {
  expect(totalsOf(lines, isVip, used)).toMatchObject({ payable, discount });
});

test.each([
  [coupon(0), 'usable'],
  [coupon(2, { reach: 100 }), 'usable'],
  [coupon(2, { reach: 101 }), 'unmet'],
  [coupon(2), 'unmet'],
  [coupon(3), 'unsupported'],
  [readCoupon({ coupon_record_id: 1 })!, 'unsupported'],
])('%j is %s for 100 cents', (one, state) => {
  expect(couponState(one, 100)).toBe(state);
});
