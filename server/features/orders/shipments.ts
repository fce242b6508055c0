import type { Text } from '../../content/types';
import { DAY } from '../../dates';
import { bills, type Bill } from '../../money/purchases';
import { keep, type User } from '../../state';
import { afterSales, applicationOf } from './afterSales';
import { firstOrders } from './firstOrders';

export type Shipment = {
  /**
   * 3 waits for its money, 0 is being packed, 1 on its way, 4 arrived, 2 received (as the buyer has
   * confirmed), 5 given back.
   */
  status: 0 | 1 | 2 | 3 | 4 | 5;
  /** When the buyer confirmed that the goods have arrived. */
  received?: number;
};

export const statusTexts: Record<Shipment['status'], Text> = {
  0: ['待发货', '待發貨', 'Pending shipment'],
  1: ['已发货', '已發貨', 'Shipped'],
  2: ['已完成', '已完成', 'Completed'],
  3: ['待付款', '待付款', 'Awaiting payment'],
  4: ['已签收', '已簽收', 'Delivered'],
  5: ['已退款', '已退款', 'Refunded'],
};

/** Whether an order is paid for and wasn't received yet. */
export const canArrive = (status: Shipment['status']) => [0, 1, 4].includes(status);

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

/** A user's orders, the latest first, also those that wait for their money. */
export function ordersOf(user: User) {
  shipments(user);
  return bills(user);
}

/** How far an order has come. Goods that need no parcel are there as soon as they are paid. */
export function shipmentOf(user: User, { id, lines, paidBy }: Bill): Shipment {
  if (paidBy === null) return { status: 3 };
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
  const isOpen = status === 2 ? Date.now() - received < GRACE : canArrive(status);
  return isOpen || afterSales(user).has(id);
}

export function findLine(user: User, lineId: number) {
  for (const bill of ordersOf(user)) {
    const line = bill.lines.find(({ id }) => id === lineId);
    if (line) return { bill, line };
  }
  return undefined;
}
