import { keep, type State } from '../state';
import { newUser, type User } from './users';

/** Users who have removed their account. Only their username can still be seen. */
const removed = keep((_: State): User[] => []);

export const removedUsers = (state: State) => ({
  push({ id, username }: User) {
    removed(state).push({ ...newUser(id, username), nickname: '' });
  },
  named: (username: string | null) =>
    removed(state).findLast((user) => user.username === username) ?? null,
});
