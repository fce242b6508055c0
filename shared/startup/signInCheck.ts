import { request } from '@/core/server/request';
import { endSession, refreshProfile } from '@/core/session';
import { dispatch, getState } from '@/core/state';
import { setTeenageMode } from '@/core/state/actions';

const SIGNED_IN = 12201;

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

  if (code === SIGNED_IN) void refreshProfile(username);
  else if (profile.id >= 0) {
    endSession(profile.id);
    if (getState().teenage_mode) dispatch(setTeenageMode(false));
  }
  return true;
}
