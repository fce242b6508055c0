import { id, list, maybe, needed, number, record, text, type Read } from '@/core/loading/read';
import { keep } from '@/core/state/keep';

const readBill = record({
  purchase_record_id: id(),
  /** Sum to be paid, as the server has worked it out, and what it has taken off. In cents. */
  total_fee: needed(number()),
  discount: number(0),
  /** What was ordered, by `goodsOf`. */
  goods: needed(text()),
  /** The sum that its checkout has named. The server may add what the parcel costs. */
  payable: maybe(number()),
});

/** A bill that the server has written and that isn't paid yet. */
export type Bill = Read<typeof readBill>;

/** Number of bills that stay on the device; older ones are hardly paid any more. */
const KEPT = 20;

/** The bills of a user, the latest first. */
export const billsOf = (userId: number) =>
  keep<Bill[]>(userId < 0 ? undefined : `@payments:bills_${userId}`, {
    read(value) {
      const bills = list(readBill)(value);
      return bills.length > 0 ? bills : undefined;
    },
    first: [],
    mends: true,
  });

interface Ordered {
  purchasable_item_id: number;
  quantity: number;
}

/** Name for all that is ordered, the same for the same goods. */
export const goodsOf = (lines: readonly Ordered[]) =>
  lines
    .map((line) => `${line.purchasable_item_id}x${line.quantity}`)
    .sort()
    .join();

/**
 * Takes over a bill from the server's reply and keeps it for its user, so that it can be paid after
 * a restart too. Nothing when it lacks its number or sum.
 */
export async function keepBill(userId: number, reply: object, lines: readonly Ordered[]) {
  const bill = readBill({ ...reply, goods: goodsOf(lines) });
  if (!bill) return undefined;
  try {
    await billsOf(userId).change((bills) => [bill, ...bills].slice(0, KEPT));
  } catch (error) {
    // It can be paid now all the same, as it is handed to the page that does so.
    console.warn('bills:', (error as Error).name);
  }
  return bill;
}
