import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import {
  answer,
  field,
  follow,
  gone,
  holdAnswers,
  pathOf,
  press,
  says,
  shown,
  signIn,
} from './walk';

const password = 'corvala-dev';

async function fill(page: Page, entries: Record<string, string>) {
  for (const [name, text] of Object.entries(entries)) await field(page, name).fill(text);
}

/** Sets what the next call of an outside service answers. */
const outside = (page: Page, service: string, operation: string, value: unknown) =>
  page.evaluate(([s, o, v]) => globalThis.corvalaDevice!.answer(s as string, o as string, v), [
    service,
    operation,
    value,
  ] as const);

const qqIdentity = { oauth_consumer_key: 'key', access_token: 'token', openid: 'rain' };

const profileId = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('root') ?? '{}').my_profile?.id ?? -1);

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('the My page asks to sign in, and becomes the listener’s own', async () => {
    const page = await openApp({ device, path: '/app/MyPage' });
    await fill(page, { 岚栖号或邮箱: 'listener', 密码: 'wrong' });
    await press(page, '登录');
    await answer(page, '邮箱/岚栖号或密码错误，请检查');

    await page.getByRole('checkbox').click();
    await server.clearRequests();
    await press(page, '登录');
    await says(page, '请先仔细阅读并同意《服务协议》');
    expect(await server.requests('/api/v1/user/')).toEqual([]);
    await page.getByRole('checkbox').press('Space');

    await signIn(page);
    await says(page, '听雨的人');
    await page.reload();
    await says(page, '听雨的人');
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(password);
  });

  test('a new account takes a mailed code', async () => {
    const email = 'newcomer@corvala.test';
    const page = await openApp({ device, path: '/app/MyPage' });
    await press(page, '还没有账号？点此注册');
    await press(page, '获取验证码');
    await answer(page, '请输入邮箱');
    await fill(page, { '岚栖号（限英文和数字）': 'listener', 昵称: '新来的', 邮箱地址: email });
    await press(page, '获取验证码');
    await page.getByRole('timer').waitFor();
    await fill(page, { 邮箱验证码: await server.mailedCode(email), 密码: 'secret-words' });
    await press(page, '注册');
    await answer(page, '岚栖号已存在，请更换一个');
    await field(page, '岚栖号（限英文和数字）').fill('newcomer');
    await press(page, '注册');
    await says(page, '新来的');
    expect(pathOf(page)).toBe('/app/MyPage');
  });

  test('somebody new from another service gets an account, and is known the next time', async () => {
    const page = await openApp({ device, path: '/app/FullScreenLogin' });
    await outside(page, 'qq', 'signIn', qqIdentity);
    await press(page, 'QQ登录');
    await page.getByRole('heading', { name: /^您好，/ }).waitFor();
    expect(page.url()).not.toContain('rain');
    await page.reload();
    await says(page, '欢迎回到岚栖');

    await outside(page, 'qq', 'signIn', qqIdentity);
    await press(page, 'QQ登录');
    await press(page, '确定创建');
    await expect.poll(() => profileId(page)).toBeGreaterThan(-1);
    await expect.poll(() => pathOf(page)).toBe('/app');

    const again = await openApp({ device, path: '/app/MyPage' });
    await outside(again, 'qq', 'signIn', qqIdentity);
    await press(again, 'QQ登录');
    await says(again, '岚栖号：暂未设置');
  });

  test('a forgotten password is replaced with a mailed code', async () => {
    const email = 'listener@corvala.test';
    const page = await openApp({ device, path: '/app/MyPage' });
    await press(page, '忘记?');
    await press(page, '确定修改');
    await expect.poll(() => page.getByRole('alert').count()).toBe(4);
    await field(page, '请输入邮箱').fill(email);
    await press(page, '获取验证码');
    await page.getByRole('timer').waitFor();
    await fill(page, {
      请输入验证码: await server.mailedCode(email),
      新密码: 'other-words',
      再次输入新密码: 'other-words',
    });
    await press(page, '确定修改');
    await answer(page, '请妥善保管您的新密码');
    await fill(page, { 岚栖号或邮箱: email, 密码: 'other-words' });
    await press(page, '登录');
    await says(page, '听雨的人');
  });

  test('the password changes for whoever knows the old one', async () => {
    const page = await openApp({ device, path: '/app/Settings', user: 'listener' });
    await press(page, '修改密码');
    const words = { 新密码: 'other-words', 再次输入新密码: 'other-words' };
    await fill(page, { 请输入旧密码: 'wrong', ...words });
    await press(page, '确定修改');
    await answer(page, '验证不通过，旧密码不正确');
    await field(page, '请输入旧密码').fill(password);
    await press(page, '确定修改');
    await answer(page, '请妥善保管您的新密码');
    await expect.poll(() => pathOf(page)).toBe('/app/Settings');
  });

  test('another service is linked and unlinked', async () => {
    const page = await openApp({ device, path: '/app/SocialAccounts', user: 'listener' });
    await outside(page, 'wechat', 'isInstalled', true);
    await outside(page, 'wechat', 'signIn', { code: 'abc', state: '1234' });
    await press(page, '立即绑定 微信账号');
    await answer(page, '微信登录操作有误，请稍后重试');
    expect(await server.requests('/api/v1/user/wechat_union_id')).toEqual([]);

    await outside(page, 'qq', 'signIn', qqIdentity);
    await press(page, '立即绑定 QQ账号');
    await press(page, '解绑 QQ账号');
    await press(page, '再看看');
    await press(page, '解绑 QQ账号');
    await press(page, '确定');
    await shown(page, '立即绑定 QQ账号').waitFor();
  });

  test('a removed account is gone with its talks, whatever arrives late', async () => {
    const talkOf = (userId: number) => `@corvala/yinyin/history/v1/${userId}`;
    const talk = [{ id: 'a', role: 'user', content: '别告诉别人' }];
    const storage = { [talkOf(1)]: talk, [talkOf(11)]: talk };
    const page = await openApp({ device, path: '/app/Settings', user: 'listener', storage });
    await press(page, '注销账号');
    await page.getByText(/^\* 注意：注销账号/).waitFor();
    await press(page, '注销账号');
    await press(page, '注销');
    await press(page, '取消');
    await press(page, '注销账号');
    await press(page, '注销');
    await says(page, '再次确认');
    await page.keyboard.press('Escape');
    await gone(page.getByRole('dialog'));
    expect(await server.requests('/api/v1/user/remove_account')).toEqual([]);

    await press(page, '注销账号');
    await press(page, '注销');
    await press(page, '确定');
    await says(page, '注销成功');
    const talks = () =>
      page.evaluate(() => Object.keys(localStorage).filter((one) => /yinyin/.test(one)));
    await expect.poll(talks).toEqual([talkOf(11)]);
    await answer(page, '注销成功', '好');
    await says(page, '欢迎回到岚栖');
    await page.reload();
    await says(page, '欢迎回到岚栖');
    expect(await profileId(page)).toBe(-1);
  });
});

