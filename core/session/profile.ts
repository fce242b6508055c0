import { dispatch, getLayout, getState, type Action } from '@/core/state';
import { resetMyProfile, setMyProfile } from '@/core/state/actions';
import type { ProfileRecord } from '@/core/state/records';
import { soundProfile } from '@/core/state/soundProfile';
import { tellOfUserChange } from './userChange';

/*
 * Only this file writes `my_profile`. The profile outlives the launch, so one bad write would break
 * every start after it.
 */

export const isSignedIn = () => getState().my_profile.id >= 0;

function write(action: Action) {
  const before = getState().my_profile.id;
  dispatch(action);
  if (getState().my_profile.id !== before) tellOfUserChange();
}

/** Servers write a name in other capitals than its user may have typed. */
const isSameName = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** Takes over a user's whole record. Anything but a real one of that user is refused. */
export function storeProfile(record: unknown, username: string): boolean {
  const profile = soundProfile(record, getLayout(), getState().my_profile);
  if (!profile || profile.id < 0 || !isSameName(profile.user.username, username)) return false;
  write(setMyProfile(profile));
  return true;
}

/** What only its owner gets to see of a profile, besides the e-mail address and the coins. */
const ownFields = [
  'wechat_account',
  'qq_account',
  'apple_account',
  'system_auto_created_Corvala_number',
] as const;

/**
 * Whether a record is somebody else's, or lacks something of the present profile that only its owner
 * gets to see.
 */
export function isGuestsView(record: unknown): boolean {
  const own = getState().my_profile;
  const seen = soundProfile(record, getLayout());
  if (!seen) return false;
  if (seen.id !== own.id) return true;
  if (own.user.email && !seen.user.email) return true;
  return ownFields.some((name) => own[name] !== undefined && seen[name] === undefined);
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
  write(setMyProfile({ ...current, ...fields }));
}

/** The server has ended this user's session. Whoever has signed in meanwhile stays. */
export function endSession(userId: number) {
  if (userId >= 0 && getState().my_profile.id === userId) write(resetMyProfile());
}
