import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { table } from '@/pad/routes/table';
import { expectProblem, openApp, server } from './harness';
import {
  follow,
  gone,
  pagesByStack,
  pathOf,
  press,
  pressable,
  restOfPages,
  shown,
  swipeLeft,
  visitPages,
} from './walk';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const isFocused = (page: Page, name: string) => tab(page, name).getAttribute('aria-selected');
const open = (path: string, more = {}) => openApp({ device: 'tablet', path, ...more });

test('the sections turn by press and swipe, and the browser retraces the way', async () => {
  const page = await open('/app');
  await tab(page, '听曲').click();
  await expect.poll(() => pathOf(page)).toBe('/app/Work');
  await shown(page, '搜索').waitFor();
  await swipeLeft(page);
  await expect.poll(() => isFocused(page, '探索')).toBe('true');
  await page.getByText('从音乐到生活之道').waitFor();
  await tab(page, '我的').click();
  await shown(page, '设置').first().click();
  await expect.poll(() => pathOf(page)).toBe('/app/Settings');

  await page.goBack();
  await expect.poll(() => pathOf(page)).toBe('/app/MyPage');
  await page.goBack();
  await expect.poll(() => isFocused(page, '探索')).toBe('true');
  await page.goForward();
  await page.goForward();
  await expect.poll(() => pathOf(page)).toBe('/app/Settings');
  await page.reload();
  await press(page, '返回');
  await expect.poll(() => pathOf(page)).toBe('/app/MyPage');
});

test('a section pressed while a swipe still glides stays', async () => {
  const page = await open('/app');
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await tab(page, '听曲').click();
  await swipeLeft(page);
  await tab(page, '我的').dispatchEvent('click');
  await restOfPages(page);
  expect(await isFocused(page, '我的')).toBe('true');
  expect(pathOf(page)).toBe('/app/MyPage');
});

test('a press is carried out even when the table of all pages comes late', async () => {
  const page = await open('/app');
  const table = /\/wholeTable-[^/]*\.js/;
  await page.route(table, (route) => route.abort());
  expectProblem(table);
  await page.reload();
  await page.getByText('岚栖到底是个怎样的团队？').click();
  await page.waitForEvent('requestfailed');
  await page.unroute(table);
  await expect.poll(() => pathOf(page)).toBe('/app/AboutUs');
  await tab(page, 'AI生命体').waitFor();
});

test('a press on the section that shows returns to its first page', async () => {
  const page = await open('/app/WorksAlbums');
  await shown(page, '返回').waitFor();
  await tab(page, '首页').click();
  await tab(page, '听曲').click();
  await expect.poll(() => pathOf(page)).toBe('/app/WorksAlbums');
  await tab(page, '听曲').click();
  await expect.poll(() => pathOf(page)).toBe('/app/Work');
});

test('links open their page above the home page, and unsound ones the home page alone', async () => {
  const page = await open('/app/album/12');
  await press(page, '返回');
  await expect.poll(() => pathOf(page)).toBe('/app');
  await follow(page, '/app/album/..%2Fuser%2Flogout');
  await expect.poll(() => pathOf(page)).toBe('/app');
  expect(await server.requests('/api/v1/user/logout')).toEqual([]);
  await gone(shown(page, '返回'));
});

test('the language changes every title at once', async () => {
  const page = await open('/app/Settings');
  await press(page, '语言设置');
  await page.getByRole('option', { name: '中文（繁）' }).click();
  await tab(page, '聽曲').waitFor();
  await page.getByText('設定', { exact: true }).first().waitFor();
  await press(page, '語言設定');
  await pressable(page.getByRole('option').first());
  await page.mouse.click(300, 600);
  await gone(page.getByRole('option'));
  await page.reload();
  await tab(page, '聽曲').waitFor();
});

test('a lost connection costs the sections nothing, and what it kept away comes later', async () => {
  const page = await open('/app/Settings');
  await page.route(/LanguageDropdown/, (route) => route.abort());
  expectProblem(/LanguageDropdown/);
  await press(page, '语言设置');
  await page.waitForEvent('requestfailed');
  await page.unroute(/LanguageDropdown/);
  await page.getByRole('option', { name: '中文（繁）' }).waitFor();
});

test('the pages about the company are switched from the top bar', async () => {
  const page = await open('/app/AboutUs');
  await tab(page, 'AI生命体').click();
  await expect.poll(() => isFocused(page, 'AI生命体')).toBe('true');
  await swipeLeft(page);
  await expect.poll(() => isFocused(page, '发展历史')).toBe('true');
  await gone(tab(page, '首页'));
  await page.reload();
  await expect.poll(() => isFocused(page, '发展历史')).toBe('true');
});

describe('every page opens by its address with its title and a way back', () => {
  test.each(pagesByStack(table))('$name', async (pages) => {
    const page = await open('/app');
    await tab(page, '首页').waitFor();
    // The sign-up with an identity of another service starts at the sign-in, which is shown in its
    // place.
    await visitPages(page, table, pages, (row) => !row.extras?.provider);
  });
});
