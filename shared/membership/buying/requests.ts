import { act, type Acted } from '@/core/acting/act';
import { billTill, payByChannel, type Channel, type Paid } from '@/shared/payments/payChannels';
import type { VipPlanRecord } from '../plans/records';

/** Memberships aren't delivered, but the server expects a destination. */
const express = { address_id: -1, receiver: '', phone: '', address: '', giveUp: true };

const orderOf = ({ product_id, purchasable_item }: VipPlanRecord) => ({
  purchasable_item_id: purchasable_item.purchasable_item_id,
  product_id,
  express,
});

const refusals = {
  62104: 'signedOut',
  84002: 'noSuchItem',
  84005: 'noSuchItem',
  84003: 'notForSale',
  84007: 'notForSale',
  84009: 'noAddress',
  84012: 'renewsAlready',
  84013: 'noDowngrade',
  84101: 'notAPlan',
} as const;

export type Refusal = (typeof refusals)[keyof typeof refusals];

/** Pays a plan with coins, at once. */
export const requestZivraCoinSubscribe = (
  plan: VipPlanRecord,
): Promise<Acted<Refusal | 'tooFewCoins' | 'paid'>> =>
  act(
    { path: ['subscribe', 'submit'], body: orderOf(plan), bodyKind: 'plain', success: 'code' },
    { ...refusals, 84010: 'tooFewCoins', success: 'paid' },
  );

/** Has the server write the bill that WeChat or Alipay is to pay. */
export const createBill = (plan: VipPlanRecord): Promise<Acted<Refusal | 'limited' | 'written'>> =>
  act(
    { path: ['subscribe', 'prepay'], body: orderOf(plan), success: 'code' },
    { ...refusals, 62105: 'limited', success: 'written' },
  );

const till = billTill('subscribe');

export const payBill = (
  channel: Channel,
  purchase_record_id: unknown,
  onChecking: () => void,
): Promise<Paid<(typeof till.refusals)[keyof typeof till.refusals]>> =>
  payByChannel({ channel, till, body: { purchase_record_id }, onChecking });
