import { DAY, dateTime } from '../../dates';
import { goodById, type Bill } from '../../money/purchases';
import type { Applied } from './afterSales';
import type { Shipment } from './shipments';

type First = {
  days: number;
  /** Ids of the styles, and how many pieces of each. */
  lines: readonly (readonly [style: number, quantity: number])[];
  /** Null for what still waits for its money. */
  paidBy?: Bill['paidBy'];
  status: Shipment['status'];
  /** Amount that a coupon has taken off. */
  off?: number;
  /** The buyer's application for the first line. */
  applied?: Applied;
};

/** Orders of the known user `vip`, the latest first. */
const rows: readonly First[] = [
  { days: 0.1, lines: [[311, 1]], status: 3, paidBy: null },
  { days: 0.2, lines: [[141, 1]], status: 0 },
  { days: 0.6, lines: [[251, 1]], status: 0, paidBy: 'coins' },
  {
    days: 2,
    lines: [
      [151, 1],
      [301, 2],
    ],
    status: 1,
    off: 2000,
  },
  { days: 5, lines: [[31, 1]], status: 4, paidBy: 'coins' },
  { days: 7, lines: [[121, 2]], status: 2, applied: { status: 2, type: 1, reason: 2 } },
  { days: 9, lines: [[252, 3]], status: 1 },
  { days: 12, lines: [[311, 1]], status: 2, applied: { status: 5, type: 2, reason: 1 } },
  { days: 18, lines: [[32, 1]], status: 2, paidBy: 'coins' },
  { days: 26, lines: [[191, 1]], status: 5, applied: { status: 4, type: 3, reason: 1 } },
  ...[201, 142, 152, 122, 33, 153, 312, 301, 141, 31, 151, 121, 32, 191].map((style, index) => ({
    days: 40 + index * 23,
    lines: [[style, 1 + (index % 3)]] as const,
    status: 2 as const,
    paidBy: index % 4 === 1 ? ('coins' as const) : ('alipay' as const),
  })),
];

const express = {
  receiver: '远航',
  phone: '13800000031',
  address: '浙江省杭州市上城区清河坊听松巷 12 号 3 楼',
};

export const firstOrders = (now: number) =>
  rows.map(({ days, lines, paidBy = 'wechat', off = 0, status, applied }, index) => {
    const id = 4107 - index * 7;
    const bought = lines.map(([style, quantity], at) => {
      const good = goodById.get(style)!;
      return { id: id * 10 + at, good, quantity, price: good.vipPrice };
    });
    const sum = bought.reduce((total, { price, quantity }) => total + price * quantity, 0);
    const bill: Bill = {
      id,
      created: dateTime(now - days * DAY),
      lines: bought,
      total: sum - off,
      discount: off,
      coupon: null,
      express,
      paidBy,
    };
    return { bill, status, received: now - (days / 2) * DAY, applied };
  });
