import type { Text } from './content/types';
import { DAY, dateTime } from './dates';
import { keep, type State, type User } from './state';

/** Something for sale. Prices are hundredths: of a coin, and cents of a yuan. */
export type Good = {
  itemId: number;
  productId: number;
  name: Text;
  price: number;
  vipPrice: number;
  /** It goes to an address. */
  isShipped?: boolean;
  /** Bought once, it is not sold to the same user again. */
  isOwned?(user: User): boolean;
  /** What the buyer gets as soon as it is paid. */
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

export type Express = { receiver: string; phone: string; address: string };

export type Bill = {
  id: number;
  created: string;
  lines: { id: number; good: Good; quantity: number; price: number }[];
  total: number;
  express: Express | null;
  /** How it was paid; `null` until then. */
  paidBy: 'coins' | 'wechat' | 'alipay' | null;
};

/** A user's bills, the latest first. */
export const bills = keep((_: User): Bill[] => []);

type Order = { lines: { good: Good; quantity: number }[]; express?: Express; discount?: number };

export function openBill(state: State, user: User, { lines, express, discount = 0 }: Order) {
  const priced = lines.map(({ good, quantity }) => ({
    id: state.nextId++,
    good,
    quantity,
    price: user.is_vip ? good.vipPrice : good.price,
  }));
  const sum = priced.reduce((total, { price, quantity }) => total + price * quantity, 0);
  const bill: Bill = {
    id: state.nextId++,
    created: dateTime(),
    lines: priced,
    total: Math.max(0, sum - discount),
    express: express ?? null,
    paidBy: null,
  };
  bills(user).unshift(bill);
  return bill;
}

/** Marks a bill as paid and hands over what was bought, once. */
export function settleBill(user: User, bill: Bill, paidBy: NonNullable<Bill['paidBy']>) {
  if (bill.paidBy) return;
  bill.paidBy = paidBy;
  for (const { good, quantity } of bill.lines) {
    for (let count = 0; count < quantity; count++) good.deliver(user);
  }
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
