import { requestStatus } from '@/core/server/request';
import { dispatch, getState } from '@/core/state';
import { resetMyProfile } from '@/core/state/actions';

/** Ends the session. Any answer will do; without one the listener stays signed in. */
export async function signOut(): Promise<boolean> {
  const userId = getState().my_profile.id;
  const status = await requestStatus({
    method: 'POST',
    path: ['user', 'logout'],
    timeoutMs: 30_000,
  });
  if (status === 0) return false;
  if (getState().my_profile.id === userId) dispatch(resetMyProfile());
  return true;
}
