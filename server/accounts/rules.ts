/*
 * Checks what people type for their account. The `refuse…` functions return the code of the first
 * rule that is broken, or `null` if the text will do; the lookups ignore case, so names that
 * differ only in case count as taken.
 */
import type { State } from '../state';

export const LONGEST_NAME = 15;

/** Characters as people count them: an emoji is one. */
const lengthOf = (text: string) => [...text].length;

const same = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/**
 * Users without an address hold an empty string, which must not match.
 */
export function userByEmail({ users }: State, email: string) {
  return users.find((user) => user.email !== '' && same(user.email, email)) ?? null;
}

/** The account that a sign-in names by its username or its e-mail address. */
export function userByAccount(state: State, account: string) {
  if (account === '') return null;
  return state.users.find(({ username }) => same(username, account)) ?? userByEmail(state, account);
}

/**
 * Length comes before characters: sixteen Chinese characters give 11105, not 11101.
 */
export function refuseUsername({ users }: State, username: string) {
  if (username === '') return 11104;
  if (lengthOf(username) > LONGEST_NAME) return 11105;
  if (!/^[A-Za-z0-9]+$/.test(username)) return 11101;
  return users.some((user) => same(user.username, username)) ? 11102 : null;
}

/**
 * Only the check for emptiness trims; spaces around a nickname count towards its length.
 */
export function refuseNickname(nickname: string) {
  if (nickname.trim() === '') return 11202;
  return lengthOf(nickname) > LONGEST_NAME ? 11203 : null;
}

export function refuseEmail(state: State, email: string) {
  if (email === '') return 11302;
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return 11303;
  return userByEmail(state, email) ? 11304 : null;
}

export function refuseNewPassword(password: string, again: string) {
  if (password === '') return 81107;
  return password === again ? null : 81109;
}
