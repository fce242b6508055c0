import { requestPage } from '@/core/server/request';
import { getState } from '@/core/state';
import { isSignedIn, storeProfile } from '@/core/state/profile';
import type { ProfileRecord } from '@/core/state/records';
import { PATIENCE_MS } from './ask';

let latest = 0;

/**
 * Loads the profile of a user whom the server has just signed in; false when that failed. Only the
 * latest sign-in counts, and none that another change of user has overtaken.
 */
export async function loadSignedInProfile(username = ''): Promise<boolean> {
  const turn = ++latest;
  const before = getState().my_profile.id;
  const page = await requestPage<ProfileRecord>({
    path: ['profile'],
    query: { username },
    timeoutMs: PATIENCE_MS,
  });
  if (turn !== latest) return true;
  if (getState().my_profile.id !== before) return isSignedIn();
  return storeProfile(page?.objects[0]);
}