test('a look at the sign-in empties no sign-up on a tablet, but an account that opens does', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/MyPage' });
  await press(page, '还没有账号？点此注册');
  await fill(page, { 昵称: '新来的', 密码: 'secret-words' });
  await press(page, '已有账号？点此登录');
  await says(page, '欢迎回到岚栖');
  await expect.poll(() => page.title()).not.toContain('欢迎来到岚栖');
  await press(page, '还没有账号？点此注册');
  await expect.poll(() => field(page, '昵称').inputValue()).toBe('新来的');
  await expect.poll(() => field(page, '密码').inputValue()).toBe('secret-words');

  await press(page, '已有账号？点此登录');
  await signIn(page);
  await press(page, '设置');
  await press(page, '登出');
  await press(page, '还没有账号？点此注册');
  await says(page, '欢迎来到岚栖');
  for (const name of ['昵称', '密码'])
    await expect.poll(() => field(page, name).inputValue()).toBe('');
});

test('whoever was asked to sign in returns to where they were', async () => {
  const page = await openApp({ path: '/app/album/12' });
  const line = page.getByRole('textbox').first();
  await line.fill('好听');
  await line.press('Enter');
  await press(page, '前往登录/注册');
  await signIn(page);
  await expect.poll(() => pathOf(page)).toBe('/app/album/12');
  await expect.poll(() => profileId(page)).toBe(1);
});

