import { useRef } from 'react';
import { useAct, whileLoading } from '@/core/acting';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import { askToRecharge, askToSignIn } from '@/shared/payments/prompts';
import type { Method } from '@/shared/payments/usePay';
import type { VipPlanRecord } from '../plans/records';
import { isRenewal } from '../plans/rules';
import { payPlan, say, words, type End } from './pay';

export const showLoginAlert = () => askToSignIn(words());

/** The listener with their memberships, as a mark that changes when one is bought. */
function standing() {
  const { id, vip_expired_time, music_vip_expired_time } = getState().my_profile;
  return { id, ends: `${vip_expired_time} ${music_vip_expired_time}` };
}

/** Pays a membership once, says what came of it, and lets the whole app know of the new rights. */
export function usePayForVip() {
  const { run, isBusy } = useAct();
  /** How things stood before a payment of which nobody knows whether it was made. */
  const doubt = useRef<ReturnType<typeof standing>>(undefined);

  /** Finds out by the memberships; nothing while the server can't be asked. */
  async function lookUp(): Promise<'paid' | 'notPaid' | undefined> {
    const isKnown = await refreshProfile();
    if (doubt.current?.ends !== standing().ends) {
      doubt.current = undefined;
      return 'paid';
    }
    return isKnown ? 'notPaid' : undefined;
  }

  async function pay(
    plan: VipPlanRecord,
    method: Method,
    say: (text: string) => void,
  ): Promise<End> {
    const start = standing();
    // What may have been paid isn't paid a second time.
    if (doubt.current?.id === start.id) {
      const found = await lookUp();
      if (found === 'paid') return { outcome: found };
      if (!found) return { outcome: 'notPaid', message: words().networkError };
    }
    doubt.current = start;
    const end = await payPlan({ plan, method, say });
    if (end.outcome === 'unsure') return (await lookUp()) === 'paid' ? { outcome: 'paid' } : end;
    doubt.current = undefined;
    if (end.outcome === 'paid') {
      say(words().checking);
      await refreshProfile();
    }
    return end;
  }

  async function payForVip(plan: VipPlanRecord | undefined, method: Method, close: () => void) {
    if (!isSignedIn()) return showLoginAlert();
    if (!plan) return say(words().notSelected);
    close();
    const isRenewing = isRenewal(getState().my_profile);
    const { paying, renewing } = words();
    const end = await run<End>(() =>
      whileLoading(isRenewing && method === 'coins' ? renewing : paying, (say) =>
        pay(plan, method, say),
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
