import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { gone, press, says, shown } from './walk';

const shows = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage[name], key);
const root = async (page: Page) => JSON.parse((await stored(page, 'root')) ?? '{}');

/** Names of the calls to outside services, such as "qq.giveConsent". */
const calls = (page: Page) =>
  page.evaluate(() =>
    corvalaDevice!.calls.map(({ service, operation }) => `${service}.${operation}`),
  );

describe('the first launch', () => {
  test('asks for consent and starts the services only then', async () => {
    const page = await openApp({ consented: false });
    await press(page, '同意并开始使用');
    await shows(page, '请阅读并勾选协议');
    expect(await stored(page, '@system:agreed')).toBeUndefined();

    await page.getByRole('checkbox').click();
    await page.getByRole('link', { name: '《隐私政策》' }).click();
    await page.getByText('13.本政策的更新').scrollIntoViewIfNeeded();
    await gone(shown(page, '同意并开始使用'));
    await press(page, '返回');
    expect(await calls(page)).not.toContain('qq.giveConsent');

    await press(page, '同意并开始使用');
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
    await expect.poll(() => calls(page)).toContain('qq.giveConsent');
    await expect.poll(() => stored(page, '@system:agreed')).toBe('true');

    await page.reload();
    await expect.poll(() => calls(page)).toContain('qq.giveConsent');
    await gone(page.getByRole('dialog'));
  });

  test('offers no way to decline on an iPhone', async () => {
    const page = await openApp({ os: 'ios', consented: false });
    const buttons = page.getByRole('dialog').getByRole('button');
    await shows(page, '服务协议和隐私政策');
    await expect.poll(() => buttons.allInnerTexts()).toEqual(['同意并开始使用']);
    await page.getByRole('link', { name: '《服务协议》' }).click();
    await shows(page, '亲爱的岚栖用户：');
    await expect.poll(() => buttons.allInnerTexts()).toEqual(['返回']);
  });

  test('shows English listeners the terms in English', async () => {
    const page = await openApp({ locale: 'en-US', consented: false });
    await page.getByRole('link', { name: '"Terms of Service"' }).click();
    await shows(page, 'Dear Corvala user,');
    await press(page, 'Back');
    await page.getByRole('link', { name: '"Privacy Policy"' }).click();
    await shows(page, '1. How do we collect your information?');
    // An iPhone with three pixels to a point draws none of them that is higher.
    const texts = page.getByRole('dialog').locator('[dir=auto]');
    const heights = await texts.evaluateAll((all) => all.map((text) => text.clientHeight));
    expect(3 * Math.max(...heights)).toBeLessThan(16_384);
  });

  test('closes the app for who declines, and no key or touch gets past the question', async () => {
    const page = await openApp({ device: 'tablet', consented: false });
    await shows(page, '服务协议和隐私政策');
    await page.keyboard.press('Escape');
    await page.mouse.click(5, 5);
    await press(page, '退出App');
    await expect.poll(() => calls(page)).toContain('opener.exitApp');
    await shows(page, '请直接关闭App');
  });
});

describe('the language', () => {
  test.each([
    { locale: 'en-US', storage: {}, title: 'Terms of Service and Privacy Policy' },
    { locale: 'zh-TW', storage: {}, title: '服務協議和隱私政策' },
    {
      locale: 'en-US',
      storage: { root: { current_language: 'CHT', language_follows_system: false } },
      title: '服務協議和隱私政策',
    },
  ])('of a phone in $locale with $storage', async ({ locale, storage, title }) => {
    const page = await openApp({ locale, storage, consented: false });
    await shows(page, title);
  });

  test('of a tablet never follows the system', async () => {
    const page = await openApp({ device: 'tablet', locale: 'en-US', consented: false });
    await shows(page, '服务协议和隐私政策');
  });
});

const signedIn = {
  my_profile: { id: 7, nickname: '小岚', user: { username: 'xiaolan' } },
  teenage_mode: true,
};

describe('the user of the last launch', () => {
  test('is signed out when the server no longer knows the session', async () => {
    const page = await openApp({ storage: { root: signedIn } });
    await expect.poll(async () => (await root(page)).my_profile.id).toBe(-1);
    const { my_profile, teenage_mode } = await root(page);
    expect(my_profile.photo).toMatch(/default-avatar/);
    expect(teenage_mode).toBe(false);
  });

  test('stays signed in through errors, and is asked for again', async () => {
    const path = '/api/v1/user/login_status/';
    await server.rule({ path, body: { code: 12201, username: 'listener' } });
    await server.rule({ path, status: 502, body: { code: 1 }, times: 1 });
    const page = await openApp({ storage: { root: signedIn } });
    await expect.poll(async () => (await server.requests(path)).length).toBe(1);
    expect((await root(page)).my_profile.id).toBe(7);

    await expect.poll(async () => (await root(page)).my_profile.user.username).toBe('listener');
  });
});