test.each(['phone', 'tablet'] as const)(
  'a page of the listener’s own asks to sign in first on a %s, and shows after it',
  async (device) => {
    const page = await openApp({ device, path: '/app/PersonalData' });
    await press(page, '前往登录');
    await signIn(page);
    await says(page, 'listener@corvala.test');
    expect(pathOf(page)).toBe('/app/PersonalData');
  },
);

const email = 'newcomer@corvala.test';
const entries = { '岚栖号（限英文和数字）': 'newcomer', 昵称: '新来的', 邮箱地址: email };

async function fillIn(page: Page) {
  await press(page, '还没有账号？点此注册');
  await fill(page, entries);
  await press(page, '获取验证码');
  await page.getByRole('timer').waitFor();
  await fill(page, { 邮箱验证码: await server.mailedCode(email), 密码: password });
}

test('who has signed up can read that the account is ready, though its page has closed', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/FullScreenLogin' });
  await fillIn(page);
  await server.rule({ path: '/api/v1/profile/', body: { objects: [] } });
  await press(page, '注册');
  await expect.poll(() => pathOf(page)).toBe('/app');
  await gone(page.getByRole('dialog'));
  await says(page, '账号已就绪，请登录');
});

describe('an account whose sign-up got no answer', () => {
  const path = '/api/v1/user/sign_up/';

  test.each(['phone', 'tablet'] as const)('opens by its password on a %s', async (device) => {
    const page = await openApp({ device, path: '/app/MyPage' });
    await fillIn(page);
    await server.rule({ path, drop: 'answer' });
    await server.rule({ path: '/api/v1/user/login/', drop: true });
    await press(page, '注册');
    await answer(page, '网络有误，请稍后重试');
    await server.clearRules();
    // An older account with the same password isn't the one that was asked for.
    await fill(page, { 邮箱地址: 'listener@corvala.test' });
    await press(page, '注册');
    await answer(page, '岚栖号已存在，请更换一个');
    await fill(page, { 邮箱地址: email });
    await press(page, '注册');
    await says(page, '新来的');
    expect(pathOf(page)).toBe('/app/MyPage');
  });

  test('takes nobody in who has gone on', async () => {
    const page = await openApp({ path: '/app/MyPage' });
    await fillIn(page);
    let lose = () => {};
    const isLost = new Promise<void>((resolve) => (lose = resolve));
    await page.route(`**${path}*`, async (route) => {
      await route.fetch();
      await isLost;
      await route.abort();
    });
    expectProblem(/sign_up/);
    await press(page, '注册');
    await press(page, '返回');
    await says(page, '欢迎回到岚栖');
    const failure = page.waitForEvent('requestfailed');
    lose();
    await failure;
    await page.context().clearCookies();
    await signIn(page);
    await says(page, '听雨的人');
    expect(await server.requests('/api/v1/user/login/')).toHaveLength(1);
  });
});

test('a slow server gets one request, and a broken one is told of', async () => {
  const page = await openApp({ path: '/app/MyPage' });
  await server.rule({ path: '/api/v1/user/login/', status: 502, body: '<html>' });
  const release = await holdAnswers(page, '/api/v1/user/login/');
  await signIn(page);
  await press(page, '登录');
  await press(page, '登录');
  release();
  await answer(page, '网络有误，请稍后重试');
  expect(await server.requests('/api/v1/user/login/')).toHaveLength(1);

  await server.clearRules();
  await server.rule({ path: '/api/v1/profile/', body: { objects: [] }, times: 1 });
  await press(page, '登录');
  await answer(page, '网络有误，请稍后重试');
  expect(await profileId(page)).toBe(-1);
  await press(page, '登录');
  await says(page, '听雨的人');
});

