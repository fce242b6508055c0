import { textsNow, type Texts } from '@/core/state/language';
import type { Ended } from './witness';

/** Texts for an earlier payment that is still open. */
export const roadTexts = {
  title: ['提示', '提示', 'Alert'],
  checking: ['查询支付结果', '查詢支付結果', 'Checking payment status'],
  askAgain: [
    '您之前的一笔付款可能还在途中，现在再付可能会重复扣款。是否仍要再付一次？',
    '您之前的一筆付款可能還在途中，現在再付可能會重複扣款。是否仍要再付一次？',
    'An earlier payment may still be on its way, and you might pay twice. Pay again all the same?',
  ],
  wait: ['先等等', '先等等', 'Wait'],
  payAgain: ['再付一次', '再付一次', 'Pay again'],
} satisfies Texts;

/** Texts for the ends that payments of all kinds have in common. */
export const endTexts = {
  paidBefore: [
    '您之前的付款已经成功，这次没有再扣款',
    '您之前的付款已經成功，這次沒有再扣款',
    'Your earlier payment went through. Nothing was charged this time.',
  ],
  onItsWay: [
    '款项还在途中，到账后即会生效，请勿重复支付',
    '款項還在途中，到賬後即會生效，請勿重複支付',
    'Your payment is on its way and counts as soon as it arrives. Please don’t pay again.',
  ],
  notStarted: [
    '付款未能发起，没有扣款，请稍后重试',
    '付款未能發起，沒有扣款，請稍後重試',
    'The payment could not be started and nothing was charged. Please try again later.',
  ],
  left: [
    '您已离开，付款没有进行，没有扣款',
    '您已離開，付款沒有進行，沒有扣款',
    'You left before the payment, so nothing was charged.',
  ],
  missingParams: [
    '缺少参数，请重新尝试',
    '缺少參數，請重新嘗試',
    'Missing parameters, please try again.',
  ],
  noBill: [
    '订单不存在，请重新尝试支付',
    '訂單不存在，請重新嘗試支付',
    'The order does not exist, please try to pay again.',
  ],
  noTrade: [
    '交易订单有误，请联系客服人员',
    '交易訂單有誤，請聯繫客服人員',
    'Transaction order is incorrect. Please contact customer service for assistance.',
  ],
  notInstalled: ['尚未安装微信', '尚未安裝微信', 'WeChat is not installed.'],
  notPaid: [
    '支付不成功，请稍后再试',
    '支付不成功，請稍後再試',
    'Payment was unsuccessful, please try again later.',
  ],
  busy: [
    '支付宝系统繁忙，请重试',
    '支付寶系統繁忙，請重試',
    'Alipay is busy now, please try again.',
  ],
  unknownError: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error occurred, please try again later.',
  ],
} satisfies Texts;

const failureTexts = {
  neverSent: ['没有网络连接', '沒有網絡連接', 'There is no connection.'],
  unknown: ['服务器没有回应', '伺服器沒有回應', 'The server did not answer.'],
  /** Of a payment that may have been made. */
  unheard: [
    '付款结果还不清楚，再次支付前会先查询，不会重复扣款',
    '付款結果還不清楚，再次支付前會先查詢，不會重複扣款',
    'We don’t know yet whether you have paid. That is checked before you pay again, so nothing is charged twice.',
  ],
} satisfies Texts;

/** Says why there was no answer. This follows the words for a failure, which then has no code. */
export const failureText = (outcome: keyof typeof failureTexts) => textsNow(failureTexts)[outcome];

/** Ends that the buyer has brought about and knows of. */
type Silent = 'cancelled' | 'declined';
/** Ends whose words hold a code or a reason. */
type Composed = 'notPaid' | 'refused' | 'unclear' | 'unanswered' | 'offline';

/** What is said of the end of a payment; `t` has a text under the name of each plain one. */
export function wordsFor<Outcome extends string>(
  { outcome, code }: Ended<Outcome>,
  t: Record<Exclude<Outcome, Silent | Composed> | 'notPaid' | 'unknownError', string>,
): string | undefined {
  const end: string = outcome;
  switch (end) {
    case 'cancelled':
    case 'declined':
      return undefined;
    case 'notPaid':
      return `${t.notPaid} [${code}]`;
    case 'refused':
    case 'unclear':
      return `[${code}] ${t.unknownError}`;
    case 'unanswered':
      return `${t.unknownError}\n${failureText('unheard')}`;
    case 'offline':
      return `${t.unknownError}\n${failureText('neverSent')}`;
    default:
      return t[end as keyof typeof t];
  }
}