const versionCheck = '/api/app/has_new_version/';
const newVersion = {
  has_new_version: true,
  latest_version: '6.4.0',
  show_notify: true,
  download_url: 'https://packages.test/corvala.apk',
  zivra_game_visible: true,
  alert: {
    message: '新版本来了',
    cancel_text: '以后再说',
    confirm_text: '立即更新',
    message_cht: '新版本來了',
    cancel_text_cht: '以後再說',
    confirm_text_cht: '立即更新',
  },
};
const hour = 60 * 60 * 1000;

describe('a newer version', () => {
  test('is offered twice on a tablet, 48 hours apart', async () => {
    await server.rule({ path: versionCheck, body: newVersion });
    const open = (hoursAgo: number, times: number) =>
      openApp({
        device: 'tablet',
        storage: {
          root: {
            server_latest_version: '6.4.0',
            version_tip_times: times,
            version_last_tip_time: Date.now() - hoursAgo * hour,
          },
        },
      });
    // The offers that are kept after the version check; the features are switched last.
    const tipsAfterCheck = async (page: Page) => {
      await expect.poll(async () => (await root(page)).zivra_game_visible).toBe(true);
      return (await root(page)).version_tip_times;
    };

    const late = await open(49, 1);
    await shows(late, '新版本来了');
    await press(late, '以后再说');
    await late.getByRole('dialog').waitFor({ state: 'hidden' });
    expect(await tipsAfterCheck(late)).toBe(2);
    expect(await tipsAfterCheck(await open(47, 1))).toBe(1);
    expect(await tipsAfterCheck(await open(100, 2))).toBe(2);
  });

  test('that is required leaves no other way on, however much there is to say of it', async () => {
    const message = `新版本来了${'\n修正了一个问题'.repeat(80)}`;
    const alert = { ...newVersion.alert, message };
    await server.rule({ path: versionCheck, body: { ...newVersion, must_update: true, alert } });
    const page = await openApp({ os: 'ios' });
    await says(page, /^新版本来了/);
    await expect
      .poll(() => page.getByRole('dialog').getByRole('button').allInnerTexts())
      .toEqual(['立即更新']);
    await page.keyboard.press('Escape');
    await press(page, '立即更新');
    await expect.poll(() => calls(page)).toContain('opener.open');
    await says(page, /^新版本来了/);
  });

  test('is never fetched over an open connection', async () => {
    const download_url = `${server.url}/download/corvala.apk`;
    await server.rule({ path: versionCheck, body: { ...newVersion, download_url } });
    const page = await openApp();
    await press(page, '立即更新');
    await shows(page, '下载失败，请重试');
    expect(await server.requests('/download')).toEqual([]);
  });

  test('is installed only when the whole package came and is ours', async () => {
    await server.rule({ path: versionCheck, body: { ...newVersion, must_update: true } });
    const page = await openApp();
    let status = 404;
    await page.route('https://packages.test/**', (route) =>
      route.fulfill({ status, body: 'package', headers: { 'Access-Control-Allow-Origin': '*' } }),
    );
    expectProblem(/packages\.test/);

    await press(page, '立即更新');
    await shows(page, '下载失败，请重试');
    expect(await calls(page)).not.toContain('installer.open');

    await page.getByText('下载失败，请重试').waitFor({ state: 'hidden' });
    status = 200;
    await page.evaluate(() => corvalaDevice!.answer('installer', 'open', false));
    await press(page, '立即更新');
    await shows(page, '下载失败，请重试');
    await expect.poll(() => calls(page)).toContain('installer.open');

    await press(page, '立即更新');
    await expect
      .poll(async () => (await calls(page)).filter((call) => call === 'installer.open').length)
      .toBe(2);
  });

  test('and the features it names are switched on without any alert text', async () => {
    await server.rule({
      path: versionCheck,
      body: { has_new_version: true, must_update: true, zivra_game_visible: true },
    });
    const page = await openApp();
    await expect.poll(async () => (await root(page)).zivra_game_visible).toBe(true);
    expect((await root(page)).chat_yinyin_visible).not.toBe(true);
    expect(await stored(page, '@read:has_read_last_update')).toBeUndefined();
    expect(await server.requests(versionCheck)).toHaveLength(1);
  });
});

test.each(['phone', 'tablet'] as const)(
  'the legal documents open as pages on a %s',
  async (device) => {
    const page = await openApp({ device, path: '/app/FullScreenUserAgreement' });
    await shows(page, '亲爱的岚栖用户：');
  },
);
