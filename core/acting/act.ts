import { network } from '@/core/device/network';
import { emit } from '@/core/events';
import { isRecord } from '@/core/isRecord';
import type { Fields } from '@/core/loading/read';
import { load, succeeded, type Order } from '@/core/server/request';
import { getState } from '@/core/state';

const signs = {
  flag: (reply: Fields) => reply.success === true,
  code: (reply: Fields) => reply.code === 200,
};

export interface Act extends Omit<Order, 'cache'> {
  /**
   * What a success looks like: the reply's `success` flag unless said otherwise. With `code` it is the
   * reply's code 200. With `status` the HTTP status decides alone, and the outcomes are named by it
   * instead of the reply's code, except for `notLogin`.
   */
  success?: keyof typeof signs | 'status' | ((reply: Fields, status: number) => boolean);
  /** The user who must still be signed in, or nothing is sent: for requests that follow a wait. */
  userId?: number;
}

/** The outcome's name for each reply code or HTTP status of a refusal, and for a success. */
type Outcomes<Name> = Partial<Record<number | 'success', Name>>;

/** The same for what only a signed-in user can ask for. */
export type UserOutcomes<Name> = Outcomes<Name> & {
  /** Reply codes or HTTP statuses that say that the server doesn't know the user as signed in. */
  notLogin: number | readonly number[];
};

export interface Acted<Name> {
  /**
   * `refused`: the server said no, in a way that has no name here.
   * `neverSent`: nothing has happened, so it can safely be tried again.
   * `unknown`: it was sent, and may have been done. A payment must be looked up, never repeated.
   */
  outcome: Name | 'refused' | 'neverSent' | 'unknown';
  /** The reply's code; 0 without one. */
  code: number;
  reply: Fields;
}

const isOffline = () =>
  network.type().then(
    (type) => type === 'none',
    () => false,
  );

/**
 * Has the server do something, and names what came of it. An answer by which the session seems to
 * have ended is looked into, so that the app doesn't go on showing the user as signed in.
 */
export async function act<Name extends string>(
  request: Act,
  outcomes: UserOutcomes<Name>,
): Promise<Acted<Name | 'notLogin'>>;
export async function act<Name extends string>(
  request: Act,
  outcomes: Outcomes<Name>,
): Promise<Acted<Name>>;
export async function act(
  { success = 'flag', userId, ...request }: Act,
  { notLogin, ...names }: Outcomes<string> & Partial<UserOutcomes<string>>,
): Promise<Acted<string>> {
  const without = (outcome: string) => ({ outcome, code: 0, reply: {} });
  if (userId !== undefined && userId !== getState().my_profile.id) return without('neverSent');

  const wasOffline = isOffline();
  const { status, data } = await load({ method: 'POST', ...request });
  if (status === 0) {
    const neverLeft = (await wasOffline) && (await isOffline());
    return without(neverLeft ? 'neverSent' : 'unknown');
  }

  const reply = isRecord(data) ? data : {};
  const code = typeof reply.code === 'number' ? reply.code : 0;
  const nameOf = (sign: number) => ([notLogin].flat().includes(sign) ? 'notLogin' : names[sign]);
  function judge() {
    // An error page in place of a reply says nothing of what was done.
    if (status >= 500) return 'unknown';
    if (success === 'status') {
      // A guest may be turned away with any status, also with 200.
      if (nameOf(code) === 'notLogin') return 'notLogin';
      return succeeded(status) ? names.success : nameOf(status);
    }
    const refused = succeeded(status) ? undefined : nameOf(status);
    if (data === undefined) return refused ?? 'unknown';
    const isDone = typeof success === 'string' ? signs[success] : success;
    return (isDone(reply, status) && names.success) || nameOf(code) || refused;
  }
  const outcome = judge() ?? 'refused';
  if (outcome === 'notLogin' || status === 401) emit('sessionDoubted');
  return { outcome, code, reply };
}

/**
 * Has the server do something that can't count twice, such as paying a certain bill. So when the
 * answer is lost the same is sent once more, and `isRepeated` says that a refusal may be due to the
 * first time.
 */
export async function actSurely<Name extends string>(
  request: Act,
  outcomes: UserOutcomes<Name>,
): Promise<Acted<Name | 'notLogin'> & { isRepeated?: true }> {
  const first = await act(request, outcomes);
  if (first.outcome !== 'unknown') return first;
  const second = await act(request, outcomes);
  return second.outcome === 'neverSent' ? first : { ...second, isRepeated: true };
}
