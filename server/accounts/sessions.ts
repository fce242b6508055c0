/*
 * Ties browsers to users by a random token, kept in a cookie and as a key of `state.sessions`,
 * whose value is the user's id.
 */
import { randomBytes } from 'node:crypto';
import type { State, User } from '../state';

const SESSION_COOKIE = 'corvala_session';

/**
 * Splitting at "=" keeps the token whole, since base64url from 24 bytes has no padding.
 */
export function sessionToken(cookieHeader: string | undefined) {
  for (const pair of cookieHeader?.split(';') ?? []) {
    const [name, value] = pair.trim().split('=');
    if (name === SESSION_COOKIE && value) return value;
  }
  return null;
}

/**
 * An unknown token gives an undefined id, which no user has, so the result is null.
 */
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

/**
 * Ends the user's sessions on all devices; a Map allows deleting while it is looped over.
 */
export function endSessions({ sessions }: State, user: User) {
  for (const [token, id] of sessions) if (id === user.id) sessions.delete(token);
}
