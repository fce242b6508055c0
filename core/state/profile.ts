import { dispatch, getState } from '.';
import { setMyProfile } from './actions';
import type { ProfileRecord } from './records';

export const isSignedIn = () => getState().my_profile.id >= 0;

/**
 * Stores the record of a user who has just signed in.
 * Anything but a real record is refused: the profile outlives the launch, and a broken one would
 * break every start after it.
 */
export function storeProfile(record: unknown): record is ProfileRecord {
  const profile = record as Partial<ProfileRecord> | null | undefined;
  const isReal = typeof profile?.id === 'number' && profile.id >= 0 && Boolean(profile.user);
  if (isReal) dispatch(setMyProfile(profile as ProfileRecord));
  return isReal;
}

/**
 * Changes some fields of the signed-in user's profile.
 * `askedFor` is the id the answer was asked for: an answer that comes after a sign-out, or for
 * another user, changes nothing.
 */
export function mergeProfile(askedFor: number, fields: Partial<ProfileRecord>) {
  const current = getState().my_profile;
  if (askedFor < 0 || current.id !== askedFor) return;
  if (fields.id !== undefined && fields.id !== askedFor) return;
  dispatch(setMyProfile({ ...current, ...fields }));
}
