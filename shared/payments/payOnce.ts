import { refreshProfile } from '@/core/session';
import { getState, type ProfileRecord } from '@/core/state';

/**
 * Why nobody knows whether a payment was made: an answer was `lost`, or the money is `pending` and
 * may still come.
 */
export type Doubt = 'lost' | 'pending';

/** Tells by the profile before and after whether a payment was made. */
type WasMade = (before: ProfileRecord, now: ProfileRecord) => boolean;

interface InDoubt {
  /** The profile before the payment. */
  before: ProfileRecord;
  wasMade: WasMade;
  isMade: boolean;
}

/** Payments in doubt, by user and by what was paid. */
const doubts = new Map<string, InDoubt>();

/** Loads the profile, and decides by it which of the user's payments in doubt were made. */
async function lookUp(userId: number) {
  const isAnswered = await refreshProfile();
  const now = getState().my_profile;
  if (!isAnswered || now.id !== userId) return false;
  for (const doubt of doubts.values())
    if (doubt.before.id === userId) doubt.isMade ||= doubt.wasMade(doubt.before, now);
  return true;
}

/**
 * Ends what is in doubt before another payment changes the profile too: afterwards nobody could tell
 * which of them did.
 */
export async function settleDoubts() {
  const userId = getState().my_profile.id;
  if (!(await lookUp(userId))) return;
  for (const [key, { before, isMade }] of doubts)
    if (before.id === userId && !isMade) doubts.delete(key);
}

interface Payment<End> {
  /** Name of what is paid. */
  name: string;
  pay: () => Promise<End>;
  doubtOf: (end: End) => Doubt | undefined;
  wasMade: WasMade;
}

/**
 * Pays. A payment whose answer was lost is looked up at once, and may turn out to be `made`. One that
 * stayed in doubt is looked up before the same is paid again: then nothing is paid if it was
 * `madeBefore`, nor while the server can't be asked and it stays `unknown`.
 */
export async function payOnce<End>({
  name,
  pay,
  doubtOf,
  wasMade,
}: Payment<End>): Promise<End | 'made' | 'madeBefore' | 'unknown'> {
  const userId = getState().my_profile.id;
  const key = `${userId} ${name}`;

  if (doubts.size > 0) await settleDoubts();
  const earlier = doubts.get(key);
  if (earlier && !earlier.isMade) return 'unknown';
  if (doubts.delete(key)) return 'madeBefore';

  const before = getState().my_profile;
  const end = await pay();
  const doubt = doubtOf(end);
  if (!doubt) return end;
  const payment: InDoubt = { before, wasMade, isMade: false };
  doubts.set(key, payment);
  if (doubt === 'lost') await lookUp(userId);
  if (!payment.isMade) return end;
  doubts.delete(key);
  return 'made';
}
