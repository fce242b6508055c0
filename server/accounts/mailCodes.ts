import { randomInt } from 'node:crypto';
import { keep, type State } from '../state';

export type MailKind =
  'sign_up' | 'reset_password' | 'set_email' | 'reset_email' | 'reset_teenage_mode';

export type Mail = { to: string; kind: MailKind; code: string };

/** Mails sent so far, the latest last. */
export const mails = keep((_: State): Mail[] => []);

/** Codes that are still valid, by their kind and address. */
const codes = keep((_: State) => new Map<string, { code: string; sent: number; tries: number }>());

const WAIT_SECONDS = 60;
const VALID_MS = 10 * 60 * 1000;
const MOST_TRIES = 5;

const keyOf = (kind: MailKind, email: string) => `${kind} ${email.toLowerCase()}`;

/** Mails a new code to an address, which gets one a minute at most. */
export function mailCode(state: State, kind: MailKind, email: string) {
  const key = keyOf(kind, email);
  const waited = (Date.now() - (codes(state).get(key)?.sent ?? 0)) / 1000;
  if (waited < WAIT_SECONDS) {
    return { success: false, code: 71105, retry_after_seconds: Math.ceil(WAIT_SECONDS - waited) };
  }
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  codes(state).set(key, { code, sent: Date.now(), tries: 0 });
  mails(state).push({ to: email, kind, code });
  console.log(`[mail] ${kind} code for ${email}: ${code}`);
  return { success: true };
}

/** Why a typed code is refused (81104 none was typed or sent, 81105 a wrong one), or `null`. */
export function refuseCode(state: State, kind: MailKind, email: string, typed: string) {
  const mailed = codes(state).get(keyOf(kind, email));
  if (typed === '' || !mailed || Date.now() - mailed.sent > VALID_MS) return 81104;
  mailed.tries += 1;
  return mailed.tries <= MOST_TRIES && mailed.code === typed ? null : 81105;
}

/** Makes a code invalid once it was used; the address may ask for another at once. */
export function useUpCode(state: State, kind: MailKind, email: string) {
  codes(state).delete(keyOf(kind, email));
}
