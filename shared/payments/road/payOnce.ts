import { whileLoading } from '@/core/acting/whileLoading';
import { now } from '@/core/device/clock';
import { showAlert } from '@/core/kit/overlay';
import { refreshProfileSurely } from '@/core/session';
import { getState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { isPriceOld } from '../money';
import { roadTexts } from './texts';
import { forget, openWitnesses, remember } from './openPayments';
import {
  ask,
  canBeOf,
  latestPurchases,
  unlessSignedOut,
  type Answer,
  type Ended,
  type Witness,
} from './witness';

export interface Paying {
  userId: number;
  /** Whether the buyer is still there: the same user, on the page that sells. */
  isWanted: () => boolean;
  /** Notes where the payment can be looked up. Nothing may be paid before that is done. */
  remember: (witness: Witness) => Promise<void>;
  /** Asks the server what became of the payment. */
  ask: (witness: Witness) => Promise<Ended<Answer>>;
}

interface Payment<Outcome extends string> {
  /**
   * Name of what is paid. While an earlier payment of the same thing is open, no other is made unless
   * the buyer insists.
   */
  thing: string;
  /** Tells of an earlier payment that repeating it is safe, as the server can't take it twice. */
  isRepeatable?: (earlier: Witness) => boolean;
  /** Whether the page that sells is still open. */
  isWanted: () => boolean;
  pay: (paying: Paying) => Promise<Ended<Outcome>>;
}

/**
 * `paidBefore`: an earlier payment had gone through after all, so nothing was paid now.
 * `declined`: an earlier payment is open, and the buyer rather waits for it.
 * `notStarted`: nothing was paid, as the device or the server failed before that.
 * `left`: nothing was paid, as the buyer had gone before that.
 */
export type RoadOutcome = Answer | 'paidBefore' | 'declined' | 'left';

export const ended = <Outcome extends string>(
  outcome: Outcome,
  code: Ended<Outcome>['code'] = 0,
): Ended<Outcome> => ({ outcome, code, reply: {} });

/**
 * Forgets the earlier payment that was found. A purchase proves one payment alone, so others with
 * coins have to be found by a newer one.
 */
async function forgetFound(
  userId: number,
  thing: string,
  witnesses: readonly Witness[],
  { witness, purchaseId }: { witness: Witness; purchaseId: number },
) {
  const others = witnesses.filter(
    (one) => one !== witness && one.is === witness.is && canBeOf(one, purchaseId),
  );
  for (const one of others)
    if (one.is === 'purchase') await remember(userId, thing, { ...one, newest: purchaseId });
  await forget(userId, thing, [witness, ...others]);
}

/**
 * Asks the server what became of earlier payments of the same thing. Without a result none of them
 * stands in the way of another one.
 */
async function lookUp(
  userId: number,
  thing: string,
  witnesses: readonly Witness[],
  isRepeatable: (earlier: Witness) => boolean,
): Promise<Ended<Answer> | undefined> {
  let open: Ended<Answer> | undefined;
  // All notes about coins need the same list, which takes half a minute to fail on a dead line.
  let purchases: ReturnType<typeof latestPurchases> | undefined;
  const purchasesOnce = () => (purchases ??= latestPurchases(userId));
  for (const witness of witnesses) {
    const answer = await ask(witness, userId, purchasesOnce);
    if (answer.outcome === 'paid') {
      const purchaseId = Number(answer.reply.purchase_record_id);
      await forgetFound(userId, thing, witnesses, { witness, purchaseId });
      await refreshProfileSurely();
      return answer;
    }
    // Nothing more can be learned until the buyer has signed in.
    if (answer.outcome === 'notLogin') return answer;
    // A purchase that isn't there may only be late, so notes about coins stay until one is found.
    if (witness.is === 'trade' && !answer.isOpen) await forget(userId, thing, [witness]);
    // While one payment can't be looked up, nobody is asked whether to pay again.
    const isUnheard = open?.outcome === 'unanswered' || open?.outcome === 'offline';
    if (answer.isOpen && !isRepeatable(witness) && !isUnheard) open = answer;
  }
  return open;
}

/** Settles earlier payments of the same thing; without a result another one may be made. */
async function settle(
  userId: number,
  thing: string,
  isRepeatable: (earlier: Witness) => boolean,
): Promise<Ended<RoadOutcome> | undefined> {
  const witnesses = await openWitnesses(userId, thing);
  if (witnesses.length === 0) return undefined;
  const t = textsNow(roadTexts);
  const open = await whileLoading(t.checking, () => lookUp(userId, thing, witnesses, isRepeatable));
  if (!open) return undefined;
  if (open.outcome === 'paid') return { ...open, outcome: 'paidBefore' };
  // A server that can't tell must not keep the buyer from ever paying again.
  if (open.outcome !== 'onItsWay' && open.outcome !== 'unclear') return open;
  const buttons = [t.wait, t.payAgain];
  const asked = now();
  const answer = await showAlert({ title: t.title, message: t.askAgain, buttons });
  if (answer !== 1) return ended('declined');
  // Meanwhile the earlier payment may have gone through, or the price may have changed.
  return isPriceOld(asked) ? ended(unlessSignedOut('left')) : undefined;
}

/**
 * The one road on which everything is paid. What is paid and where that can be looked up stand on
 * the device before the payment; if its answer is lost, the server is asked, at once and before the
 * same is paid again. So a payment is never taken for made or failed by its traces, nor made twice.
 */
export async function payOnce<Outcome extends string>({
  thing,
  isRepeatable = () => false,
  isWanted,
  pay,
}: Payment<Outcome>): Promise<Ended<Outcome | RoadOutcome>> {
  const userId = getState().my_profile.id;
  const isStillWanted = () => getState().my_profile.id === userId && isWanted();
  const noted: Witness[] = [];
  try {
    const earlier = await settle(userId, thing, isRepeatable);
    if (earlier) return earlier;
    if (!isStillWanted()) return ended(unlessSignedOut('left'));
    const result = await pay({
      userId,
      isWanted: isStillWanted,
      async remember(witness) {
        await remember(userId, thing, witness);
        noted.push(witness);
      },
      ask: (witness) => ask(witness, userId),
    });
    if (result.outcome === 'paid') await forget(userId, thing);
    else if (!result.isOpen) await forget(userId, thing, noted);
    return result;
  } catch (error) {
    console.warn('payment:', (error as Error).name);
    return noted.length > 0 ? { ...ended('unanswered'), isOpen: true } : ended('notStarted');
  }
}
