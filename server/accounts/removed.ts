import { keep, type State } from '../state';
import { newUser, type User } from './users';

/** Those who removed their account; of them only the username is known any more. */
const removed = keep((_: State): User[] => []);

export const removedUsers = (state: State) => ({
  push({ id, username }: User) {
    removed(state).push({ ...newUser(id, username), nickname: '' });
  },
  named: (username: string | null) =>
    removed(state).findLast((user) => user.username === username) ?? null,
});
