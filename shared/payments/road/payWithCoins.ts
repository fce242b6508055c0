import { whileLoading } from '@/core/acting/whileLoading';
import { act, type Act, type UserOutcomes } from '@/core/acting/act';
import { now } from '@/core/device/clock';
import { mergeProfile } from '@/core/session';
import { ended, payOnce, type Paying, type RoadOutcome } from './payOnce';
import { newestPurchase, unlessSignedOut, type Ended, type Witness } from './witness';

interface CoinPayment<Refusal extends string> {
  productId: number;
  /** The request that buys at once. */
  order: Pick<Act, 'path' | 'body'>;
  /** Codes that say why nothing was bought. */
  refusals: UserOutcomes<Refusal>;
  /** Shown while the server is at work. */
  loading: string;
  isWanted: () => boolean;
}

/** What the same product is called on the road, however it is paid. */
export const thingOf = (productId: number) => `product ${productId}`;

/** Buys something with the listener's coins in a single request. */
export function payWithCoins<Refusal extends string>(
  payment: CoinPayment<Refusal>,
): Promise<Ended<Refusal | 'refused' | RoadOutcome>> {
  const { productId, order, refusals, loading, isWanted } = payment;
  async function pay({
    userId,
    ...paying
  }: Paying): Promise<Ended<Refusal | 'refused' | RoadOutcome>> {
    // Noted before the payment: afterwards nobody could tell an old purchase from this one.
    const newest = await newestPurchase(userId);
    if (newest === undefined) return ended(unlessSignedOut('notStarted'));
    const witness: Witness = { is: 'purchase', productId, newest, sent: now() };
    await paying.remember(witness);
    if (!paying.isWanted()) return ended('left');
    const { outcome, code, reply } = await act<Refusal | 'paid'>(
      { ...order, bodyKind: 'plain', success: 'code', userId },
      { ...refusals, success: 'paid' },
    );
    if (outcome === 'neverSent') return ended('offline');
    if (outcome === 'unknown') {
      const found = await paying.ask(witness);
      return found.outcome === 'paid' ? found : { ...ended('unanswered'), isOpen: true };
    }
    if (outcome === 'paid') keepBalance(userId, reply.coin_balance);
    return { outcome, code, reply };
  }
  return payOnce({
    thing: thingOf(productId),
    isWanted,
    pay: (paying) => whileLoading(loading, () => pay(paying)),
  });
}

/** Shows the balance after a payment everywhere, unless another user has signed in meanwhile. */
export function keepBalance(userId: number, balance: unknown) {
  if (typeof balance === 'number' && Number.isFinite(balance))
    mergeProfile(userId, { coin_balance: balance });
}
