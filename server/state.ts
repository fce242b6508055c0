import { randomBytes } from 'node:crypto';
import type { MailCode } from './accounts/mailCodes';
import { firstUsers, type User } from './accounts/users';
import { albums } from './content';
import { firstMessages } from './content/messages';

export type { User };

const LONGEST_BOARD = 12;

export type Mail = { to: string; kind: string; code: string };

export type Message = {
  id: number;
  albumId: number;
  userId: number;
  context: string;
  created: string;
  approved: boolean;
};

export type FavoriteMusic = { id: number; audioId: number; albumId: number };

/** Everything that changes while the server runs. The content itself never does. */
export type State = {
  users: User[];
  /** Session token to user id. */
  sessions: Map<string, number>;
  mails: Mail[];
  /** Mailed codes by their kind and address. */
  codes: Map<string, MailCode>;
  /** Favourite content by user id, as "<kind>/<id>", the latest last. */
  favorites: Map<number, Set<string>>;
  favoriteMusic: Map<number, FavoriteMusic[]>;
  messages: Message[];
  playCounts: Map<number, number>;
  /** How many batches each section of the recommendations has given out. */
  batches: Map<string, number>;
  /** How many albums the lists hold at least; the surplus is made from the real ones. */
  albumCount: number;
  nextId: number;
};

/** Every album's board begins with a few messages; the longest has 25. */
function firstBoards(): Message[] {
  return albums.flatMap(({ id, released }) => {
    const count = id === LONGEST_BOARD ? 25 : id % 5;
    return Array.from({ length: count }, (_, index): Message => {
      const { context, userId } = firstMessages[(id * 3 + index) % firstMessages.length]!;
      const created = new Date(Date.parse(released) + (count - index) * 1.37 * 24 * 3600 * 1000);
      return {
        id: id * 100 + index,
        albumId: id,
        userId,
        context,
        created: created.toISOString().slice(0, 19),
        approved: true,
      };
    });
  });
}

export function firstState(): State {
  return {
    users: firstUsers(),
    sessions: new Map(),
    mails: [],
    codes: new Map(),
    favorites: new Map(),
    favoriteMusic: new Map(),
    messages: firstBoards(),
    playCounts: new Map(),
    batches: new Map(),
    albumCount: 0,
    nextId: 50_000,
  };
}

const SESSION_COOKIE = 'corvala_session';

export function sessionToken(cookieHeader: string | undefined) {
  for (const pair of cookieHeader?.split(';') ?? []) {
    const [name, value] = pair.trim().split('=');
    if (name === SESSION_COOKIE && value) return value;
  }
  return null;
}

export function userOfSession(state: State, token: string | null) {
  const id = token === null ? undefined : state.sessions.get(token);
  return state.users.find((user) => user.id === id) ?? null;
}

/** Opens a session and returns its cookie; with no user, the cookie that ends one. */
export function openSession(state: State, user: User | null) {
  const attributes = 'Path=/; HttpOnly; SameSite=Lax';
  if (!user) return `${SESSION_COOKIE}=; ${attributes}; Max-Age=0`;
  const token = randomBytes(24).toString('base64url');
  state.sessions.set(token, user.id);
  return `${SESSION_COOKIE}=${token}; ${attributes}; Max-Age=${180 * 24 * 3600}`;
}

export function endSessions({ sessions }: State, user: User) {
  for (const [token, id] of sessions) if (id === user.id) sessions.delete(token);
}

export function userNamed(state: State, username: string | null) {
  return state.users.find((user) => user.username === username) ?? null;
}
