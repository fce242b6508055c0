import { named } from '../content/records';
import { forUser, route } from '../http/router';
import { openTrade, queryTrade, receiveMoney, type Channel } from '../money/payments';
import { bills, chargeCoins, missingFrom, settleBill, type Bill } from '../money/purchases';
import type { State, User } from '../state';

/** The bill to pay, or why it can't be paid. */
function billToPay(state: State, user: User, id: unknown): Bill | { code: number } {
  if (!id) return { code: 84201 };
  const bill = bills(user).find((one) => one.id === Number(id));
  if (!bill) return { code: 84202 };
  if (bill.paidBy) return { code: 84203 };
  const missing = missingFrom(state, bill);
  const data = missing.map(({ name }) => named('purchasable_item_name', name));
  return missing.length > 0 ? ({ code: 84204, data } as { code: number }) : bill;
}

const payByCoins = forUser({ code: 62104 }, ({ state, user, body }) => {
  const bill = billToPay(state, user, body.purchase_record_id);
  if ('code' in bill) return bill;
  if (!chargeCoins(user, bill.total)) return { code: 84010 };
  settleBill(state, user, bill, 'coins');
  return { code: 200, coin_balance: user.coin_balance };
});

const trade = (channel: Channel) =>
  forUser({ code: 62104 }, ({ state, user, body }) => {
    const bill = billToPay(state, user, body.purchase_record_id);
    if ('code' in bill) return bill;
    return openTrade(state, user, {
      channel,
      amount: bill.total,
      subject: bill,
      onPaid: () => settleBill(state, user, bill, channel),
      receipt: () => ({ code: 200, purchase_record_id: bill.id }),
    });
  });

/** Bills of goods and of memberships are paid alike. */
const billRoutes = (['purchase', 'subscribe'] as const).flatMap((resource) =>
  (['wechat', 'alipay'] as const).flatMap((channel) => [
    route('POST', `${resource}/app_${channel}_pay_trade`, trade(channel)),
    route('GET', `${resource}/app_${channel}_pay_query`, queryTrade(channel)),
  ]),
);

export const paymentRoutes = [
  route('POST', 'purchase/coin_pay', payByCoins),
  ...billRoutes,
  // What the outside app does when the listener has paid: the payment service gets the money.
  route('POST', '/__dev/payments', ({ state, body }) => ({
    received: receiveMoney(state, body.order),
  })),
];
