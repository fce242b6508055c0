import { act } from '@/core/acting/act';
import { now } from '@/core/device/clock';
import { alipay, NO_ALIPAY } from '@/core/device/alipay';
import { wechat, type WechatPayment } from '@/core/device/wechat';
import { isRecord } from '@/core/isRecord';
import { answerOrReturn } from './answerOrReturn';
import { ended, type Paying, type RoadOutcome } from './payOnce';
import { tills, type Channel, type Refusals, type TillName } from './tills';
import type { Ended, Witness } from './witness';

/*
 * Everything that is paid by WeChat or Alipay goes alike: the server opens a trade, the outside app
 * pays it, and the server is asked whether the money has come. Only its answer counts, never what
 * the outside app says.
 */

/**
 * `notInstalled`: WeChat is missing, and nothing was asked for.
 * `refused`: no trade was opened, by a code without a name here.
 * `cancelled`, `busy`, `notPaid`: what the outside app says.
 */
export type ChannelOutcome = 'notInstalled' | 'refused' | 'cancelled' | 'busy' | 'notPaid';

type Trade = { number: string; pay: () => Promise<Handed> };
/** What the outside app says; undefined when that is nothing of use. */
type Handed = 'done' | 'cancelled' | 'busy' | { code: number | string } | undefined;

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
  if (errCode === 0) return 'done';
  return typeof errCode === 'number' ? { code: errCode } : undefined;
}

/** Results by which Alipay says that it doesn't know yet itself. */
const undecided = ['8000', '6004'];

async function payByAlipay(order: string): Promise<Handed> {
  const { resultStatus } = await alipay.pay(order);
  console.info('alipay payment:', resultStatus);
  const known: Record<string, Handed> = { 9000: 'done', 6001: 'cancelled', 4000: 'busy' };
  if (undecided.includes(resultStatus)) return 'done';
  return known[resultStatus] ?? (resultStatus ? { code: resultStatus } : undefined);
}

/**
 * How long to wait for an answer after the buyer's return, in ms. Alipay can also be a page within
 * this app, to which a buyer comes back from reading a code that was sent to them.
 */
const patience = { wechat: 5000, alipay: 30_000 };

interface ChannelPayment<Name extends TillName> {
  channel: Channel;
  till: Name;
  /** The request's body, which names what is paid. */
  body: object;
  /** Another reason against the payment, checked before the server is asked for anything. */
  objection?: () => Refusals[Name] | undefined;
  paying: Paying;
  /** Called when the outside app is done and the server is asked for the result. */
  onChecking?: () => void;
}

/** Pays by WeChat or Alipay, as a step of `payOnce`. */
export async function payByChannel<Name extends TillName>({
  channel,
  till,
  body,
  objection,
  paying,
  onChecking,
}: ChannelPayment<Name>): Promise<Ended<ChannelOutcome | Refusals[Name] | RoadOutcome>> {
  const { trade: at, refusals, bodyKind, isOpened } = tills[till];
  const { userId } = paying;
  if (channel === 'wechat' && !(await wechat.isInstalled())) return ended('notInstalled');
  const refusal = objection?.();
  if (refusal) return ended(refusal);
  const opened = await act<Refusals[Name] | 'opened'>(
    { path: at(channel), body, bodyKind, success: isOpened, userId, tag: 'trade' },
    { ...(refusals as object), success: 'opened' },
  );
  const { outcome, code, reply } = opened;
  if (outcome === 'neverSent') return ended('offline');
  // A trade that the app doesn't know can't be paid, so nothing is open here.
  if (outcome === 'unknown') return ended('notStarted');
  if (outcome !== 'opened') return { outcome, code, reply };
  const trade = tradeIn(reply.data, channel);
  if (!trade) return ended('notStarted');

  const witness: Witness = { is: 'trade', till, channel, number: trade.number, sent: now() };
  await paying.remember(witness);
  if (!paying.isWanted()) return ended('left');
  // If the outside app breaks off, only the server knows whether it has paid.
  const handed = await answerOrReturn(trade.pay(), patience[channel]).catch((error: Error) => {
    console.warn(`${channel} payment:`, error.name);
    return 'done' as const;
  });
  if (handed === 'cancelled' || handed === 'busy') return ended(handed);
  // Nobody can have paid there. The server isn't asked, as a lost answer would leave that in doubt.
  if (typeof handed === 'object' && handed.code === NO_ALIPAY) return ended('notPaid', NO_ALIPAY);
  onChecking?.();
  const answer = await paying.ask(witness);
  if (answer.outcome === 'paid' || handed === 'done') return answer;
  // Without an answer of the outside app nobody knows whether money will come.
  if (!handed) return answer.outcome === 'onItsWay' ? { ...answer, outcome: 'unanswered' } : answer;
  // Nobody waits for money that isn't coming; but without the server's word that isn't certain.
  return {
    ...ended('notPaid', handed.code),
    isOpen: answer.isOpen && answer.outcome !== 'onItsWay',
  };
}
