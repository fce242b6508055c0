import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { listen } from '@/core/events';
import { getState, openState } from '@/core/state';
import type { ProfileRecord } from '@/core/state/records';
import {
  enter,
  endSession,
  mergeProfile,
  onUserChange,
  refreshProfile,
  refreshProfileSurely,
  signOut,
} from '.';
import { storeProfile } from './profile';

const person = (id: number) =>
  ({ id, nickname: `No. ${id}`, user: { username: `user${id}` } }) as ProfileRecord;
const signIn = (id: number) => storeProfile(person(id), `user${id}`);
const current = () => getState().my_profile;

/** Answers the requests in turn; `meanwhile` runs before its answer arrives. */
function serve(...replies: { status?: number; body?: unknown; meanwhile?: () => unknown }[]) {
  const paths: string[] = [];
  vi.stubGlobal('fetch', async (url: string) => {
    paths.push(url.replace(/^.*\/v1\//, '').replace(/[?&]from=.*/, ''));
    const reply = replies.shift();
    await reply?.meanwhile?.();
    if (!reply) throw new TypeError('no connection');
    return new Response(JSON.stringify(reply.body ?? null), { status: reply.status });
  });
  return paths;
}
const profile = (id: number, fields = {}) => ({
  body: { objects: [{ ...person(id), ...fields }] },
});

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(keyValue, 'get').mockResolvedValue(null);
  await openState('phone');
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

describe('the profile', () => {
  it('takes only a real record of the user who was asked for', () => {
    const others = [undefined, null, {}, { id: -1, user: {} }, { id: '7', user: {} }, person(8)];
    for (const other of others) expect(storeProfile(other, 'user7')).toBe(false);
    expect(current().id).toBe(-1);
    expect(signIn(7)).toBe(true);
  });

  it('mends fields that would break the pages that show them', () => {
    const broken = { ...person(7), nickname: {}, photo: null, coin_balance: '5', of_tomorrow: 1 };
    storeProfile(broken, 'user7');
    const mended = { id: 7, nickname: '岚友', photo: '', coin_balance: 0, of_tomorrow: 1 };
    expect(current()).toMatchObject(mended);
    mergeProfile(7, { coin_balance: 5 });
    storeProfile({ ...person(7), coin_balance: null }, 'user7');
    expect(current().coin_balance).toBe(5);
  });

  it('drops an answer that comes for a user who has left', () => {
    signIn(7);
    mergeProfile(7, { coin_balance: 12 });
    expect(current()).toMatchObject({ nickname: 'No. 7', coin_balance: 12 });
    endSession(8);
    expect(current().id).toBe(7);
    endSession(7);
    mergeProfile(7, { is_vip: true });
    expect(current()).toMatchObject({ id: -1, is_vip: false });
  });

  it('isn’t set back by a refresh that began before a change', async () => {
    signIn(7);
    const pay = () => mergeProfile(7, { coin_balance: 3 });
    const paths = serve(
      { ...profile(7, { coin_balance: 10 }), meanwhile: pay },
      profile(7, { coin_balance: 3, nickname: 'Newer' }),
    );
    expect(await refreshProfile()).toBe(true);
    expect(current()).toMatchObject({ coin_balance: 3, nickname: 'Newer' });
    expect(paths).toEqual(['profile/?username=user7', 'profile/?username=user7']);
  });

  it.each([
    { user: { username: 'user7', email: 'rain@corvala.test' } },
    { wechat_account: { user_id: '1', account_name: '小雨' } },
    { system_auto_created_Corvala_number: false },
  ])('with %j is never replaced by what guests see of it', async (own) => {
    storeProfile({ ...person(7), coin_balance: 12, ...own }, 'user7');
    const doubt = vi.fn();
    const stop = listen('sessionDoubted', doubt);
    serve(profile(7, { coin_balance: 0 }), profile(7, { coin_balance: 5 }));
    expect(await refreshProfile()).toBe(true);
    expect(current()).toMatchObject({ coin_balance: 12, ...own });
    expect(doubt).toHaveBeenCalledOnce();

    // The session hasn't ended: what is missing has gone to another account.
    await refreshProfileSurely('user7');
    expect(current().coin_balance).toBe(5);
    expect(doubt).toHaveBeenCalledOnce();
    stop();
  });

  it.each([
    ['nobody', []],
    ['somebody else', [{ ...person(8), user: { username: 'user7' } }]],
  ])('of whoever has another name since, when the old one is of %s', async (_, objects) => {
    vi.useFakeTimers();
    signIn(7);
    const doubt = vi.fn();
    const stop = listen('sessionDoubted', doubt);
    serve({ body: { objects } });
    expect(await refreshProfile()).toBe(true);
    expect(current().nickname).toBe('No. 7');
    expect(doubt).toHaveBeenCalledOnce();

    // What is asked because of a doubt raises no other one.
    const renamed = { ...person(7), user: { username: 'rain' } };
    const paths = serve(
      { body: { objects } },
      { body: { objects: [] } },
      { body: { objects: [] } },
    );
    void refreshProfileSurely();
    await refreshProfileSurely('rain');
    await vi.advanceTimersByTimeAsync(2000);
    serve({ body: { objects: [renamed] } });
    await vi.advanceTimersByTimeAsync(4000);
    expect(paths).toEqual(['user7', 'rain', 'rain'].map((name) => `profile/?username=${name}`));
    expect(current().user.username).toBe('rain');
    expect(doubt).toHaveBeenCalledTimes(2);
    stop();
    vi.useRealTimers();
  });

  it('comes after a payment although the line is down, but not for another user', async () => {
    vi.useFakeTimers();
    signIn(7);
    serve({ status: 502 }, { status: 502 }, profile(7, { is_vip: true }));
    await refreshProfileSurely();
    expect(current().is_vip).toBe(false);
    await vi.advanceTimersByTimeAsync(6000);
    expect(current().is_vip).toBe(true);

    const paths = serve({ status: 502 }, profile(7));
    await refreshProfileSurely();
    signIn(8);
    await vi.advanceTimersByTimeAsync(6000);
    expect(paths).toHaveLength(1);
    vi.useRealTimers();
  });
});

describe('a sign-in', () => {
  it('brings in the user whom the server named, and nobody else', async () => {
    serve(profile(8));
    expect(await enter('user7')).toBe('notEntered');
    expect(await enter(undefined)).toBe('notEntered');
    expect(current().id).toBe(-1);
    serve(profile(7));
    expect(await enter('User7')).toBe('signedIn');
    expect(current().id).toBe(7);
  });

  it('that a newer one has overtaken says nothing and brings nobody back', async () => {
    const newer = async () => {
      expect(await enter('user8')).toBe('signedIn');
      endSession(8);
    };
    serve({ ...profile(7), meanwhile: newer }, profile(8));
    expect(await enter('user7')).toBeUndefined();
    expect(current().id).toBe(-1);
  });
});

it.each([
  { status: 200, isDone: true },
  { status: 401, isDone: true },
  { status: 403, isDone: false },
  { status: 429, isDone: false },
  { status: 502, isDone: false },
  { status: 0, isDone: false },
])('a sign-out answered with $status is done: $isDone', async ({ status, isDone }) => {
  signIn(7);
  serve(...(status ? [{ status }] : []));
  expect(await signOut()).toBe(isDone);
  expect(current().id).toBe(isDone ? -1 : 7);
});

it('features hear of each new user, also after another one has failed', () => {
  const heard: number[] = [];
  onUserChange('broken', () => {
    throw new Error();
  });
  onUserChange('test', () => heard.push(current().id));
  signIn(7);
  mergeProfile(7, { is_vip: true });
  signIn(8);
  endSession(8);
  expect(heard).toEqual([7, 8, -1]);
});
