import { act } from '@/core/acting/act';
import { emit } from '@/core/events';
import { loadPage } from '@/core/loading/ask';
import { record } from '@/core/loading/read';
import { getState } from '@/core/state';
import { endSession, isGuestsView, storeProfile } from './profile';
import { onUserChange } from './userChange';

/**
 * Number of sign-ins and sign-outs that have begun or ended; answers to earlier requests are out of
 * date.
 */
let changes = 0;
onUserChange('session', () => (changes += 1));

type Loaded = 'loaded' | 'forGuests' | 'failed' | 'overtaken';

/**
 * Loads a user's profile. None, or one as guests see it, changes nothing, but has the session looked at:
 * that may have ended, or the user has another name since. It may be right all the same, as an address
 * can pass to another account: so it counts once the server has named the user, which `isKnown` says.
 */
async function load(username: string, isKnown = false): Promise<Loaded> {
  const [turn, before] = [changes, getState().my_profile];
  const request = { path: ['profile'], query: { username } };
  const page = await loadPage(request, record({}));
  if (turn !== changes) return 'overtaken';
  // The profile has changed since the request, for instance by a payment's new balance: ask again.
  if (getState().my_profile !== before) return load(username, isKnown);
  const profile = page?.items[0];
  if (!isKnown && page && (!profile || isGuestsView(profile))) {
    emit('sessionDoubted');
    return 'forGuests';
  }
  return storeProfile(profile, username) ? 'loaded' : 'failed';
}

/**
 * Loads the user's profile anew; false when that failed. A session that has ended is no failure: what
 * is asked of the server next tells of it.
 */
export async function refreshProfile() {
  const { username } = getState().my_profile.user;
  const loaded = username === '' ? 'failed' : await load(username);
  return loaded === 'loaded' || loaded === 'forGuests';
}

/** Longest pause between two tries, in ms. */
const LONGEST_PAUSE = 60_000;

/** Number of the latest refresh that must not fail: it alone goes on trying. */
let latest = 0;

/**
 * Loads the profile anew after something that must show, such as a payment. If that fails it goes on
 * trying by itself, for as long as the user stays. `known` is whom the server has just named.
 */
export async function refreshProfileSurely(known?: string) {
  const turn = ++latest;
  const { id, user } = getState().my_profile;
  const username = known ?? user.username;
  const isLoaded = async () => (await load(username, known !== undefined)) === 'loaded';
  async function retry(pause: number) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    if (turn !== latest || getState().my_profile.id !== id || (await isLoaded())) return;
    await retry(Math.min(2 * pause, LONGEST_PAUSE));
  }
  if (username !== '' && !(await isLoaded())) void retry(2000);
}

/**
 * Brings in the user whom the server has just signed in. Answers undefined when somebody has signed
 * in or out since.
 */
export async function enter(username: unknown): Promise<'signedIn' | 'notEntered' | undefined> {
  if (typeof username !== 'string' || username === '') return 'notEntered';
  changes += 1;
  const loaded = await load(username, true);
  if (loaded === 'overtaken') return undefined;
  return loaded === 'loaded' ? 'signedIn' : 'notEntered';
}

/** Ends the session; false when the server didn't, and the user then stays signed in. */
export async function signOut(): Promise<boolean> {
  const userId = getState().my_profile.id;
  const { outcome } = await act(
    { path: ['user', 'logout'], success: 'status' },
    // 401 says that there was no session any more, and 403 may say so.
    { success: 'done', 401: 'done', notLogin: 403 },
  );
  if (outcome !== 'done') return false;
  endSession(userId);
  return true;
}
