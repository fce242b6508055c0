import { act } from '@/core/acting/act';
import { now } from '@/core/device/clock';
import { isRecord } from '@/core/isRecord';
import { loadPage } from '@/core/loading/ask';
import { id, list, number, record, type Fields, type Read } from '@/core/loading/read';
import type { NextPage, Request } from '@/core/server/request';
import { isSignedIn } from '@/core/session';
import { getState } from '@/core/state';
import { checkLoginStatus } from '@/shared/startup/signInCheck';
import { isPaid } from '../money';
import { channels, tills, type Channel, type TillName, type TradeAnswer } from './tills';

/** Where the server can be asked whether one certain payment was made, and when that was sent. */
export type Witness = { sent: number } & (
  | { is: 'trade'; till: TillName; channel: Channel; number: string }
  /** A bill that coins pay. Once it is paid it stands among the purchases, under the same number. */
  | { is: 'bill'; billId: number }
  /** Something bought with coins at once: a purchase newer than the newest one before. */
  | { is: 'purchase'; productId: number; newest: number }
);

/**
 * How long a request for coins is likely to be at work after it was sent, in ms. Until then, more are
 * paid only if the buyer insists.
 */
const LATEST_MS = 2 * 60_000;

/**
 * How long a payment counts as open, in ms. Whoever pays for the same later on wants it once more.
 */
const OPEN_MS = 24 * 60 * 60_000;

/** Time since a payment, in ms, also if the clock has been set back. */
const ageOf = (sent: number) => Math.abs(now() - sent);

const isNumber = (value: unknown): value is number => Number.isSafeInteger(value);

/** Reads what was kept on the device, unless it is too old to matter. */
export function readWitness(value: unknown): Witness | undefined {
  if (!isRecord(value)) return undefined;
  const { is, till, channel, number: trade, billId, productId, newest, sent } = value;
  const isTrade =
    is === 'trade' &&
    Object.hasOwn(tills, String(till)) &&
    channels.includes(channel as Channel) &&
    typeof trade === 'string';
  const isSound =
    isTrade ||
    (is === 'bill' && isNumber(billId)) ||
    (is === 'purchase' && [productId, newest].every(isNumber));
  const isOpen = isNumber(sent) && ageOf(sent) < OPEN_MS;
  return isSound && isOpen ? (value as unknown as Witness) : undefined;
}

/** How a payment ended, in one form for all sellers. */
export interface Ended<Outcome extends string> {
  outcome: Outcome;
  /** Code of the server, or of the outside app when the outcome is `notPaid`. */
  code: number | string;
  reply: Fields;
  /** True when the payment may have been made, or may still be. It stays on the device until that is known. */
  isOpen?: boolean;
}

/**
 * `notStarted`: the server knows of no such payment.
 * `onItsWay`: the money has not come yet, but may.
 * `unclear`: the server answered with a code without a name.
 * `unanswered`, `offline`: it didn't answer, or couldn't be asked.
 */
export type Answer = TradeAnswer | 'notStarted' | 'unclear' | 'unanswered' | 'offline';

const readPurchase = record({
  purchase_record_id: id(),
  status: number(-1),
  /** 0 means that it was paid with coins, or isn't paid yet. */
  paid_way: number(0),
  details: list(record({ product_id: number(-1) })),
});
type Purchase = Read<typeof readPurchase>;

/** Whether purchases are listed from the latest on. One alone doesn't tell. */
const beginsWithLatest = (purchases: readonly Purchase[]) =>
  purchases.length > 1 &&
  purchases.every(
    ({ purchase_record_id }, at) =>
      at === 0 || purchase_record_id < purchases[at - 1]!.purchase_record_id,
  );

/**
 * Loads a list of purchases as far as the latest may stand there: to its end, unless it begins with
 * them.
 */
