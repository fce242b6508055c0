import { act } from '@/core/acting/act';
import { whileLoading } from '@/core/acting/whileLoading';
import { getState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { payByChannel } from '@/shared/payments/road/payByChannel';
import { ended, payOnce, type Paying } from '@/shared/payments/road/payOnce';
import { payWithCoins, thingOf } from '@/shared/payments/road/payWithCoins';
import type { Channel } from '@/shared/payments/road/tills';
import type { VipPlanRecord } from '../plans/records';
import { isRenewal } from '../plans/rules';
import { buyingTexts } from './texts';

/** Memberships aren't delivered, but the server expects a destination. */
const express = { address_id: -1, receiver: '', phone: '', address: '', giveUp: true };

const orderOf = ({ product_id, purchasable_item }: VipPlanRecord) => ({
  purchasable_item_id: purchasable_item.purchasable_item_id,
  product_id,
  express,
});

const refusals = {
  notLogin: 62104,
  84002: 'noSuchItem',
  84005: 'noSuchItem',
  84003: 'notForSale',
  84007: 'notForSale',
  84009: 'noAddress',
  84012: 'renewsAlready',
  84013: 'noDowngrade',
  84101: 'notAPlan',
} as const;

interface PlanPayment {
  plan: VipPlanRecord;
  /** Whether the page that sells the plan is still open. */
  isWanted: () => boolean;
}

/** Pays a plan with coins, at once. */
export function payByCoins({ plan, isWanted }: PlanPayment) {
  const { paying, renewing } = textsNow(buyingTexts);
  return payWithCoins({
    productId: plan.product_id,
    order: { path: ['subscribe', 'submit'], body: orderOf(plan) },
    refusals: { ...refusals, 84010: 'tooFewCoins' },
    loading: isRenewal(getState().my_profile) ? renewing : paying,
    isWanted,
  });
}

/**
 * Bills already written for plans that renew themselves. These can't be paid by WeChat or Alipay
 * yet, so a second bill would be of no use.
 */
const billed = new Set<string>();

/** Has the server write a bill, and WeChat or Alipay pay it. */
export function payByBill({ plan, isWanted }: PlanPayment, channel: Channel) {
  const { purchasable_item_id: itemId, is_auto_subscription: renewsItself } = plan.purchasable_item;
  const t = textsNow(buyingTexts);

  async function pay(paying: Paying, setText: (text: string) => void) {
    const bill = `${paying.userId} ${itemId}`;
    if (renewsItself && billed.has(bill)) return ended('notSupported');
    const { outcome, code, reply } = await act(
      {
        path: ['subscribe', 'prepay'],
        body: orderOf(plan),
        success: 'code',
        userId: paying.userId,
      },
      { ...refusals, 62105: 'limited', success: 'written' },
    );
    if (outcome === 'neverSent') return ended('offline');
    if (outcome === 'unknown') return ended('notStarted');
    if (outcome !== 'written') return { outcome, code, reply };
    if (renewsItself) {
      billed.add(bill);
      return ended('notSupported');
    }
    setText(t.paying);
    return payByChannel({
      channel,
      till: 'subscribe',
      body: { purchase_record_id: reply.purchase_record_id },
      paying,
      onChecking: () => setText(t.checking),
    });
  }

  return payOnce({
    thing: thingOf(plan.product_id),
    isWanted,
    pay: (paying) => whileLoading(t.creatingBill, (setText) => pay(paying, setText)),
  });
}
