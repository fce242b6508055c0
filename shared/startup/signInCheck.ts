import { appState } from '@/core/device/appState';
import { emit, listen } from '@/core/events';
import { maybe, needed, number, record, text } from '@/core/loading/read';
import { load, succeeded } from '@/core/server/request';
import { endSession, isSignedIn, refreshProfile, refreshProfileSurely } from '@/core/session';
import { dispatch, getState } from '@/core/state';
import { setTeenageMode } from '@/core/state/actions';
import { retryUntilAnswered } from './retry';

const SIGNED_IN = 12201;
const readAnswer = record({ code: needed(number()), username: maybe(text()) });

/**
 * Asks whether the server still knows the user of the last launch; false when it gave no answer.
 * An error, such as a gateway's that asks for patience, is none: it must not sign anybody out.
 */
export async function checkLoginStatus(): Promise<boolean> {
  const profile = getState().my_profile;
  const { status, data } = await load({
    path: ['user', 'login_status'],
    tag: 'check login status',
  });
  const answer = readAnswer(data);
  if (!answer || !(succeeded(status) || status === 401)) return false;
  // Somebody signed in or out meanwhile, so the answer is of no use and the question is asked
  // again.
  if (getState().my_profile !== profile) return checkLoginStatus();

  if (answer.code === SIGNED_IN) {
    // Unless it is named, the known name may be somebody else's by now.
    void (answer.username ? refreshProfileSurely(answer.username) : refreshProfile());
  } else if (profile.id >= 0) {
    endSession(profile.id);
    if (getState().teenage_mode) dispatch(setTeenageMode(false));
  }
  return true;
}

/** Shortest time between two checks, in ms, as an answer can be odd for other reasons too. */
const PAUSE = 10_000;

/**
 * Asks whether the session has ended as soon as an answer suggests it, until the server says so or
 * not: what raised the doubt may not come again.
 */
export function followDoubts() {
  let last = -PAUSE;
  return listen('sessionDoubted', () => {
    if (!isSignedIn() || performance.now() - last < PAUSE) return;
    last = Infinity;
    void retryUntilAnswered(checkLoginStatus, 2500).then(() => (last = performance.now()));
  });
}

/**
 * Has the session and the profile looked at when the listener comes back to the app: much may have
 * happened to the account on another device, such as a membership that was bought there.
 */
export function followReturns() {
  let wasAway = false;
  return appState.listen((activity) => {
    // Devices tell of `active` also at the start, and when a message of the system has gone.
    if (wasAway && activity === 'active') emit('sessionDoubted');
    wasAway = activity === 'background' || (wasAway && activity === 'inactive');
  });
}
