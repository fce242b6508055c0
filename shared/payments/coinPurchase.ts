import { act } from '@/core/acting/act';
import { mergeProfile, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import type { Express } from '@/shared/addresses/records';

export interface CoinPurchase {
  purchasable_item_id: number;
  product_id: number;
  /** Where it goes, if it is something to send. */
  express?: Express;
}

const outcomes = {
  success: 'bought',
  62104: 'signedOut',
  62105: 'limited',
  84002: 'noSuchItem',
  84005: 'noSuchItem',
  84003: 'notForSale',
  84007: 'notForSale',
  84008: 'noQuantity',
  84009: 'noAddress',
  84010: 'tooFewCoins',
  84011: 'owned',
} as const;

/**
 * Buys one thing with the listener's coins, at once. The profile follows by itself, also when the
 * answer was lost: its balance then tells whether the purchase was made.
 */
export async function buyWithCoins({ express, ...item }: CoinPurchase) {
  const userId = getState().my_profile.id;
  const bought = await act(
    {
      path: ['purchase', 'submit'],
      body: { details: [{ ...item, quantity: 1 }], express },
      bodyKind: 'plain',
      success: 'code',
      userId,
    },
    outcomes,
  );
  const { outcome, reply } = bought;
  if (outcome === 'bought') keepBalance(userId, reply.coin_balance);
  if (outcome === 'bought' || outcome === 'unknown') void refreshProfile();
  return bought;
}

/** Shows the balance that a payment left, in every place, unless another user is there by now. */
export function keepBalance(userId: number, balance: unknown) {
  if (typeof balance === 'number' && Number.isFinite(balance))
    mergeProfile(userId, { coin_balance: balance });
}
