import { request, requestPage } from '@/core/server/request';
import { dispatch, getState } from '@/core/state';
import { resetMyProfile, setTeenageMode } from '@/core/state/actions';
import { storeProfile } from '@/core/state/profile';
import type { ProfileRecord } from '@/core/state/records';

const SIGNED_IN = 12201;

/** Brings the stored profile up to date, unless the user has changed meanwhile. */
async function refreshProfile(username: string, userId: number) {
  const page = await requestPage<ProfileRecord>({ path: ['profile'], query: { username } });
  if (page?.objects[0] && getState().my_profile.id === userId) storeProfile(page.objects[0]);
}

function signOut() {
  dispatch(resetMyProfile());
  if (getState().teenage_mode) dispatch(setTeenageMode(false));
}

/**
 * Asks whether the server still knows the user of the last launch; false when it gave no answer.
 * An error page is no answer: it must not sign anybody out.
 */
export async function checkLoginStatus(): Promise<boolean> {
  const profile = getState().my_profile;
  const reply = await request<{ code?: unknown; username?: string } | null>({
    path: ['user', 'login_status'],
    tag: 'check login status',
    cache: 'no-cache',
  });
  if (!reply.answered || reply.status >= 500) return false;
  const { code, username } = reply.data ?? {};
  if (typeof code !== 'number') return false;
  // Somebody signed in or out while the question was on its way, so it has to be asked anew.
  if (getState().my_profile !== profile) return checkLoginStatus();

  if (code !== SIGNED_IN) {
    if (profile.id >= 0) signOut();
  } else if (username) {
    void refreshProfile(username, profile.id);
  }
  return true;
}
