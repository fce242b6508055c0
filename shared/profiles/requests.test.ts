import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { keyValue } from '@/core/device/keyValue';
import { listen } from '@/core/events';
import { storeProfile } from '@/core/session';
import { getState, openState } from '@/core/state';
import { bindEmail } from './editors/emailRequests';
import { resetUsername, saveField } from './requests';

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

it.each([
  ['was lost', undefined, 'Rain@corvala.test', 'saved'],
  ['was lost the last time', { code: 81105 }, 'rain@corvala.test', 'saved'],
  ['was lost on its way', undefined, 'lin@corvala.test', 'unknown'],
  ['is a refusal', { code: 81105 }, 'lin@corvala.test', 'validCodeError'],
])(
  'an address is bound as the profile says when the answer %s',
  async (_, reply, email, outcome) => {
    serve(reply, { objects: [{ ...person, user: { ...person.user, email } }] });
    expect(await bindEmail('reset', 'rain@corvala.test', '123456')).toBe(outcome);
    expect(getState().my_profile.user.email).toBe(email);
  },
);

it('has the session looked at when nobody knows which account ID counts', async () => {
  const doubt = vi.fn();
  const stop = listen('sessionDoubted', doubt);
  serve({ code: 11102 });
  expect(await resetUsername('rain')).toBe('zivraNumberIsExists');
  expect(doubt).not.toHaveBeenCalled();
  expect(await resetUsername('rain')).toBe('unknown');
  expect(doubt).toHaveBeenCalledOnce();
  stop();
});
