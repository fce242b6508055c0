import { useAct, whileLoading } from '@/core/acting';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState, type ProfileRecord } from '@/core/state';
import { payOnce } from '@/shared/payments/payOnce';
import { askToRecharge, askToSignIn } from '@/shared/payments/prompts';
import type { Method } from '@/shared/payments/usePay';
import type { VipPlanRecord } from '../plans/records';
import { isRenewal } from '../plans/rules';
import { payPlan, say, words, type End, type Payment } from './pay';

export const showLoginAlert = () => askToSignIn(words());

const endsOf = ({ vip_expired_time, music_vip_expired_time }: ProfileRecord) =>
  `${vip_expired_time} ${music_vip_expired_time}`;

async function pay(payment: Payment): Promise<End> {
  const end = await payOnce({
    name: 'membership',
    pay: () => payPlan(payment),
    doubtOf: ({ doubt }) => doubt,
    wasMade: (before, now) => endsOf(before) !== endsOf(now),
  });
  if (end === 'made') return { outcome: 'paid' };
  if (end === 'madeBefore') return { outcome: 'notPaid', message: words().alreadyPaid };
  if (end === 'unknown') return { outcome: 'notPaid', message: words().networkError };
  if (end.outcome === 'paid') {
    payment.say(words().checking);
    await refreshProfile();
  }
  return end;
}

/** Pays a membership once, says what came of it, and lets the whole app know of the new rights. */
export function usePayForVip() {
  const { run, isBusy } = useAct();

  async function payForVip(plan: VipPlanRecord | undefined, method: Method, close: () => void) {
    if (!isSignedIn()) return showLoginAlert();
    if (!plan) return say(words().notSelected);
    close();
    const isRenewing = isRenewal(getState().my_profile);
    const { paying, renewing } = words();
    const end = await run<End>(() =>
      whileLoading(isRenewing && method === 'coins' ? renewing : paying, (say) =>
        pay({ plan, method, say }),
      ),
    );
    if (!end) return;
    const { outcome, message } = end;
    const startsRenewal = method === 'coins' && plan.purchasable_item.is_auto_subscription;
    if (outcome === 'signedOut') await showLoginAlert();
    else if (outcome === 'tooFewCoins') await askToRecharge(words());
    else if (outcome === 'paid')
      await say(isRenewing && !startsRenewal ? words().renewed : words().paid);
    else if (message) await say(message);
  }

  return {
    payForVip: (...payment: Parameters<typeof payForVip>) => void payForVip(...payment),
    isBusy,
  };
}
