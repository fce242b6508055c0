import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { appState } from '@/core/device/appState';
import { emit, listen } from '@/core/events';
import { signOut } from '@/core/session';
import { dispatch, getState, openState } from '@/core/state';
import { resetMyProfile, setMyProfile, setTeenageMode } from '@/core/state/actions';
import type { ProfileRecord } from '@/core/state/records';
import { retryUntilAnswered } from './retry';
import { checkLoginStatus, followDoubts, followReturns } from './signInCheck';
import { playedMessage } from './sleepTimer';
import { languageFor } from './systemLanguage';

const person = (id: number) =>
  ({ id, nickname: `No. ${id}`, user: { username: `user${id}` } }) as ProfileRecord;

/** Answers the requests in turn; `meanwhile` runs before its answer arrives. */
function serve(...replies: { status?: number; body: unknown; meanwhile?: () => void }[]) {
  const fetch = vi.fn(async () => {
    const { status = 200, body, meanwhile } = replies.shift() ?? { status: 404, body: {} };
    meanwhile?.();
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });
  vi.stubGlobal('fetch', fetch);
  return fetch;
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await openState('phone');
  dispatch(setMyProfile(person(7)));
  dispatch(setTeenageMode(true));
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('a request that fails is repeated after ever longer pauses, until it is answered', async () => {
  vi.useFakeTimers();
  const start = Date.now();
  const times: number[] = [];
  const ask = async () => times.push(Date.now() - start) === 4;
  const answered = retryUntilAnswered(ask, 2500);
  await vi.advanceTimersByTimeAsync(60_000);
  await answered;
  expect(times).toEqual([0, 2500, 6000, 10_500]);
});

test.each([
  { reply: { body: { code: 12202 } }, isAnswer: true, id: -1 },
  { reply: { body: { code: 12201 } }, isAnswer: true, id: 7 },
  { reply: { status: 401, body: { code: 15101 } }, isAnswer: true, id: -1 },
  { reply: { status: 403, body: { code: 1 } }, isAnswer: false, id: 7 },
  { reply: { status: 429, body: { code: 1 } }, isAnswer: false, id: 7 },
  { reply: { status: 500, body: { code: 1 } }, isAnswer: false, id: 7 },
  { reply: { body: { detail: 'maintenance' } }, isAnswer: false, id: 7 },
  { reply: { body: 'null' }, isAnswer: false, id: 7 },
  { reply: { body: '<html>' }, isAnswer: false, id: 7 },
])('a sign-in check that brings $reply leaves user $id', async ({ reply, isAnswer, id }) => {
  serve(reply);
  expect(await checkLoginStatus()).toBe(isAnswer);
  expect(getState().my_profile.id).toBe(id);
  expect(getState().teenage_mode).toBe(id === 7);
});

test('an answer about an earlier session signs nobody out', async () => {
  const signIn = () => dispatch(setMyProfile(person(8)));
  const fetch = serve(
    { body: { code: 12202 }, meanwhile: signIn },
    { body: { code: 12201, username: 'user8' } },
    { body: { objects: [{ ...person(8), nickname: 'Newer' }] } },
  );
  await checkLoginStatus();
  await expect.poll(() => getState().my_profile.nickname).toBe('Newer');
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('a session that goes on brings the profile, whatever has gone from it since', async () => {
  dispatch(setMyProfile({ ...person(7), qq_account: { user_id: '1', account_name: 'Lin' } }));
  serve(
    { body: { code: 12201, username: 'user7' } },
    { body: { objects: [{ ...person(7), nickname: 'Newer' }] } },
  );
  await checkLoginStatus();
  await expect.poll(() => getState().my_profile.nickname).toBe('Newer');
});

test('a session whose user isn’t named brings in nobody who has taken the name since', async () => {
  const others = { ...person(8), user: { username: 'user7' } };
  const fetch = serve({ body: { code: 12201 } }, { body: { objects: [others] } });
  await checkLoginStatus();
  await expect.poll(() => fetch.mock.calls.length).toBe(2);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(getState().my_profile.id).toBe(7);
});

test('answers as for a guest have the session looked at once, until that is answered', async () => {
  vi.useFakeTimers();
  const fetch = serve({ status: 429, body: { code: 1 } }, { body: { code: 12202 } });
  const stop = followDoubts();
  emit('sessionDoubted');
  emit('sessionDoubted');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(getState().my_profile.id).toBe(-1);
  expect(fetch).toHaveBeenCalledTimes(2);
  stop();
});

test.each([429, 503])('a profile that is refused with %i raises no doubt', async (status) => {
  vi.useFakeTimers();
  const asked: string[] = [];
  vi.stubGlobal('fetch', async (url: string) => {
    asked.push(url);
    return url.includes('login_status')
      ? Response.json({ code: 12201, username: 'user7' })
      : Response.json({ code: 1 }, { status });
  });
  const stop = followDoubts();
  emit('sessionDoubted');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(asked.filter((url) => url.includes('login_status'))).toHaveLength(1);
  expect(asked.length).toBeGreaterThan(2);
  stop();
});

test('a sign-out that is refused because the session has ended is done all the same', async () => {
  serve({ status: 403, body: {} }, { body: { code: 12202 } });
  const stop = followDoubts();
  await signOut();
  await expect.poll(() => getState().my_profile.id).toBe(-1);
  stop();
});

test('the account is looked at after each return, not at the start or after a short message', () => {
  const follow = vi.spyOn(appState, 'listen').mockReturnValue(() => {});
  const look = vi.fn();
  const stop = listen('sessionDoubted', look);
  followReturns();
  const [tell] = follow.mock.calls[0]!;
  for (const activity of ['active', 'inactive', 'active'] as const) tell(activity);
  expect(look).not.toHaveBeenCalled();
  for (const activity of ['inactive', 'background', 'inactive', 'active', 'active'] as const)
    tell(activity);
  expect(look).toHaveBeenCalledOnce();
  stop();
});

test('a profile that arrives after signing out signs nobody in', async () => {
  const fetch = serve(
    { body: { code: 12201, username: 'user7' } },
    { body: { objects: [person(7)] }, meanwhile: () => dispatch(resetMyProfile()) },
  );
  await checkLoginStatus();
  await expect.poll(() => fetch.mock.calls.length).toBe(2);
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(getState().my_profile.id).toBe(-1);
});

test.each([
  ['zh', 'hant', 'CHT'],
  ['zh', 'hans', 'CHS'],
  ['zh', '', 'CHS'],
  ['en', 'latn', 'ENG'],
  ['ja', '', 'ENG'],
])('a system in %s (%s) gives %s', (languageCode, scriptCode, language) => {
  expect(languageFor({ languageCode, scriptCode })).toBe(language);
});

test.each([
  [45, 'CHS', '您已完成0分钟的播放'],
  [3600, 'CHS', '您已完成1小时0分钟的播放'],
  [5400, 'CHT', '您已完成1小時30分鐘的播放'],
  [5400, 'ENG', 'You have completed 1 hour 30 minute of playback'],
] as const)('after %i seconds the sleep timer says so in %s', (seconds, language, message) => {
  expect(playedMessage(seconds, language)).toBe(message);
});
