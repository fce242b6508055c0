import { refreshProfile } from '@/core/session';
import { getState, type ProfileRecord } from '@/core/state';

/**
 * Why nobody knows whether a payment was made: an answer was `lost`, or the money is `pending` and
 * may still come.
 */
export type Doubt = 'lost' | 'pending';

/** The profile before each payment in doubt, by user and by what was paid. */
const doubts = new Map<string, ProfileRecord>();

interface Payment<End> {
  /** What is paid. Other things can be paid meanwhile. */
  name: string;
  pay: () => Promise<End>;
  doubtOf: (end: End) => Doubt | undefined;
  /** Whether the profile tells that it was made. */
  wasMade: (before: ProfileRecord, now: ProfileRecord) => boolean;
}

/**
 * Pays, unless it has been paid before without anybody knowing: then it is `found`. While the server
 * can't be asked for that, nothing is paid, and it stays `unknown`.
 */
export async function payOnce<End>({
  name,
  pay,
  doubtOf,
  wasMade,
}: Payment<End>): Promise<End | 'found' | 'unknown'> {
  const userId = getState().my_profile.id;
  const key = `${userId} ${name}`;

  async function lookUp() {
    const before = doubts.get(key);
    const isAnswered = await refreshProfile();
    const now = getState().my_profile;
    if (!before || !isAnswered || now.id !== userId) return 'unknown';
    if (!wasMade(before, now)) return 'notMade';
    doubts.delete(key);
    return 'found';
  }

  if (doubts.has(key)) {
    const found = await lookUp();
    if (found !== 'notMade') return found;
    doubts.delete(key);
  }
  const before = getState().my_profile;
  const end = await pay();
  const doubt = doubtOf(end);
  if (doubt) doubts.set(key, before);
  return doubt === 'lost' && (await lookUp()) === 'found' ? 'found' : end;
}
