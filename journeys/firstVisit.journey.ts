import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { follow, holdAnswers } from './walk';

/** Looks at every frame from now on; the result tells how the server's pictures came in. */
const watchPictures = (page: Page) =>
  page.evaluateHandle(() => {
    const opacities = new Map<HTMLImageElement, number[]>();
    function look() {
      for (const picture of document.querySelectorAll<HTMLImageElement>('img[src*="/media/"]')) {
        const seen = opacities.get(picture) ?? [];
        opacities.set(picture, [...seen, Number(getComputedStyle(picture).opacity)]);
      }
      requestAnimationFrame(look);
    }
    look();
    return opacities;
  });

test('covers fade in once, and never show before that', async () => {
  const page = await openApp();
  await server.rule({ path: '/media/pictures/*', delay_ms: 300 });
  const opacities = await watchPictures(page);
  await follow(page, '/app/OSTAlbums');

  const read = () => opacities.evaluate((found) => [...found.values()]);
  const fadedIn = (seen: number[]) => seen[0] === 0 && seen.at(-1) === 1;
  await expect.poll(async () => (await read()).filter(fadedIn).length).toBeGreaterThan(3);
  const fallen = (await read()).filter((seen) => seen.some((value, at) => value < seen[at - 1]!));
  expect(fallen).toEqual([]);
});

test.each([
  ['phone', { 听曲: '单曲表', 探索: '从音乐到生活之道', 岚铺: '购物车', 我的: '登录' }],
  ['tablet', { 听曲: '搜索', 探索: '从音乐到生活之道', 我的: '登录' }],
] as const)('the tabs of a %s open at once, as their code is there', async (device, parts) => {
  const page = await openApp({ device });
  const scripts = () =>
    page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .map(({ name }) => name)
        .join(),
    );
  // The last tab's. Other pages come ahead too, and are kept back here.
  await expect.poll(scripts).toContain('/MyPage-');
  expectProblem(/ERR_FAILED.*\.js/);
  await page.route('**/*.js', (route) => route.abort());
  for (const [tab, part] of Object.entries(parts)) {
    await page.getByRole('tab', { name: tab, exact: true }).click();
    const found = page.getByText(part, { exact: true }).or(page.getByLabel(part, { exact: true }));
    await found.filter({ visible: true }).first().waitFor();
  }
});

test('a page asks once for its content, while its code is still on the way', async () => {
  const page = await openApp();
  const release = await holdAnswers(page, '/_expo/static/js/web/Album-');
  await server.clearRequests();
  await page.goto('/app/album/12?device=phone');
  const asked = async () => (await server.requests('/api/v1/album/12/')).length;
  await expect.poll(asked).toBe(1);
  release();
  await page.getByRole('button', { name: '播放专辑' }).waitFor();
  expect(await asked()).toBe(1);
});
