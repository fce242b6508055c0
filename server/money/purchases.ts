import { isRecord } from '@/core/isRecord';
import type { Text } from '../content/types';
import { DAY, dateTime } from '../dates';
import { typed, type Call } from '../http/router';
import { keep, type State, type User } from '../state';
import type { Coupon } from './coupons';

/** Something for sale. Prices are hundredths: of a coin, and cents of a yuan. */
export type Good = {
  itemId: number;
  productId: number;
  name: Text;
  price: number;
  vipPrice: number;
  /** True for goods that are sent to an address. */
  isShipped?: boolean;
  /** Number of pieces at first; when left out there are always enough. */
  stock?: number;
  /** True for goods that are shown but not sold at present. */
  isWithheld?: boolean;
  /** True for memberships, which have rules and addresses of their own. */
  isSubscription?: boolean;
  /** True when coupons can be used for it. */
  takesCoupons?: boolean;
  /** Tells whether the user has it already, for things that are sold only once to each user. */
  isOwned?(user: User): boolean;
  /** Gives the goods to the buyer; called as soon as they are paid. */
  deliver(user: User): void;
};

const goods = new Map<number, Good>();

/** Offers something for sale. The feature that delivers it calls this once, beside its content. */
export function sell(good: Good) {
  if (goods.has(good.itemId)) throw new Error(`Two goods have the item id ${good.itemId}`);
  goods.set(good.itemId, good);
  return good;
}

export const goodById: ReadonlyMap<number, Good> = goods;

const sold = keep((_: State) => new Map<Good, number>());

/** Number of pieces that are left. */
export const stockOf = (state: State, good: Good) =>
  (good.stock ?? Infinity) - (sold(state).get(good) ?? 0);

export const priceFor = (user: User, good: Good) => (user.is_vip ? good.vipPrice : good.price);

export type Express = { receiver: string; phone: string; address: string };

/** The address of an order; undefined when a part of it is missing. */
export function expressOf({ body }: Pick<Call, 'body'>): Express | undefined {
  const call = { body: isRecord(body.express) ? body.express : {} };
  const [receiver, phone, address] = [
    typed(call, 'receiver').trim(),
    typed(call, 'phone').trim(),
    typed(call, 'address').trim(),
  ];
  return receiver && phone && address ? { receiver, phone, address } : undefined;
}

type Line = { good: Good; quantity: number };

export type Bill = {
  id: number;
  created: string;
  /** The goods, each with the price of one piece at the time for this buyer. */
  lines: (Line & { id: number; price: number })[];
  /** Sum to be paid. */
  total: number;
  /** Difference to the usual prices. */
  discount: number;
  coupon: Coupon | null;
  express: Express | null;
  /** How the bill was paid; null until then. */
  paidBy: 'coins' | 'wechat' | 'alipay' | null;
};

/** A user's bills, the latest first. */
export const bills = keep((_: User): Bill[] => []);

type Order = { lines: Line[]; express?: Express; coupon?: Coupon; off?: number };

const sum = (lines: readonly Line[], price: (good: Good) => number) =>
  lines.reduce((total, { good, quantity }) => total + quantity * price(good), 0);

/** Writes a bill. `off` is what the coupon takes off; parts of a cent are rounded up. */
export function openBill(state: State, user: User, { lines, express, coupon, off = 0 }: Order) {
  const due = sum(lines, (good) => priceFor(user, good)) - off;
  const total = Math.max(0, Math.ceil(Math.round(due * 1000) / 1000));
  const bill: Bill = {
    id: state.nextId++,
    created: dateTime(),
    lines: lines.map((line) => ({
      ...line,
      id: state.nextId++,
      price: priceFor(user, line.good),
    })),
    total,
    discount: sum(lines, (good) => good.price) - total,
    coupon: coupon ?? null,
    express: express ?? null,
    paidBy: null,
  };
  bills(user).unshift(bill);
  return bill;
}

/** Goods of a bill of which too few are left. */
export const missingFrom = (state: State, { lines }: Bill) =>
  lines.filter(({ good, quantity }) => stockOf(state, good) < quantity).map(({ good }) => good);

/** Marks a bill as paid and hands over what was bought, once; false when it can't be paid any more. */
export function settleBill(
  state: State,
  user: User,
  bill: Bill,
  paidBy: NonNullable<Bill['paidBy']>,
) {
  if (bill.paidBy || !bills(user).includes(bill) || missingFrom(state, bill).length > 0)
    return false;
  bill.paidBy = paidBy;
  if (bill.coupon) bill.coupon.isUsed = true;
  for (const { good, quantity } of bill.lines) {
    sold(state).set(good, (sold(state).get(good) ?? 0) + quantity);
    for (let count = 0; count < quantity; count++) good.deliver(user);
  }
  dropVoidBills(user);
  return true;
}

/**
 * Deletes unpaid bills that can't be paid any more: those with the same coupon, and those for what
 * can be bought only once.
 */
function dropVoidBills(user: User) {
  const all = bills(user);
  const isVoid = ({ paidBy, coupon, lines }: Bill) =>
    !paidBy && (coupon?.isUsed || lines.some(({ good }) => good.isOwned?.(user)));
  all.splice(0, all.length, ...all.filter((bill) => !isVoid(bill)));
}

/** Takes coins from a user who has enough of them. */
export function chargeCoins(user: User, amount: number) {
  if (user.coin_balance < amount) return false;
  user.coin_balance -= amount;
  return true;
}

/** Begins a membership or lengthens the running one. */
export function grantMembership(user: User, kind: 'vip' | 'music_vip', days: number) {
  const end = `${kind}_expired_time` as const;
  user[end] = Math.max(Date.now(), user[end]) + days * DAY;
  user[`is_${kind}`] = true;
}
