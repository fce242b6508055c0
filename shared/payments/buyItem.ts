import { refreshProfileSurely } from '@/core/session';
import type { Express } from '@/shared/addresses/records';
import { payWithCoins } from './road/payWithCoins';

const refusals = {
  notLogin: 62104,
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

export interface Purchase {
  purchasable_item_id: number;
  product_id: number;
  /** Destination, for goods that are sent. */
  express?: Express;
  /** Shown while the server is at work. */
  loading: string;
  isWanted: () => boolean;
}

/** Buys one thing with the listener's coins, at once. */
export async function buyItem({ express, loading, isWanted, ...item }: Purchase) {
  const end = await payWithCoins({
    productId: item.product_id,
    order: {
      path: ['purchase', 'submit'],
      body: { details: [{ ...item, quantity: 1 }], express },
    },
    refusals,
    loading,
    isWanted,
  });
  if (end.outcome === 'paid') void refreshProfileSurely();
  return end;
}
