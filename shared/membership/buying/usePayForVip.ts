import { whileLoading } from '@/core/acting';
import { isSignedIn, refreshProfileSurely } from '@/core/session';
import { getState } from '@/core/state';
import type { Method } from '@/shared/payments/payBill';
import { askToRecharge } from '@/shared/payments/prompts';
import { wordsFor } from '@/shared/payments/road/texts';
import { usePaying } from '@/shared/payments/road/usePaying';
import type { VipPlanRecord } from '../plans/records';
import { isRenewal } from '../plans/rules';
import { payByBill, payByCoins } from './requests';
import { say, showLoginAlert, words } from './words';

type End = Awaited<ReturnType<typeof payByBill> | ReturnType<typeof payByCoins>>;

/** What is said of a payment that wasn't made; some of it is worded otherwise for memberships. */
function failureOf(end: End, method: Method) {
  const t = words();
  const { outcome, code } = end;
  const isByCoins = method === 'coins';
  if (outcome === 'unclear' || (isByCoins && outcome === 'refused'))
    return `[${code}]${t.unknownError}`;
  return isByCoins && outcome === 'offline' ? t.networkError : wordsFor(end, t);
}

/** Pays a membership once, says what came of it, and lets the whole app know of the new rights. */
export function usePayForVip() {
  const { pay, isBusy, isOpen } = usePaying();

  async function payForVip(plan: VipPlanRecord | undefined, method: Method, close: () => void) {
    if (!isSignedIn()) return showLoginAlert();
    if (!plan) return say(words().notSelected);
    close();
    const isRenewing = isRenewal(getState().my_profile);
    const startsRenewal = method === 'coins' && plan.purchasable_item.is_auto_subscription;
    const payment = { plan, isWanted: isOpen };
    await pay<End>(
      () => (method === 'coins' ? payByCoins(payment) : payByBill(payment, method)),
      async (end) => {
        if (end.outcome === 'paid') {
          await whileLoading(words().checking, () => refreshProfileSurely());
          await say(isRenewing && !startsRenewal ? words().renewed : words().paid);
        } else if (end.outcome === 'notLogin') await showLoginAlert();
        else if (end.outcome === 'tooFewCoins') await askToRecharge(words());
        else {
          const text = failureOf(end, method);
          if (text) await say(text);
        }
      },
    );
  }

  return {
    payForVip: (...payment: Parameters<typeof payForVip>) => void payForVip(...payment),
    isBusy,
  };
}
