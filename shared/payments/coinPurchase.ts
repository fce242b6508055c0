import { act } from '@/core/acting/act';
import type { Fields } from '@/core/loading/read';
import { mergeProfile, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import type { Express } from '@/shared/addresses/records';
import { payOnce } from './payOnce';

export interface CoinPurchase {
  purchasable_item_id: number;
  product_id: number;
  /** Destination, for goods that are sent. */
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

const without = (outcome: 'bought' | 'owned' | 'unknown') => ({
  outcome,
  code: 0,
  reply: {} as Fields,
});

/**
 * Buys one thing with the listener's coins, at once. When the answer was lost, the balance tells
 * whether it was bought.
 */
export async function buyWithCoins({ express, ...item }: CoinPurchase) {
  const userId = getState().my_profile.id;
  const bought = await payOnce({
    name: `item ${item.purchasable_item_id}`,
    pay: () =>
      act(
        {
          path: ['purchase', 'submit'],
          body: { details: [{ ...item, quantity: 1 }], express },
          bodyKind: 'plain',
          success: 'code',
          userId,
        },
        outcomes,
      ),
    doubtOf: ({ outcome }) => (outcome === 'unknown' ? 'lost' : undefined),
    wasMade: (before, now) => now.coin_balance < before.coin_balance,
  });
  if (bought === 'made') return without('bought');
  if (bought === 'madeBefore') return without('owned');
  if (bought === 'unknown') return without(bought);
  if (bought.outcome === 'bought') {
    keepBalance(userId, bought.reply.coin_balance);
    void refreshProfile();
  }
  return bought;
}

/** Shows the balance after a payment everywhere, unless another user has signed in meanwhile. */
export function keepBalance(userId: number, balance: unknown) {
  if (typeof balance === 'number' && Number.isFinite(balance))
    mergeProfile(userId, { coin_balance: balance });
}
