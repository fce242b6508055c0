import { dispatch, getLayout, getState } from '.';
import { setMyProfile } from './actions';
import type { ProfileRecord } from './records';
import { soundProfile } from './soundProfile';

export const isSignedIn = () => getState().my_profile.id >= 0;

/**
 * Stores the record of a user who has just signed in.
 * Anything but a real record is refused.
 */
export function storeProfile(record: unknown): record is ProfileRecord {
  const profile = soundProfile(record, getLayout());
  if (!profile || profile.id < 0) return false;
  dispatch(setMyProfile(profile));
  return true;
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
