import { createHash, randomBytes } from 'node:crypto';
import { forUser } from '../http/router';
import { keep, type State, type User } from '../state';

export type Channel = 'wechat' | 'alipay';

/** A payment that an outside service was asked for. Only that service knows when it is paid. */
type Trade = {
  number: string;
  userId: number;
  channel: Channel;
  /** What the listener's payment app gets. The service knows its own orders by it. */
  order: string | Record<string, string>;
  /**
   * What is paid. A newer trade for the same thing closes this one, so that nothing is paid twice.
   */
  subject: object;
  state: 'open' | 'paid' | 'closed';
  /** Delivers what was paid; false when the goods can't be delivered any more. */
  onPaid(): boolean;
  /** What the server answers once it is paid. */
  receipt(): object;
};

const trades = keep((_: State) => new Map<string, Trade>());

const sign = (text: string) => createHash('sha256').update(text).digest('hex');

function orderFor(channel: Channel, number: string, amount: number): Trade['order'] {
  const nonceStr = randomBytes(16).toString('hex');
  if (channel === 'alipay') {
    const order = new URLSearchParams({
      out_trade_no: number,
      total_amount: (amount / 100).toFixed(2),
      sign: sign(number + nonceStr),
    });
    return String(order);
  }
  return {
    partnerId: '1900000109',
    prepayId: `wx${number}`,
    nonceStr,
    timeStamp: String(Math.floor(Date.now() / 1000)),
    package: 'Sign=WXPay',
    sign: sign(number + nonceStr),
  };
}

type NewTrade = Pick<Trade, 'channel' | 'subject' | 'onPaid' | 'receipt'> & { amount: number };

/** Asks a payment service for a trade, and gives what the app hands to the listener's payment app. */
export function openTrade(state: State, user: User, { amount, ...trade }: NewTrade) {
  for (const other of trades(state).values()) {
    if (other.subject === trade.subject && other.state === 'open') other.state = 'closed';
  }
  const number = `${Date.now()}${state.nextId++}`;
  const order = orderFor(trade.channel, number, amount);
  trades(state).set(number, { ...trade, number, userId: user.id, order, state: 'open' });
  const fields = typeof order === 'string' ? { pay_info: order } : order;
  return { code: 200, data: { out_trade_no: number, ...fields } };
}

/** Answers whether a trade has been paid; a user can ask only about their own. */
export const queryTrade = (channel: Channel) =>
  forUser({ code: 62104 }, ({ state, user, query }) => {
    const number = query.get('out_trade_no');
    if (!number) return { code: 62500 };
    const trade = trades(state).get(number);
    if (trade?.userId !== user.id || trade.channel !== channel) return { code: 62501 };
    return trade.state === 'paid' ? trade.receipt() : { code: 62503 };
  });

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Called when the payment service has got money. Returns false, and the money goes back, when the
 * order isn't open any more.
 */
export function receiveMoney(state: State, order: unknown): boolean {
  const trade = [...trades(state).values()].find((known) => isSame(known.order, order));
  if (trade?.state !== 'open') return false;
  trade.state = trade.onPaid() ? 'paid' : 'closed';
  return trade.state === 'paid';
}
