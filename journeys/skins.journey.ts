import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { follow, gone, holdAnswers, pathOf } from './walk';

const skin = (page: Page, name: string) => page.getByRole('radio', { name });
const stored = (page: Page) => page.evaluate(() => localStorage.getItem('@system:app_theme'));
/** The skin's pictures, in the pages and falling over them. */
const pictures = (page: Page) => page.locator('[aria-hidden] img[src^="blob:"]');

/** Opens the list of skins above the home page. */
async function openSkins(user?: string) {
  const page = await openApp({ user, path: '/app/AppThemes', storage: await profileOf(user) });
  await skin(page, '雪夜归灯').waitFor();
  return page;
}

async function profileOf(username?: string) {
  if (!username) return {};
  const reply = await fetch(`${server.url}/api/v1/profile/?username=${username}`);
  const { objects } = (await reply.json()) as { objects: object[] };
  return { root: { my_profile: objects[0] } };
}

describe('skins on the phone', () => {
  test('a member puts one on, keeps it over a restart, and takes it off', async () => {
    const page = await openSkins('vip');
    await expect.poll(() => skin(page, '不使用主题').getAttribute('aria-checked')).toBe('true');
    await skin(page, '荷塘小暑').tap();
    await page.getByText('应用主题成功').waitFor();
    await expect.poll(() => pictures(page).count()).toBeGreaterThan(10);

    await server.clearRequests();
    await page.goto('/?device=phone&os=android');
    await expect.poll(() => pictures(page).count()).toBeGreaterThan(10);
    expect(await server.requests('/media/skins')).toEqual([]);

    await page.goto('/app/AppThemes?device=phone&os=android');
    await expect.poll(() => skin(page, '荷塘小暑').getAttribute('aria-checked')).toBe('true');
    await skin(page, '不使用主题').tap();
    await page.getByText('设置成功').waitFor();
    await gone(pictures(page));
    await expect.poll(() => stored(page)).toBeNull();
  });

  test('signing out takes it off', async () => {
    const page = await openSkins('vip');
    await skin(page, '雪夜归灯').tap();
    await page.getByText('应用主题成功').waitFor();
    await expect.poll(() => stored(page)).not.toBeNull();

    // The session ends on the server, which the app finds out at its next start.
    await page.context().clearCookies();
    await page.goto('/?device=phone&os=android');
    await expect.poll(() => stored(page)).toBeNull();
    await gone(pictures(page));
  });

  test('one that comes on after its page was left closes no other page', async () => {
    const page = await openSkins('vip');
    await follow(page, '/app/Settings');
    await follow(page, '/app/AppThemes');
    const release = await holdAnswers(page, '/media/skins/snow_lantern/page.svg');
    await skin(page, '雪夜归灯').last().tap();
    await page.getByText(/正在应用主题/).waitFor();
    await page.goBack();
    release();
    await page.getByText('应用主题成功').waitFor();
    await expect.poll(() => pathOf(page)).toBe('/app/Settings');
  });

  test('others are asked to sign in, or led to the membership', async () => {
    const guest = await openSkins();
    await skin(guest, '雪夜归灯').tap();
    await guest.getByText('您尚未登录，请先登录/注册').waitFor();

    const listener = await openSkins('listener');
    await skin(listener, '雪夜归灯').tap();
    await expect.poll(() => new URL(listener.url()).pathname).toMatch(/SubscribeVip$/);
    expect(await server.requests('/media/skins/snow_lantern/page')).toEqual([]);
  });

  test('a download that breaks off changes nothing, and can be tried again', async () => {
    const page = await openSkins('vip');
    await server.rule({ path: '/media/skins/whale_song/page.svg', drop: true });
    await skin(page, '星海鲸歌').tap();
    await page.getByText('发生错误，请检查网络并重试').waitFor();
    expect(await stored(page)).toBeNull();
    await gone(pictures(page));

    await page.getByRole('button', { name: '好', exact: true }).tap();
    await server.clearRules();
    await server.clearRequests();
    await skin(page, '星海鲸歌').tap();
    await page.getByText('应用主题成功').waitFor();
    expect(await server.requests('/media/skins/whale_song/home_sky')).toEqual([]);
  });
});
