import { speaker } from '@/core/kit/speaker';
import { getState } from '@/core/state';
import type { Channel } from '@/shared/payments/payChannels';
import type { Doubt } from '@/shared/payments/payOnce';
import { failureText } from '@/shared/payments/payTexts';
import type { Method } from '@/shared/payments/usePay';
import type { VipPlanRecord } from '../plans/records';
import { createBill, payBill, requestZivraCoinSubscribe } from './requests';
import { buyingTexts } from './texts';

/** How a payment ended, with the text for the buyer. */
export interface End {
  outcome: 'paid' | 'signedOut' | 'tooFewCoins' | 'notPaid';
  message?: string;
  doubt?: Doubt;
}

export const { words, say } = speaker(buyingTexts);

const notPaid = (message?: string, doubt?: Doubt): End => ({ outcome: 'notPaid', message, doubt });

async function payWithCoins(plan: VipPlanRecord): Promise<End> {
  const { outcome, code } = await requestZivraCoinSubscribe(plan);
  const t = words();
  switch (outcome) {
    case 'paid':
    case 'signedOut':
    case 'tooFewCoins':
      return { outcome };
    case 'neverSent':
      return notPaid(t.networkError);
    case 'unknown':
      return notPaid(t.networkError, 'lost');
    case 'refused':
      return notPaid(`[${code}]${t.unknownError}`);
    default:
      return notPaid(t[outcome]);
  }
}

async function payByOutside(
  channel: Channel,
  billId: unknown,
  onChecking: () => void,
): Promise<End> {
  const { outcome, code, wasOffline, doubt } = await payBill(channel, billId, onChecking);
  const t = words();
  const ended = (message?: string) => notPaid(message, doubt);
  switch (outcome) {
    case 'paid':
    case 'signedOut':
      return { outcome, doubt };
    case 'cancelled':
    case 'notOpened':
    case 'notYet':
      return ended();
    case 'unclear':
      return ended(`[${code}]${t.unknownError}`);
    case 'unanswered':
      return ended(`${t.unknownError}\n${failureText(wasOffline ? 'neverSent' : 'unknown')}`);
    case 'notPaid':
      return ended(`${t.notPaid} [${code}]`);
    case 'refused':
    case 'outOfStock':
      return ended(`[${code}] ${t.unknownError}`);
    default:
      return ended(t[outcome]);
  }
}

/**
 * Bills already written for plans that renew themselves. These can't be paid by WeChat or Alipay
 * yet, so a second bill would be of no use.
 */
const billed = new Set<string>();

export interface Payment {
  plan: VipPlanRecord;
  method: Method;
  say: (text: string) => void;
}

/** Pays a plan; `say` tells meanwhile what is being done. */
export async function payPlan({ plan, method, say }: Payment): Promise<End> {
  if (method === 'coins') return payWithCoins(plan);
  const { purchasable_item_id: itemId, is_auto_subscription: renewsItself } = plan.purchasable_item;
  const bill = `${getState().my_profile.id} ${itemId}`;
  if (renewsItself && billed.has(bill)) return notPaid(words().notSupported);

  say(words().creatingBill);
  const { outcome, code, reply } = await createBill(plan);
  const t = words();
  switch (outcome) {
    case 'written':
      if (renewsItself) {
        billed.add(bill);
        return notPaid(t.notSupported);
      }
      say(t.paying);
      return payByOutside(method, reply.purchase_record_id, () => say(t.checking));
    case 'signedOut':
      return { outcome };
    case 'neverSent':
    case 'unknown':
      return notPaid(`[-1] ${t.unknownError}\n${failureText(outcome)}`);
    case 'refused':
      return notPaid(`[${code}] ${t.unknownError}`);
    default:
      return notPaid(t[outcome]);
  }
}
