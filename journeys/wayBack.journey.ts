import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp } from './harness';
import { gone, pathOf, press, rest, shown, tapTwice } from './walk';

/** A link of what shows; the videos before and after it have the same ones. */
const link = (page: Page, name: string) =>
  page.getByRole('link', { name, exact: true }).and(page.locator(':not([inert] *)')).last();

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('a video that led elsewhere is there again, paused and at its place', async () => {
    const page = await openApp({ device, path: '/app/PortraitMusicVideosFlat', user: 'listener' });
    const video = pathOf(page);
    await rest(shown(page, /^点赞 99\+/).first());
    const pager = page.locator('[tabindex="0"]:has(video)').first();
    await pager.evaluate((view) => view.scrollTo({ top: 2 * view.clientHeight }));
    await rest(link(page, '草木来函'));
    await link(page, '草木来函').click();
    await expect.poll(() => pathOf(page)).toContain('/app/album/19');
    await expect.poll(() => page.title()).toBe('草木来函 · Corvala');
    await press(page, '返回');
    await expect.poll(() => pathOf(page)).toBe(video);
    await expect.poll(() => page.title()).toBe('视频 · Corvala');
    const isPaused = (all: HTMLVideoElement[]) => all.every((one) => one.paused);
    expect(await page.locator('video').evaluateAll(isPaused as never)).toBe(true);

    // A second tap was meant for the page that has closed.
    await link(page, '草木来函').press('Enter');
    await expect.poll(() => pathOf(page)).toContain('/app/album/19');
    await tapTwice(shown(page, '返回').last(), 200, link(page, '草木来函'));
    await expect.poll(() => pathOf(page)).toBe(video);

    // A tab leads to its own pages, and leaves the video.
    await press(page, /^留言/);
    await link(page, '小满未满').click();
    await expect.poll(() => pathOf(page)).toContain('/app/profile/');
    await page.getByText('探索', { exact: true }).filter({ visible: true }).last().click();
    await expect.poll(() => pathOf(page)).toBe('/app/Discover');
    await gone(page.locator('video'));
  });
});

test.each(['phone', 'tablet'] as const)(
  'an album among the benefits leads back to the chosen plan on a %s',
  async (device) => {
    const page = await openApp({ device, path: '/app/SubscribeVip', user: 'listener' });
    const plan = page.getByRole('radio', { name: /听曲月卡/ });
    await plan.click();
    await shown(page, '晚风邮局').click();
    await expect.poll(() => pathOf(page)).toContain('/app/album/');

    // Its locked tape leads to the membership once more, and that back to the album.
    const album = pathOf(page);
    await press(page, /^播放 臻享母带/);
    await expect.poll(() => pathOf(page)).toBe('/app/SubscribeVip');
    await press(page, '返回');
    await expect.poll(() => pathOf(page)).toBe(album);

    await press(page, '返回');
    await expect.poll(() => pathOf(page)).toBe('/app/SubscribeVip');
    expect(await plan.isChecked()).toBe(true);
  },
);

test('a way back that faded while the page scrolled works again at its top', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/album/4?immersiveTopBar=true' });
  const way = shown(page, '返回').last();
  await rest(way);
  const opacity = () =>
    way.evaluate((part) => part.closest<HTMLElement>('[style*="opacity"]')?.style.opacity);
  await page.mouse.move(600, 500);
  // The page may still be short, as more of it comes later.
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 600);
      return opacity();
    })
    .toBe('0');
  await page.mouse.wheel(0, -20_000);
  await expect.poll(opacity).toBe('1');
  await way.click({ timeout: 5000 });
  await expect.poll(() => pathOf(page)).toBe('/app');
});
