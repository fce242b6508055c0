import { firstUsers } from './accounts/firstUsers';
import type { User } from './accounts/users';

export type { User };

/** What all features share while the server runs. What only one of them needs, it keeps itself. */
export type State = {
  users: User[];
  /** User ids by session tokens. */
  sessions: Map<string, number>;
  nextId: number;
  /** Plays one quiet tone in place of the music, which takes work to compose. */
  hasPlainSound: boolean;
};

export function firstState(sessions: State['sessions'], hasPlainSound: boolean): State {
  return { users: firstUsers(), sessions, nextId: 50_000, hasPlainSound };
}

/**
 * Declares what a feature keeps while the server runs, once for the whole state or once for each
 * user. It is made when first asked for, with what else is handed over then, and goes with its owner:
 * at a reset, or when an account is removed.
 *
 *     const boards = keep((_: State) => new Map<number, Message[]>());
 *     const wishes = keep((_: User) => new Set<number>());
 *     wishes(user).add(id);
 */
export function keep<Owner extends State | User, Kept extends object, Rest extends unknown[]>(
  first: (owner: Owner, ...rest: Rest) => Kept,
) {
  const all = new WeakMap<Owner, Kept>();
  return (owner: Owner, ...rest: Rest): Kept => {
    const kept = all.get(owner) ?? first(owner, ...rest);
    all.set(owner, kept);
    return kept;
  };
}

/**
 * Declares the ids of one kind of things. They count from 1, also where other kinds do, and go on
 * after those that the first content has taken.
 */
export function countIds(taken = 0) {
  const counter = keep((_: State) => ({ last: taken }));
  return (state: State) => ++counter(state).last;
}

export function userNamed(state: State, username: string | null) {
  return state.users.find((user) => user.username === username) ?? null;
}
