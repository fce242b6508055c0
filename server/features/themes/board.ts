import { STAFF } from '@/core/state/records';
import {
  firstRequests,
  requests,
  type Reply,
  type ThemeEntry,
  type Work,
} from '../../content/themes';
import { keep, userNamed, type State, type User } from '../../state';

export const WAITING = 1;
export const APPROVED = 2;

export interface Application {
  id: number;
  username: string;
  status: typeof WAITING | typeof APPROVED;
}

export interface Position {
  id: number;
  work: Work;
  applications: Application[];
  replies: readonly Reply[];
}

export interface Theme {
  id: number;
  entry: ThemeEntry;
  type: number;
  isApproved: boolean;
  /** Whether only those who work on it may see it. */
  isForMakers: boolean;
  positions: Position[];
}

/** Who fills the first position of which themes, by the themes' ids. */
const makers: Record<string, readonly number[]> = {
  musician: firstRequests.flatMap(({ shownTo }, index) => (shownTo ? [] : [index + 1])),
  listener: [2, 3, 4, 5, 7, 9, 12],
  vip: [6, 10],
};

const kept = keep((_: State) => {
  const board = { lastId: 0, themes: [] as Theme[] };
  const applications = (names: readonly string[], status: Application['status']) =>
    names.map((username) => ({ id: ++board.lastId, username, status }));
  board.themes = requests.map((entry, index): Theme => ({
    id: index + 1,
    entry,
    type: entry.type,
    isApproved: entry.shownTo !== 'pending',
    isForMakers: entry.shownTo === 'makers',
    positions: entry.positions.map(({ work, waiting = [], chosen = [], replies = [] }, place) => {
      const first = Object.keys(makers).filter((name) => makers[name]!.includes(index + 1));
      return {
        id: (index + 1) * 100 + place,
        work,
        applications: [
          ...applications(place === 0 ? [...first, ...chosen] : chosen, APPROVED),
          ...applications(waiting, WAITING),
        ],
        replies,
      };
    }),
  }));
  return board;
});

export const themesOf = (state: State) => kept(state).themes;

export const newId = (state: State) => ++kept(state).lastId;

export const isStaff = (user: User | null) => user?.identity === STAFF;

/** Whether a user may see a theme in lists: some are only for those who work on them. */
export function mayView({ isForMakers, entry, positions }: Theme, user: User | null) {
  if (!isForMakers || isStaff(user)) return true;
  const name = user?.username;
  const names = positions.flatMap(({ applications }) => applications);
  return entry.by === name || names.some(({ username }) => username === name);
}

export function findPosition(state: State, id: unknown) {
  for (const theme of themesOf(state)) {
    const position = theme.positions.find((one) => one.id === id);
    if (position) return { theme, position };
  }
  return undefined;
}

/** The applications of users who still have an account. */
export const applicationsOf = (state: State, { applications }: Position) =>
  applications.flatMap((application) => {
    const user = userNamed(state, application.username);
    return user ? [{ ...application, user }] : [];
  });
