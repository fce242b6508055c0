import { act } from '@/core/acting/act';
import type { Fields } from '@/core/loading/read';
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

/** The balance before purchases of which nobody knows whether they were made, by user and item. */
const doubts = new Map<string, number>();

/** Whether coins have gone since; nothing while the server can't be asked. */
async function wasBought(purchase: string, userId: number) {
  if (!(await refreshProfile())) return undefined;
  const { id, coin_balance } = getState().my_profile;
  return id === userId && coin_balance < doubts.get(purchase)!;
}

/**
 * Buys one thing with the listener's coins, at once. When the answer was lost, the balance tells
 * whether it was bought, and it isn't bought again before that is known.
 */
export async function buyWithCoins({ express, ...item }: CoinPurchase) {
  const { id: userId, coin_balance } = getState().my_profile;
  const purchase = `${userId} ${item.purchasable_item_id}`;
  const without = (outcome: 'bought' | 'unknown') => ({ outcome, code: 0, reply: {} as Fields });
  if (doubts.has(purchase)) {
    const isBought = await wasBought(purchase, userId);
    if (isBought === undefined) return without('unknown');
    doubts.delete(purchase);
    if (isBought) return without('bought');
  }

  const bought = await act(
    {
      path: ['purchase', 'submit'],
      body: { details: [{ ...item, quantity: 1 }], express },
      bodyKind: 'plain',
      success: ({ code }) => code === 200,
      userId,
    },
    outcomes,
  );
  const { outcome, reply } = bought;
  if (outcome === 'bought') {
    keepBalance(userId, reply.coin_balance);
    void refreshProfile();
  }
  if (outcome === 'unknown') {
    doubts.set(purchase, coin_balance);
    if (await wasBought(purchase, userId)) {
      doubts.delete(purchase);
      return without('bought');
    }
  }
  return bought;
}

/** Shows the balance that a payment left, in every place, unless another user is there by now. */
export function keepBalance(userId: number, balance: unknown) {
  if (typeof balance === 'number' && Number.isFinite(balance))
    mergeProfile(userId, { coin_balance: balance });
}
