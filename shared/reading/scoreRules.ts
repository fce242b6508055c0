import type { ProfileRecord } from '@/core/state';
import type { ScoreRecord } from './records';

type Reader = Pick<ProfileRecord, 'id' | 'is_vip'>;
type Locks = Pick<ScoreRecord, 'unlock_mode' | 'free'>;

const isGuest = ({ id }: Reader) => id < 0;

/** The pages that a reader may see. Of a score that has to be bought, everybody sees just one. */
export function keptPages<Page>(pages: readonly Page[], { unlock_mode }: Locks, reader: Reader) {
  const isLocked = unlock_mode === 2 || (unlock_mode === 1 && !reader.is_vip);
  return isLocked ? pages.slice(0, 1) : [...pages];
}

/**
 * The pages to turn. Guests see the first one, and then a page that asks them to sign in, unless
 * that would show them no more.
 */
export const pagesToTurn = <Page>(kept: readonly Page[], reader: Reader) =>
  isGuest(reader)
    ? { pages: kept.slice(0, 1), asksToSignIn: kept.length > 1 }
    : { pages: kept, asksToSignIn: false };

/** The pages that open in full size. */
export const pagesToEnlarge = <Page>(kept: readonly Page[], { free }: Locks, reader: Reader) =>
  !isGuest(reader) && (free !== false || reader.is_vip) ? [...kept] : kept.slice(0, 1);

/** Greatest number of dots that show at a time. */
export const DOTS = 10;

export const dotGroupOf = (page: number) => Math.floor(page / DOTS);
