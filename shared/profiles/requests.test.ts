import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { storeProfile } from '@/core/session';
import { getState, openState } from '@/core/state';
import { saveField } from './requests';

const person = { id: 7, nickname: 'Lin', sex: '男性', user: { username: 'user7' } };

function serve(...replies: unknown[]) {
  vi.stubGlobal('fetch', async () => {
    if (replies.length === 0) throw new TypeError('no connection');
    return new Response(JSON.stringify(replies.shift()));
  });
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(keyValue, 'get').mockResolvedValue(null);
  await openState('phone');
  storeProfile(person, 'user7');
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const page = (nickname: string) => ({ objects: [{ ...person, nickname }] });

it.each([
  ['the whole profile', [{ ...person, nickname: 'Server' }], 'Server'],
  ['the profile without the field', [{ id: 7, user: person.user }], 'Sent'],
  ['a part, and the profile when asked', [{ nickname: 'Sent' }, page('Server')], 'Server'],
  ['a part alone', [{ sex: '男性' }], 'Sent'],
])('shows what was saved when the server answers %s', async (_, replies, nickname) => {
  serve(...replies);
  expect(await saveField({ nickname: 'Sent' })).toBe('saved');
  expect(getState().my_profile).toMatchObject({ ...person, nickname });
});

it.each([
  [{ code: 14202 }, 'nicknameTooLong'],
  [{ success: false }, 'refused'],
])('changes nothing when the server answers %j', async (reply, outcome) => {
  serve(reply);
  expect(await saveField({ nickname: 'Sent' })).toBe(outcome);
  expect(getState().my_profile.nickname).toBe('Lin');
});
