import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import type { PageRow } from '@/core/navigation/table';
import { table } from '@/phone/routes/table';
import { expectProblem, openApp, server } from './harness';
import { follow, gone, pagesByStack, pathOf, placeOf, press, shown, visitPages } from './walk';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const isFocused = (page: Page, name: string) => tab(page, name).getAttribute('aria-selected');

test('the bottom tabs keep their pages, and the browser retraces the way', async () => {
  const page = await openApp({ path: '/app/Settings' });
  await heading(page, '设置').first().waitFor();
  await tab(page, '听曲').click();
  await expect.poll(() => pathOf(page)).toBe('/app/WorkTopTabs');
  await tab(page, '我的').click();
  await expect.poll(() => pathOf(page)).toBe('/app/Settings');
  // The browser goes back to the tab that showed before, not to the page below this one.
  await page.goBack();
  await expect.poll(() => isFocused(page, '听曲')).toBe('true');
  await tab(page, '探索').click();
  await expect.poll(() => pathOf(page)).toBe('/app/Discover');
  await page.goBack();
  await expect.poll(() => isFocused(page, '听曲')).toBe('true');
  await page.goForward();
  await expect.poll(() => isFocused(page, '探索')).toBe('true');
  await page.reload();
  await expect.poll(() => isFocused(page, '探索')).toBe('true');
  await page.goBack();
  await page.goBack();
  await expect.poll(() => pathOf(page)).toBe('/app/Settings');
  await tab(page, '我的').click();
  await expect.poll(() => pathOf(page)).toBe('/app/MyPage');
});

describe('each page opens by its address, with its title and a way back', () => {
  test.each(pagesByStack(table))('$name', async (pages) => {
    const page = await openApp();
    await tab(page, '柘苓').waitFor();
    // The sign-up with an identity of another service starts at the sign-in, which is shown in its
    // place.
    const hasBack = ({ header, extras }: PageRow) => Boolean(header) && !extras?.provider;
    await visitPages(page, table, pages, hasBack);
  });
});

test('a link opens its page above the home page, an unsound one the home page alone', async () => {
  const page = await openApp({ path: '/app/album/15' });
  await expect.poll(() => isFocused(page, '柘苓')).toBe('true');
  await press(page, '返回');
  await expect.poll(() => pathOf(page)).toBe('/app');
  await tab(page, '体验').waitFor();

  await follow(page, '/app/short_video_comp/14/portrait/3');
  await gone(tab(page, '听曲'));

  await follow(page, '/app/album/..%2Fuser%2Flogin_status');
  await tab(page, '体验').waitFor();
  expect(await server.requests('/api/v1/album/')).not.toContainEqual(
    expect.objectContaining({ path: expect.stringContaining('login_status') }),
  );
});

test('a page linked into another tab leaves a way to that tab’s first page', async () => {
  const page = await openApp({ path: '/app/music_cards' });
  await expect.poll(() => isFocused(page, '探索')).toBe('true');
  await tab(page, '探索').click();
  await expect.poll(() => pathOf(page)).toBe('/app/Discover');
});

test('the keyboard goes on where it left a page', async () => {
  const page = await openApp({ path: '/app/Discover' });
  const story = shown(page, /^渡口来信/);
  await story.press('Enter');
  await shown(page, '返回').press('Enter');
  await expect.poll(() => pathOf(page)).toBe('/app/Discover');
  await expect.poll(() => story.evaluate((part) => part === document.activeElement)).toBe(true);
});

test('the keyboard comes to a list’s first row, and to none beneath the player', async () => {
  const page = await openApp({ path: '/app/WorkTopTabs' });
  const first = shown(page, /^旧书店，天亮以前/);
  await first.waitFor();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 3000);
  await expect.poll(async () => (await first.boundingBox())?.y).toBeLessThan(-1000);
  await shown(page, '搜索').focus();
  await page.keyboard.press('Tab');
  await expect.poll(() => first.evaluate((part) => part === document.activeElement)).toBe(true);
  const player = await placeOf(shown(page, '播放列表'));
  for (let row = 0; row < 15; row++) {
    await page.keyboard.press('Tab');
    const lowest = () =>
      page.evaluate(() => document.activeElement!.getBoundingClientRect().bottom);
    await expect.poll(lowest).toBeLessThanOrEqual(player.y);
  }
});