async function loadPurchases(
  at: Request | NextPage,
  before: readonly Purchase[] = [],
): Promise<Purchase[] | undefined> {
  const page = await loadPage(at, readPurchase);
  // Once a session has ended the server answers with no purchases at all, so that is believed only
  // after a look at the session.
  if (!page || (page.items.length === 0 && !(await checkLoginStatus()))) return undefined;
  const known = new Set(before.map((one) => one.purchase_record_id));
  const others = page.items.filter((one) => !known.has(one.purchase_record_id));
  const purchases = [...before, ...others];
  // A server that names the same page again would be asked for ever.
  const isOver = !page.next || others.length === 0 || beginsWithLatest(page.items);
  return isOver ? purchases : loadPurchases({ next: page.next }, purchases);
}

/** The latest purchases of a user, from the latest on; undefined when they can't be had. */
export async function latestPurchases(userId: number) {
  const isThere = () => getState().my_profile.id === userId;
  if (!isThere()) return undefined;
  const purchases = await loadPurchases({ path: ['purchase_record'], lastQuery: { limit: 20 } });
  if (!isThere()) return undefined;
  return purchases?.sort((one, other) => other.purchase_record_id - one.purchase_record_id);
}

/** Why something couldn't be done for a buyer. That the session has ended goes before all else. */
export const unlessSignedOut = <Reason extends string>(reason: Reason) =>
  isSignedIn() ? reason : 'notLogin';

/** Number of the newest purchase, 0 before the first; undefined when that can't be known. */
export async function newestPurchase(userId: number) {
  const purchases = await latestPurchases(userId);
  return purchases && Math.max(0, ...purchases.map((one) => one.purchase_record_id));
}

/** Whether a payment with coins can have made the purchase of this number. */
export const canBeOf = (witness: Witness, purchaseId: number) =>
  (witness.is === 'bill' && purchaseId === witness.billId) ||
  (witness.is === 'purchase' && purchaseId > witness.newest);

const isWitnessed =
  (witness: Witness) =>
  ({ purchase_record_id, paid_way, details }: Purchase) =>
    paid_way === 0 &&
    canBeOf(witness, purchase_record_id) &&
    (witness.is !== 'purchase' ||
      details.some(({ product_id }) => product_id === witness.productId));

async function askForTrade(
  { till, channel, number: out_trade_no }: Extract<Witness, { is: 'trade' }>,
  userId: number,
): Promise<Ended<Answer>> {
  const { outcome, code, reply } = await act<TradeAnswer>(
    {
      method: 'GET',
      path: tills[till].query(channel),
      query: { out_trade_no },
      success: () => false,
      userId,
      tag: 'payment',
    },
    tills[till].answers,
  );
  switch (outcome) {
    case 'refused':
      return { outcome: 'unclear', code, reply, isOpen: true };
    case 'neverSent':
      return { outcome: unlessSignedOut('offline'), code, reply, isOpen: true };
    case 'unknown':
      return { outcome: 'unanswered', code, reply, isOpen: true };
    default:
      return { outcome, code, reply, isOpen: outcome === 'onItsWay' || outcome === 'notLogin' };
  }
}

/** Asks the server, as the user who paid, what became of a payment. */
export async function ask(
  witness: Witness,
  userId: number,
  purchasesOf = latestPurchases,
): Promise<Ended<Answer>> {
  if (witness.is === 'trade') return askForTrade(witness, userId);
  const purchases = await purchasesOf(userId);
  if (!purchases)
    return { outcome: unlessSignedOut('unanswered'), code: 0, reply: {}, isOpen: true };
  const witnessed = purchases.filter(isWitnessed(witness));
  // The first one since then, as later ones may come from other payments.
  const found = witnessed.findLast(isPaid);
  if (found) return { outcome: 'paid', code: 0, reply: found };
  const isOpen = witnessed.length > 0 || ageOf(witness.sent) < LATEST_MS;
  return { outcome: isOpen ? 'onItsWay' : 'notStarted', code: 0, reply: {}, isOpen };
}
