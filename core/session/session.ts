import { act } from '@/core/acting/act';
import { emit } from '@/core/events';
import { loadPage } from '@/core/loading/ask';
import { record } from '@/core/loading/read';
import { getState } from '@/core/state';
import { endSession, storeProfile } from './profile';
import { onUserChange } from './userChange';

/**
 * Number of sign-ins and sign-outs that have begun or ended; answers to earlier requests are out of
 * date.
 */
let changes = 0;
onUserChange('session', () => (changes += 1));

type Loaded = 'loaded' | 'failed' | 'overtaken';

async function load(username: string): Promise<Loaded> {
  const [turn, before] = [changes, getState().my_profile];
  const request = { path: ['profile'], query: { username } };
  const page = await loadPage(request, record({}));
  if (turn !== changes) return 'overtaken';
  // The profile has changed since the request, for instance by a payment's new balance: ask again.
  if (getState().my_profile !== before) return load(username);
  if (!storeProfile(page?.items[0], username)) return 'failed';
  // An e-mail address can't be removed, but only its owner gets to see it.
  if (before.user.email && !getState().my_profile.user.email) emit('sessionDoubted');
  return 'loaded';
}

/** Loads the profile of the user whom the server knows anew; false when that failed. */
export const refreshProfile = async (username = getState().my_profile.user.username) =>
  username !== '' && (await load(username)) === 'loaded';

/** Longest pause between two tries, in ms. */
const LONGEST_PAUSE = 60_000;

/**
 * Loads the profile anew after something that must show, such as a payment. If that fails it goes on
 * trying by itself, for as long as the user stays.
 */
export async function refreshProfileSurely(username = getState().my_profile.user.username) {
  const { id } = getState().my_profile;
  async function retry(pause: number) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    if (getState().my_profile.id !== id || (await refreshProfile(username))) return;
    await retry(Math.min(2 * pause, LONGEST_PAUSE));
  }
  if (username !== '' && !(await refreshProfile(username))) void retry(2000);
}

/**
 * Brings in the user whom the server has just signed in. Answers undefined when somebody has signed
 * in or out since.
 */
export async function enter(username: unknown): Promise<'signedIn' | 'notEntered' | undefined> {
  if (typeof username !== 'string' || username === '') return 'notEntered';
  changes += 1;
  const loaded = await load(username);
  if (loaded === 'overtaken') return undefined;
  return loaded === 'loaded' ? 'signedIn' : 'notEntered';
}

/** Ends the session; false when the server didn't, and the user then stays signed in. */
export async function signOut(): Promise<boolean> {
  const userId = getState().my_profile.id;
  const { outcome } = await act(
    { path: ['user', 'logout'], success: 'status' },
    { success: 'done' },
  );
  // When the server refuses, there was no session any more.
  if (outcome === 'neverSent' || outcome === 'unknown') return false;
  endSession(userId);
  return true;
}