test('pictures that a lost connection kept away come when it is back', async () => {
  const page = await openApp({ path: '/app/Animations?in=MyPageTab' });
  await page.route('**/media/pictures/**', (route) => route.abort());
  expectProblem(/media.pictures/);
  await page.reload();
  await heading(page, '动画放映厅').waitFor();
  await page.getByText('山海快递').first().waitFor();
  const pictures = page.locator('img[src*="/media/pictures/"]');
  await gone(pictures);

  // Pages whose code comes ahead may miss it now.
  expectProblem(/ERR_INTERNET_DISCONNECTED/);
  await page.context().setOffline(true);
  await page.unroute('**/media/pictures/**');
  await page.context().setOffline(false);
  await expect
    .poll(() => pictures.first().evaluate((part: HTMLImageElement) => part.naturalWidth))
    .toBeGreaterThan(0);
});

test('the language changes at once, and follows the system when it is told to', async () => {
  const page = await openApp({ locale: 'en-US' });
  await tab(page, 'Listen').waitFor();
  await press(page, 'Choose language');
  const traditional = page.getByRole('menuitem', { name: '中文（繁）' });
  await expect.poll(() => traditional.isDisabled()).toBe(true);
  await page.getByRole('switch', { name: 'Auto' }).click();
  await traditional.click();
  await tab(page, '聽曲').waitFor();
  await tab(page, '體驗').waitFor();
  await expect.poll(() => page.locator('html').getAttribute('lang')).toBe('zh-Hant');

  await page.reload();
  await press(page, '選擇語言');
  await page.getByRole('switch').click();
  await tab(page, 'Experience').waitFor();
});

test('the tabs within a page are part of its address', async () => {
  const page = await openApp({ path: '/app/AboutUs' });
  await tab(page, '核心团队').click();
  await expect.poll(() => pathOf(page)).toBe('/app/AboutUs?screen=OurTeam');
  await page.reload();
  await expect.poll(() => isFocused(page, '核心团队')).toBe('true');
  await press(page, '返回');
  await expect.poll(() => pathOf(page)).toBe('/app');
});

test('a search takes its text along, and one of blanks goes nowhere', async () => {
  const page = await openApp({ path: '/app/WorkTopTabs' });
  const field = page.getByRole('textbox', { name: '搜索' });
  await press(page, '搜索');
  await field.fill('   ');
  await field.press('Enter');
  await gone(field);
  expect(pathOf(page)).toBe('/app/WorkTopTabs');

  await press(page, '搜索');
  await field.fill('  a&b #1?  ');
  await field.press('Enter');
  await expect.poll(() => pathOf(page)).toBe('/app/WorkSearch?searchText=a%26b%20%231%3F');

  // The next one is a press on a recommended word, and then on what was searched before.
  const searched = () => new URL(page.url()).searchParams.get('searchText');
  for (const text of ['三幕庭院', 'a&b #1?']) {
    await press(page, '取消');
    await press(page, '搜索');
    await press(page, text);
    await expect.poll(searched).toBe(text);
  }
});

test('the app itself is shared by its link, and through WeChat once signed in', async () => {
  const page = await openApp();
  await press(page, '分享 App');
  await page.getByRole('menuitem', { name: '复制链接' }).click();
  await page.getByText('复制成功').waitFor();
  await gone(page.getByRole('menu'));

  await page.evaluate(() => window.corvalaDevice?.answer('wechat', 'isInstalled', true));
  await press(page, '分享 App');
  await page.getByRole('menuitem', { name: '发给微信好友' }).click();
  await page.getByText('前往登录/注册').click();
  await heading(page, '登录').first().waitFor();
  expect(await server.requests('/api/app/share_info/')).toEqual([]);
});
