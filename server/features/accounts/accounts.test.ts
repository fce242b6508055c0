import { describe, expect, test, vi } from 'vitest';
import { useServer, type Json } from '../../testing';

const { client, signedIn, develop } = useServer();
vi.spyOn(console, 'log').mockImplementation(() => undefined);

type Mail = { to: string; kind: string; code: string };

async function mailedCode(email: string) {
  const mails: Mail[] = await develop('GET', 'mails');
  return mails.findLast(({ to }) => to === email)?.code ?? '';
}

const wrong = (code: string) => (code === '000000' ? '111111' : '000000');

describe('signing up', () => {
  const email = 'newcomer@corvala.test';
  const form = { username: 'newcomer', nickname: '新来的', email, password: 'secret-words' };

  test('with the mailed code opens a session', async () => {
    const ask = client();
    const askForCode = () => ask('POST', 'user/send_verification_code_to_sign_up/', { email });
    expect(await askForCode()).toMatchObject({ success: true });
    const again = await askForCode();
    expect(again.code).toBe(71105);
    expect(again.retry_after_seconds).toBeGreaterThan(50);

    const code = await mailedCode(email);
    const signUp = (verification_code: string) =>
      ask('POST', 'user/sign_up/?from=app1', { ...form, verification_code });
    expect((await signUp('')).code).toBe(81104);
    expect((await signUp(wrong(code))).code).toBe(81105);
    expect(await signUp(code)).toMatchObject({ code: 11106, username: 'newcomer' });
    expect((await ask('GET', 'user/login_status/')).code).toBe(12201);
    expect((await ask('GET', 'profile/?username=newcomer')).objects[0]).toMatchObject({
      nickname: '新来的',
      has_not_set_password: false,
    });
    await signedIn(email, 'secret-words');
  });

  test.each<[Json, number]>([
    [{ username: '' }, 11104],
    [{ username: 'a'.repeat(16) }, 11105],
    [{ username: 'new comer' }, 11101],
    [{ username: 'Listener' }, 11102],
    [{ nickname: '  ' }, 11202],
    [{ nickname: '长'.repeat(16) }, 11203],
    [{ email: '' }, 11302],
    [{ email: 'newcomer' }, 11303],
    [{ email: 'VIP@corvala.test' }, 11304],
    [{ password: '' }, 11402],
  ])('with %j is refused with %i', async (change, code) => {
    expect(await client()('POST', 'user/sign_up/', { ...form, ...change })).toMatchObject({ code });
  });

  test('a code can be guessed only a few times', async () => {
    const ask = client();
    await ask('POST', 'user/send_verification_code_to_sign_up/', { email });
    const code = await mailedCode(email);
    for (let guess = 0; guess < 5; guess++) {
      await ask('POST', 'user/sign_up/', { ...form, verification_code: wrong(code) });
    }
    expect(await ask('POST', 'user/sign_up/', { ...form, verification_code: code })).toMatchObject({
      code: 81105,
    });
  });
});

describe('passwords', () => {
  const words = { new_password: 'other-words', input_password_again: 'other-words' };

  test('a reset ends the open sessions but the asker’s', async () => {
    const [open, ask] = [await signedIn('listener'), client()];
    const email = 'listener@corvala.test';
    const mail = (to: string) =>
      ask('POST', 'user/send_verification_code_to_email/', { email: to });
    expect(await mail('nobody@corvala.test')).toMatchObject({ code: 71102 });
    expect(await mail(email)).toMatchObject({ success: true });
    const verification_code = await mailedCode(email);
    expect(
      await ask('POST', 'user/reset_password/', { email, verification_code, ...words }),
    ).toMatchObject({
      success: true,
    });
    expect((await open('GET', 'user/login_status/')).code).toBe(12202);
    const asker = await signedIn('listener', 'other-words');
    await asker('POST', 'user/send_verification_code_to_email/', { email });
    const again = { email, verification_code: await mailedCode(email), ...words };
    expect((await asker('POST', 'user/reset_password/', again)).success).toBe(true);
    expect((await asker('GET', 'user/login_status/')).code).toBe(12201);
  });

  test('a change asks for the old one and keeps this session alone', async () => {
    const [here, elsewhere] = [await signedIn('listener'), await signedIn('listener')];
    const change = (body: Json) => here('POST', 'user/change_password/', { ...words, ...body });
    expect((await client()('POST', 'user/change_password/', words)).code).toBe(15101);
    expect((await change({ old_password: '' })).code).toBe(81110);
    expect((await change({ old_password: 'wrong' })).code).toBe(81111);
    expect((await change({ old_password: 'corvala-dev', input_password_again: 'x' })).code).toBe(
      81109,
    );
    expect((await change({ old_password: 'corvala-dev' })).success).toBe(true);
    expect((await here('GET', 'user/login_status/')).code).toBe(12201);
    expect((await elsewhere('GET', 'user/login_status/')).code).toBe(12202);
  });
});

describe('outside identities', () => {
  test('sign up, come back, and can’t be left without another way in', async () => {
    const ask = client();
    const { code, data } = await ask('GET', 'user/login_by_wechat/?code=abc');
    expect(code).toBe(12107);
    const { username } = await ask('POST', 'user/sign_up_by_wechat/', data);
    expect((await ask('GET', `profile/?username=${username}`)).objects[0]).toMatchObject({
      nickname: data.nickname,
      has_not_set_password: true,
      wechat_account: { user_id: data.union_id },
    });
    expect(await ask('POST', 'user/sign_up_by_wechat/', data)).toMatchObject({ code: 12107 });
    expect(await client()('GET', 'user/login_by_wechat/?code=abc')).toMatchObject({
      code: 12101,
      username,
    });
    await ask('POST', 'user/bind_qq/', { union_id: 'qq-9', nickname: '小雨' });
    expect(await ask('POST', 'user/unbind_wechat/')).toMatchObject({ success: false, code: 15102 });
  });

  test('are bound to an account by its password or its session, once', async () => {
    const account = { username_or_email: 'listener', password: 'corvala-dev' };
    const identity = { union_id: 'qq-1', nickname: '小雨' };
    const ask = client();
    const bind = (body: Json) => ask('POST', 'user/bind_qq/', body);
    expect((await bind(identity)).code).toBe(15101);
    expect((await bind({ ...identity, ...account, password: 'wrong' })).code).toBe(12102);
    expect(await bind({ ...identity, ...account })).toMatchObject({
      code: 12101,
      username: 'listener',
    });
    expect((await bind({ ...identity, union_id: 'qq-2' })).code).toBe(11503);
    expect((await ask('POST', 'user/unbind_qq/')).success).toBe(true);
    expect((await ask('POST', 'user/unbind_qq/')).code).toBe(15301);
    expect((await (await signedIn('vip'))('POST', 'user/bind_qq/', identity)).code).toBe(12101);
  });
});

test('a removed account is gone, but staff accounts stay', async () => {
  const ask = await signedIn('listener');
  expect((await ask('POST', 'user/remove_account/')).success).toBe(true);
  expect((await ask('POST', 'user/remove_account/')).code).toBe(14001);
  expect((await ask('GET', 'profile/?username=listener')).objects).toMatchObject([
    { is_removed: true, signature: '' },
  ]);
  expect((await (await signedIn('staff'))('POST', 'user/remove_account/')).code).toBe(14002);
});