test('a profile that arrives after signing out signs nobody in again', async () => {
  const page = await openApp({ path: '/app/Settings', user: 'listener' });
  const release = await holdAnswers(page, '/api/v1/profile/');
  const profile = page.waitForResponse(/\/profile\//);
  await page.reload();
  await press(page, '登出');
  await says(page, '欢迎回到岚栖');
  release();
  await (await profile).finished();
  expect(await profileId(page)).toBe(-1);
  await page.reload();
  await says(page, '欢迎回到岚栖');
});

test('a sign-out that the server didn’t do is told of, and a second press asks nothing', async () => {
  const page = await openApp({ path: '/app/Settings', user: 'listener' });
  await server.rule({ path: '/api/v1/user/logout/', status: 502, delay_ms: 500, times: 1 });
  await press(page, '登出', 'twice');
  await answer(page, '网络有误，请稍后重试');
  expect(await server.requests('/api/v1/user/logout/')).toHaveLength(1);
  await page.reload();
  await press(page, '登出');
  await says(page, '欢迎回到岚栖');
  expect(pathOf(page)).toBe('/app/MyPage');
});

test('a late answer of another service leaves the listener where they are', async () => {
  const page = await openApp({ path: '/app/MyPage' });
  await outside(page, 'qq', 'signIn', qqIdentity);
  await server.rule({
    path: '/api/v1/user/login_by_qq/',
    body: { code: 12107, data: { union_id: 'rain' } },
  });
  const release = await holdAnswers(page, '/api/v1/user/login_by_qq/');
  await press(page, 'QQ登录');
  await says(page, '正在登录中');
  await follow(page, '/app/album/12');
  release();
  await page.getByText('正在登录中').waitFor({ state: 'hidden' });
  await page.getByRole('textbox').first().fill('好听');
  expect(pathOf(page)).toBe('/app/album/12');
});

test('an identity that was offered to one listener is not the next one’s', async () => {
  const page = await openApp({ path: '/app/album/12' });
  const line = page.getByRole('textbox').first();
  await line.waitFor();
  const albumTab = await page.getByRole('tab', { selected: true }).last().textContent();
  await page.getByRole('tab', { name: '我的' }).click();
  await outside(page, 'qq', 'signIn', qqIdentity);
  await press(page, 'QQ登录');
  await shown(page, '确定创建').waitFor();

  await page.getByRole('tab', { name: albumTab! }).click();
  await line.fill('好听');
  await line.press('Enter');
  await press(page, '前往登录/注册');
  await signIn(page);
  await page.getByRole('tab', { name: '我的' }).click();
  await says(page, '听雨的人');
  expect(pathOf(page)).toBe('/app/MyPage');
});

test('the word of a new password closes its own page only', async () => {
  const page = await openApp({ path: '/app/Settings', user: 'listener' });
  await press(page, '修改密码');
  const words = { 新密码: 'other-words', 再次输入新密码: 'other-words' };
  await fill(page, { 请输入旧密码: password, ...words });
  await press(page, '确定修改');
  await says(page, '请妥善保管您的新密码');
  await page.goBack();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await press(page, '修改密码');
  await field(page, '请输入旧密码').waitFor();
});

test('whoever leaves before the new password is set hears of it all the same', async () => {
  const page = await openApp({ path: '/app/Settings', user: 'listener' });
  await press(page, '修改密码');
  const words = { 新密码: 'other-words', 再次输入新密码: 'other-words' };
  await fill(page, { 请输入旧密码: password, ...words });
  const release = await holdAnswers(page, '/api/v1/user/change_password/');
  const sending = page.waitForRequest(/change_password/);
  await press(page, '确定修改');
  await sending;
  await page.goBack();
  await field(page, '请输入旧密码').waitFor({ state: 'detached' });
  release();
  await answer(page, '请妥善保管您的新密码');
  expect(pathOf(page)).toBe('/app/Settings');
});
