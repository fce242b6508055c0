import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { appleSignIn } from '@/core/device/appleSignIn';
import { qq } from '@/core/device/qq';
import { wechat } from '@/core/device/wechat';
import { dispatch, getState, openState } from '@/core/state';
import { resetMyProfile, setMyProfile } from '@/core/state/actions';
import type { ProfileRecord } from '@/core/state/records';
import { version } from '@/core/version.json';
import { authorise } from './identities/authorise';
import { linkAccount, signInWith, signUpWith, unlinkAccount } from './identities/requests';
import {
  askForResetCode,
  askForSignUpCode,
  changePassword,
  removeAccount,
  resetPassword,
  signIn,
  signUp,
} from './requests';
import { faultOfEmail, faultsOfNewPassword, secondsLeft } from './rules';

const person = (id: number) =>
  ({ id, nickname: `No. ${id}`, user: { username: `user${id}` } }) as ProfileRecord;

interface Served {
  body: unknown;
  /** Called while the answer is on its way. */
  meanwhile?: () => void;
}

/** Answers each request in turn, and keeps what was asked. */
function serve(...answers: Served[]) {
  const asked: { path: string; body?: unknown }[] = [];
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
    const answer = answers[asked.length];
    asked.push({ path: url.replace(/^.*\/api\/v1\//, ''), body: body && JSON.parse(`${body}`) });
    answer?.meanwhile?.();
    if (!answer) throw new TypeError('no connection');
    return new Response(
      typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body),
    );
  });
  return asked;
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await openState('phone');
  dispatch(resetMyProfile());
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

describe('entries', () => {
  test.each([
    ['', 'emailInputTip'],
    ['ab@corvala.com', undefined],
    ['A_-9@x1.museu', undefined],
    ['a@corvala.com', 'emailFormatError'],
    ['_ab@corvala.com', 'emailFormatError'],
    ['a.b@corvala.com', 'emailFormatError'],
    ['ab@x.edu.cn', 'emailFormatError'],
    ['ab@cor-vala.com', 'emailFormatError'],
    ['ab@corvala.c', 'emailFormatError'],
    ['ab@corvala.museum', 'emailFormatError'],
    ['a b@corvala.com', 'emailFormatError'],
    ['ab@corvala.com\n', 'emailFormatError'],
  ])('the address %j: %s', (email, fault) => {
    expect(faultOfEmail(email)).toBe(fault);
  });

  test.each([
    ['', '', 'inputNewPassword', 'inputPasswordAgain'],
    ['1234567', '1234567', 'passwordTooShort', undefined],
    ['12345678', '12345678', undefined, undefined],
    ['abcdefgh', 'Abcdefgh', undefined, 'passwordVerifyFailed'],
  ])('the passwords %j and %j: %s, %s', (new_password, input_password_again, first, second) => {
    expect(faultsOfNewPassword({ new_password, input_password_again })).toEqual({
      new_password: first,
      input_password_again: second,
    });
  });

  test('a countdown shows every second once, 0 too, and ends after that', () => {
    const shown = [0, 1004, 1998, 3020, 4001].map((passed) => secondsLeft(3, passed));
    expect(shown).toEqual([3, 2, 1, 0, undefined]);
  });
});

describe('what the server answers', () => {
  const entries = { new_password: 'x', input_password_again: 'x' };
  const account = { username: '', nickname: '', email: '', verification_code: '', password: '' };
  const outcomes: [string, () => Promise<unknown>, Record<string, string>][] = [
    ['signing in', () => signIn(' a ', 'b'), { 12102: 'wrongPassword' }],
    [
      'signing up',
      async () => (await signUp(account)).outcome,
      {
        11101: 'zivraNumberFormatError',
        11102: 'zivraNumberIsExists',
        11104: 'zivraNumberIsEmpty',
        11105: 'zivraNumberTooLong',
        11106: 'signedUp',
        11202: 'nicknameIsEmpty',
        11203: 'nicknameTooLong',
        11302: 'emailIsEmpty',
        11303: 'emailFormatError2',
        11304: 'emailIsExists',
        11402: 'passwordIsEmpty',
        81104: 'verificationCodeError',
        81105: 'verificationCodeError',
      },
    ],
    [
      'a code to sign up',
      async () => (await askForSignUpCode('')).outcome,
      {
        success: 'sent',
        11303: 'emailFormatError2',
        11304: 'emailIsExists',
        71104: 'sendVerificationCodeFailed',
        71105: 'sendEmailTooFrequently',
      },
    ],
    [
      'a code to reset',
      async () => (await askForResetCode('')).outcome,
      { success: 'sent', 71102: 'emailNotRegister', 71105: 'sendEmailTooFrequently' },
    ],
    [
      'resetting',
      () => resetPassword({ ...entries, email: '', verification_code: '' }),
      { success: 'changed', 81102: 'emailNotRegister', 81105: 'verificationCodeError' },
    ],
    [
      'changing',
      () => changePassword({ ...entries, old_password: '' }),
      {
        success: 'changed',
        15101: 'notLogin',
        81107: 'inputNewPassword',
        81109: 'passwordVerifyFailed',
        81110: 'inputOldPassword',
        81111: 'oldPasswordNotRight',
      },
    ],
    ['removing', removeAccount, { success: 'removed', 14001: 'notLogin', 14002: 'superUser' }],
    [
      'unlinking',
      () => unlinkAccount('qq'),
      {
        success: 'unlinked',
        15101: 'notLogin',
        15102: 'notSetZivraNumber',
        15103: 'notSetEmail',
        15301: 'notBind',
      },
    ],
  ];

  test.each(outcomes)('to %s has a name, also when nobody expected it', async (_, act, names) => {
    for (const [code, name] of Object.entries({ ...names, 99999: 'refused' })) {
      serve({ body: code === 'success' ? { success: true } : { success: false, code: +code } });
      expect(await act(), code).toBe(name);
    }
    serve({ body: '<html>' });
    expect(await act()).toBe('unknown');
    serve();
    expect(await act()).toBe('unknown');
  });
});

describe('a sign-in', () => {
  test('sends what was typed and keeps the profile that follows', async () => {
    const asked = serve(
      { body: { code: 12101, username: 'user7' } },
      { body: { objects: [person(7)] } },
    );
    expect(await signIn(' a ', ' b ')).toBe('signedIn');
    expect(asked).toMatchObject([
      { path: `user/login/?from=app&version=${version}`, body: { username_or_email: ' a ' } },
      { path: `profile/?username=user7&from=app&version=${version}` },
    ]);
    expect(getState().my_profile.id).toBe(7);
  });
});

describe('other services', () => {
  test('WeChat gets a long state that serves once, and must send it back', async () => {
    vi.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
    const states: string[] = [];
    const ask = vi.spyOn(wechat, 'signIn').mockImplementation(async (_, state) => {
      states.push(state);
      return { code: 'abc', state };
    });
    expect(await authorise('wechat')).toEqual({ query: { code: 'abc' } });
    await authorise('wechat');
    expect(states[0]).toMatch(/^[\da-f]{32}$/);
    expect(states[1]).not.toBe(states[0]);
    ask.mockResolvedValue({ code: 'abc', state: states[0] });
    expect(await authorise('wechat')).toBe('wechatLoginError');
    ask.mockResolvedValue({ code: 'abc' });
    expect(await authorise('wechat')).toBe('wechatLoginError');
    ask.mockRejectedValue(new Error('gone'));
    expect(await authorise('wechat')).toBe('notAuthorised');
  });

  test('Apple’s name is kept for the times it doesn’t come along', async () => {
    const stored = new Map<string, string>();
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => stored.set(key, value),
    });
    const ask = vi.spyOn(appleSignIn, 'signIn').mockResolvedValue({ user: 'u1' });
    expect(await authorise('apple')).toMatchObject({ id: 'u1', name: undefined });
    ask.mockResolvedValue({ user: 'u1', fullName: { familyName: '欧阳', givenName: '雨' } });
    await authorise('apple');
    ask.mockResolvedValue({ user: 'u1', fullName: null });
    const proof = await authorise('apple');
    expect(proof).toMatchObject({ name: '欧阳雨' });

    serve({ body: { code: 12107 } });
    expect(await signInWith('apple', { query: { uid: 'u1' }, id: 'u1' })).toEqual({
      outcome: 'newcomer',
      identity: { id: 'u1', name: 'u1' },
    });
    const asked = serve({ body: { code: 12106 } });
    expect(await signUpWith('apple', { id: 'u1', name: '欧阳雨' })).toMatchObject({
      outcome: 'authError',
    });
    expect(asked[0]?.body).toEqual({ apple_uid: 'u1', nickname: '欧阳雨' });
  });

  test.each([
    ['id', 'u1'],
    ['null', null],
  ] as const)('an unnamed Apple user is linked with %s', async (unnamed, fullname) => {
    vi.stubGlobal('localStorage', { getItem: () => null });
    vi.spyOn(appleSignIn, 'signIn').mockResolvedValue({ user: 'u1' });
    dispatch(setMyProfile(person(7)));
    const asked = serve({ body: { code: 12101 } });
    await linkAccount('apple', { qqScope: '', unnamed });
    expect(asked[0]?.body).toEqual({ apple_uid: 'u1', fullname });
    expect(getState().my_profile.apple_account).toEqual({
      user_id: 'u1',
      account_name: fullname ?? '',
    });
  });

  test('an identity is linked only to whom it was asked for', async () => {
    const proof = { oauth_consumer_key: 'key', access_token: 'token', openid: 'rain' };
    const options = { qqScope: '', unnamed: 'id' } as const;
    const signInOther = () => dispatch(setMyProfile(person(8)));

    dispatch(setMyProfile(person(7)));
    const inOutsideApp = serve({ body: { success: true, union_id: 'u1' } });
    vi.spyOn(qq, 'signIn').mockImplementation(async () => {
      signInOther();
      return proof;
    });
    await linkAccount('qq', options);
    expect(inOutsideApp).toEqual([]);

    dispatch(setMyProfile(person(7)));
    vi.mocked(qq.signIn).mockResolvedValue(proof);
    const inLookUp = serve({ body: { success: true, union_id: 'u1' }, meanwhile: signInOther });
    await linkAccount('qq', options);
    expect(inLookUp.map(({ path }) => path.split('/?')[0])).toEqual(['user/qq_union_id']);
    expect(getState().my_profile).toMatchObject({ id: 8 });
  });

  test('a link that is confirmed after signing out changes nobody', async () => {
    vi.stubGlobal('localStorage', { getItem: () => null });
    vi.spyOn(appleSignIn, 'signIn').mockResolvedValue({ user: 'u1' });
    dispatch(setMyProfile(person(7)));
    serve({ body: { code: 12101 }, meanwhile: () => dispatch(resetMyProfile()) });
    await linkAccount('apple', { qqScope: '', unnamed: 'id' });
    expect(getState().my_profile).toMatchObject({ id: -1 });
    expect(getState().my_profile.apple_account).toBeUndefined();
  });
});
