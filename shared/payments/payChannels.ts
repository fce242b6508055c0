import { act, type Act, type Acted } from '@/core/acting/act';
import { alipay } from '@/core/device/alipay';
import { wechat, type WechatPayment } from '@/core/device/wechat';
import { isRecord } from '@/core/isRecord';
import { getState } from '@/core/state';
import type { Doubt } from './payOnce';

/*
 * Everything that is paid by WeChat or Alipay goes one road: the server opens a trade, the outside
 * app pays it, and the server is asked once whether the money has come. Only its answer counts,
 * never what the outside app says.
 */

export type Channel = 'wechat' | 'alipay';

type Codes<Name> = Partial<Record<number, Name>>;

/** Where a kind of payment is made, and what the server's codes mean there. */
export interface Till<Refusal extends string = string> {
  trade: (channel: Channel) => Act['path'];
  query: (channel: Channel) => Act['path'];
  /** Codes that say why no trade was opened. */
  refusals: Codes<Refusal>;
  /** Codes that say what became of a trade; one of them is `paid`. */
  answers: Codes<Refusal | 'paid' | 'notYet'>;
  bodyKind?: Act['bodyKind'];
  /** Tells whether a reply holds an open trade. */
  isOpened?: Act['success'];
}

export interface Paid<Refusal extends string = never> {
  /**
   * `notInstalled`: WeChat is missing, and nothing was asked for.
   * `refused`: no trade was opened, by a code without a name here.
   * `notOpened`: there was no trade to pay, or no way to hand it over.
   * `cancelled`, `busy`, `notPaid`: what the outside app says.
   * `notYet`: the outside app says that it was paid, the server has no money yet.
   * `unclear`, `unanswered`: the same, and the server answered with a code without a name, or not at
   * all.
   */
  outcome:
    | Refusal
    | 'paid'
    | 'notInstalled'
    | 'refused'
    | 'notOpened'
    | 'cancelled'
    | 'busy'
    | 'notPaid'
    | 'notYet'
    | 'unclear'
    | 'unanswered';
  /** Code of the server, or of the outside app when the outcome is `notPaid`. */
  code: number | string;
  reply: Acted<never>['reply'];
  /** True when the device was offline, so that the server was never asked. */
  wasOffline?: boolean;
  /**
   * Set when the money may have been paid, so that the purchase must be looked up before it is paid
   * again.
   */
  doubt?: Doubt;
}

/** Bills of goods and of memberships are paid alike, each at its own address. */
export const billTill = (resource: 'purchase' | 'subscribe') =>
  ({
    trade: (channel) => [resource, `app_${channel}_pay_trade`],
    query: (channel) => [resource, `app_${channel}_pay_query`],
    refusals: {
      62104: 'signedOut',
      84201: 'missingParams',
      84202: 'noBill',
      84203: 'alreadyPaid',
      84204: 'outOfStock',
    },
    answers: {
      200: 'paid',
      62104: 'signedOut',
      62500: 'missingParams',
      62501: 'noBill',
      62503: 'notYet',
    },
  }) as const satisfies Till;

type Trade = { number: string; pay: () => Promise<Handed> };
type Handed = 'done' | 'cancelled' | 'busy' | { code: number | string };

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

const wechatFields = [
  'partnerId',
  'prepayId',
  'nonceStr',
  'timeStamp',
  'package',
  'sign',
] as const satisfies (keyof WechatPayment)[];

/** The payment as the server has signed it; undefined when a part of it is missing. */
function tradeIn(data: unknown, channel: Channel): Trade | undefined {
  if (!isRecord(data) || data.out_trade_no === undefined) return undefined;
  const number = String(data.out_trade_no);
  if (channel === 'alipay') {
    const { pay_info } = data;
    return isText(pay_info) ? { number, pay: () => payByAlipay(pay_info) } : undefined;
  }
  if (wechatFields.some((name) => data[name] === undefined)) return undefined;
  const payment = Object.fromEntries(wechatFields.map((name) => [name, data[name]]));
  return { number, pay: () => payByWechat(payment as unknown as WechatPayment) };
}

/** Logs name the result alone: the rest of it holds the signed order. */
async function payByWechat(payment: WechatPayment): Promise<Handed> {
  const { errCode } = await wechat.pay(payment);
  console.info('wechat payment:', errCode);
  return errCode === 0 ? 'done' : { code: errCode };
}

async function payByAlipay(order: string): Promise<Handed> {
  const { resultStatus } = await alipay.pay(order);
  console.info('alipay payment:', resultStatus);
  const known: Record<string, Handed> = { 9000: 'done', 6001: 'cancelled', 4000: 'busy' };
  return known[resultStatus] ?? { code: resultStatus };
}

/** Results by which Alipay says that it doesn't know yet itself. */
const undecided: (number | string)[] = ['8000', '6004'];

interface Payment<Refusal extends string> {
  channel: Channel;
  till: Till<Refusal>;
  /** The request's body, which names what is paid. */
  body: object;
  /** Another reason against the payment, checked before the server is asked for anything. */
  objection?: () => Refusal | undefined;
  /** Called when the outside app is done and the server is asked for the result. */
  onChecking?: () => void;
}

/**
 * Pays once by WeChat or Alipay. Let it run within `useAct`, so that no second press starts another
 * payment beside it.
 */
export async function payByChannel<Refusal extends string>({
  channel,
  till,
  body,
  objection,
  onChecking,
}: Payment<Refusal>): Promise<Paid<Refusal>> {
  const userId = getState().my_profile.id;
  const ended = (outcome: Paid<Refusal>['outcome'], code: Paid['code'] = 0): Paid<Refusal> => ({
    outcome,
    code,
    reply: {},
  });

  let handed: Handed;
  let trade: Trade | undefined;
  try {
    if (channel === 'wechat' && !(await wechat.isInstalled())) return ended('notInstalled');
    const refusal = objection?.();
    if (refusal) return ended(refusal);
    const opened = await act<Refusal | 'opened'>(
      {
        path: till.trade(channel),
        body,
        bodyKind: till.bodyKind,
        success: till.isOpened ?? 'code',
        tag: 'trade',
      },
      { ...till.refusals, success: 'opened' },
    );
    const { outcome, code, reply } = opened;
    if (outcome === 'neverSent' || outcome === 'unknown') return ended('notOpened');
    if (outcome !== 'opened') return { outcome, code, reply };
    trade = tradeIn(reply.data, channel);
    if (!trade) return ended('notOpened');
    handed = await trade.pay();
  } catch (error) {
    console.warn(`${channel} payment:`, (error as Error).name);
    // Once the outside app has the trade, it may have been paid before the failure.
    return { ...ended('notOpened'), doubt: trade && 'pending' };
  }
  if (typeof handed === 'object') {
    const { code } = handed;
    return { ...ended('notPaid', code), doubt: undecided.includes(code) ? 'pending' : undefined };
  }
  if (handed !== 'done') return ended(handed);

  onChecking?.();
  const { outcome, code, reply } = await act<Refusal | 'paid' | 'notYet'>(
    {
      method: 'GET',
      path: till.query(channel),
      query: { out_trade_no: trade.number },
      success: () => false,
      userId,
      tag: 'payment',
    },
    till.answers,
  );
  if (outcome === 'refused') return { outcome: 'unclear', code, reply, doubt: 'lost' };
  if (outcome === 'neverSent' || outcome === 'unknown')
    return { ...ended('unanswered'), wasOffline: outcome === 'neverSent', doubt: 'lost' };
  return { outcome, code, reply, doubt: outcome === 'paid' ? undefined : 'pending' };
}
