import type { Text } from '../../content/types';
import { DAY } from '../../dates';
import { bills, type Bill } from '../../purchases';
import { keep, type User } from '../../state';
import { afterSales, applicationOf } from './afterSales';
import { firstOrders } from './firstOrders';

export type Shipment = {
  /**
   * 0 is being packed, 1 on its way, 4 arrived, 2 received (as the buyer has confirmed), 3 given
   * back.
   */
  status: 0 | 1 | 2 | 3 | 4;
  /** When the buyer confirmed that the goods have arrived. */
  received?: number;
};

export const statusTexts: Record<Shipment['status'], Text> = {
  0: ['待发货', '待發貨', 'Pending shipment'],
  1: ['已发货', '已發貨', 'Shipped'],
  2: ['已完成', '已完成', 'Completed'],
  3: ['已退款', '已退款', 'Refunded'],
  4: ['已签收', '已簽收', 'Delivered'],
};

/** How long after the receipt a buyer can still complain. */
const GRACE = 10 * DAY;

const shipments = keep((user: User) => {
  const known = new Map<number, Shipment>();
  if (user.username !== 'vip') return known;
  for (const { bill, status, received, applied } of firstOrders(Date.now())) {
    bills(user).push(bill);
    known.set(bill.id, { status, received });
    if (applied)
      afterSales(user).set(bill.lines[0]!.id, [applicationOf(bill.id, applied, received)]);
  }
  return known;
});

/** A user's orders, the latest first. Unpaid bills don't count. */
export function ordersOf(user: User) {
  shipments(user);
  return bills(user).filter(({ paidBy }) => paidBy !== null);
}

/** How far an order has come. Goods that need no parcel are there as soon as they are paid. */
export function shipmentOf(user: User, { id, lines }: Bill): Shipment {
  const known = shipments(user).get(id);
  if (known) return known;
  const shipment: Shipment = { status: lines.some(({ good }) => good.isShipped) ? 0 : 2 };
  shipments(user).set(id, shipment);
  return shipment;
}

type Line = Bill['lines'][number];

export function hasAfterSale(user: User, bill: Bill, { id, good }: Line) {
  if (!good.isShipped) return false;
  const { status, received = 0 } = shipmentOf(user, bill);
  const isOpen = status === 2 ? Date.now() - received < GRACE : status !== 3;
  return isOpen || afterSales(user).has(id);
}

export function findLine(user: User, lineId: number) {
  for (const bill of ordersOf(user)) {
    const line = bill.lines.find(({ id }) => id === lineId);
    if (line) return { bill, line };
  }
  return undefined;
}
