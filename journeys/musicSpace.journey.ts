import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { follow, gone, placeOf, press, pressable, rest, shown } from './walk';

const slider = (page: Page) => page.getByRole('slider', { name: '播放进度' });
const player = (page: Page) =>
  page.evaluate(() => {
    const { getState, getActiveIndex, getProgress } = globalThis.corvalaDevice!.player!;
    return { state: getState(), index: getActiveIndex(), ...getProgress() };
  });
const hears = (page: Page, index: number) =>
  expect
    .poll(async () => {
      const now = await player(page);
      return now.state === 'playing' && now.index === index && now.position > 0.2;
    })
    .toBe(true);

/** Starts an album from its page. */
async function play(page: Page, isTablet = false) {
  await press(page, isTablet ? '播放全部' : '播放专辑');
  await hears(page, 0);
}

async function openPlayer(page: Page) {
  await press(page, /^打开播放器/);
  await rest(slider(page));
}

/** Drags the progress bar's knob to a part of the bar. */
async function dragTo(page: Page, part: number) {
  const bar = await placeOf(slider(page));
  const y = bar.y + bar.height / 2;
  await page.mouse.move(bar.x + bar.width * 0.1, y);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width * part, y, { steps: 8 });
  await page.mouse.up();
}

const isInTheMiddle = (page: Page) =>
  expect
    .poll(async () => {
      const { position, duration } = await player(page);
      return Math.abs(position - duration / 2);
    })
    .toBeLessThan(2);

async function pullDown(page: Page, points: number) {
  await page.mouse.move(200, 200);
  await page.mouse.down();
  await page.mouse.move(203, 200 + points, { steps: 20 });
  // A finger that lets go while moving would throw the player out of the window.
  // eslint-disable-next-line no-restricted-syntax -- The time is a part of the gesture.
  await page.waitForTimeout(150);
  await page.mouse.up();
}

test('a listener seeks, skips, closes the player with a pull and goes on hearing', async () => {
  const page = await openApp({ path: '/app/album/12' });
  await play(page);
  await openPlayer(page);

  await dragTo(page, 0.5);
  await isInTheMiddle(page);

  await press(page, '下一首');
  await hears(page, 1);
  await press(page, '上一首');
  await press(page, '上一首');
  await hears(page, 12);

  await slider(page).press('ArrowRight');
  await expect.poll(async () => (await player(page)).position).toBeGreaterThan(5);

  await pullDown(page, 100);
  await rest(slider(page));
  await pullDown(page, 300);
  await slider(page).waitFor({ state: 'detached' });
  expect((await player(page)).state).toBe('playing');
});

test('the way back from the music’s album leads to where the player was opened', async () => {
  const page = await openApp();
  await page.getByRole('tab', { name: '听曲', exact: true }).click();
  await press(page, /^隔壁的收音机/);
  await openPlayer(page);
  await press(page, '三幕庭院');
  await shown(page, '播放专辑').waitFor();
  await page.goBack();
  await page.waitForURL('**/app/WorkTopTabs');
  await shown(page, /^隔壁的收音机/).waitFor();
});

test('the playing disc and the progress bar hardly keep the page busy', async () => {
  const page = await openApp({ path: '/app/album/12' });
  await play(page);
  await openPlayer(page);
  const writes = await page.evaluate(async () => {
    let count = 0;
    const observer = new MutationObserver((changes) => (count += changes.length));
    observer.observe(document, { subtree: true, attributeFilter: ['style'] });
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return count;
  });
  // The bar has three moving parts, each written a few times a second.
  expect(writes).toBeLessThan(60);
  const turning = await page.evaluate(() =>
    document.getAnimations().some(({ effect }) => effect?.getTiming().iterations === Infinity),
  );
  expect(turning).toBe(true);
});

test('a preview plays in its place, and beyond it the listener is asked to join', async () => {
  const page = await openApp({ path: '/app/album/31' });
  await play(page);
  await openPlayer(page);
  await page.getByText('正在试听').waitFor();

  await dragTo(page, 0.9);
  await page.getByText('开通会员，享听精美曲目').waitFor();
  expect((await player(page)).state).toBe('paused');
  await press(page, '好的');

  await dragTo(page, 0.15);
  const { position } = await player(page);
  await dragTo(page, 0.2);
  const length = Number(await slider(page).getAttribute('aria-valuemax'));
  expect((await player(page)).position - position).toBeCloseTo(length * 0.05, 0);
});

test('the playlist leads to its tracks, repeats one or all, and can be emptied', async () => {
  const page = await openApp({ path: '/app/album/12' });
  await play(page);
  await press(page, '播放列表');
  await page.getByText('共 13 首').waitFor();
  await press(page, /隔壁的收音机/);
  await hears(page, 2);
  await press(page, /隔壁的收音机/);
  await expect.poll(async () => (await player(page)).state).toBe('paused');

  const playToEnd = () =>
    page.evaluate(async () => {
      const { getProgress, play, seek } = globalThis.corvalaDevice!.player!;
      await seek(getProgress().duration - 0.5);
      await play();
    });
  await press(page, '列表循环');
  await playToEnd();
  await expect.poll(async () => (await player(page)).position).toBeLessThan(9);
  await hears(page, 2);
  await press(page, '单曲循环');
  await playToEnd();
  await hears(page, 3);

  await press(page, '列表循环');
  await press(page, '清空列表');
  await page.getByText('共 0 首').waitFor();
  expect((await player(page)).state).toBe('none');

  await page.reload();
  await press(page, '播放列表');
  await shown(page, '单曲循环').waitFor();
});

test('a closed playlist lets go of the page at once, while it still fades', async () => {
  const page = await openApp({ path: '/app/album/12', hasClock: true });
  const playlist = page.getByRole('dialog');
  await press(page, '播放列表');
  await rest(playlist.getByText('共 0 首'));
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.keyboard.press('Escape');
  await gone(playlist);
  await page.getByText('共 0 首').waitFor();
  await pressable(shown(page, '播放专辑'));
  await expect
    .poll(() => page.evaluate(() => document.activeElement?.getAttribute('aria-label')))
    .toBe('播放列表');
  await page.clock.runFor(200);
  await gone(page.getByText('共 0 首'));
});

test('the sleep timer stops the music and says how long it played', async () => {
  const page = await openApp({ path: '/app/album/12', hasClock: true });
  await play(page);
  await press(page, '播放列表');
  const minutes = page.getByRole('slider', { name: '分钟' });
  const wheel = await placeOf(minutes);
  await page.mouse.move(wheel.x + 10, wheel.y + 14);
  await page.mouse.down();
  await page.mouse.move(wheel.x + 10, wheel.y - 44, { steps: 6 });
  await page.mouse.up();
  await expect.poll(() => minutes.getAttribute('aria-valuenow')).toBe('2');

  await page.clock.fastForward(65_000);
  await expect.poll(() => minutes.getAttribute('aria-valuenow')).toBe('1');
  await page.clock.fastForward(60_000);
  await page.getByText('您已完成2分钟的播放').waitFor();
  expect((await player(page)).state).toBe('paused');
});

test('the player goes when there is nothing to play', async () => {
  const page = await openApp({ path: '/app/MusicSpace' });
  await page.getByText('岚栖小柘苓').waitFor();
  await expect.poll(() => page.url()).not.toContain('MusicSpace');
  await gone(slider(page));
});

test.each(['phone', 'tablet'] as const)('a refused heart turns back on a %s', async (device) => {
  const page = await openApp({ device, path: '/app/album/12', user: 'listener' });
  await play(page, device === 'tablet');
  await openPlayer(page);
  await press(page, '收藏');
  await shown(page, '取消收藏').waitFor();
  await expect.poll(() => server.requests('/api/v1/favorite_music/')).not.toEqual([]);

  await server.rule({ method: 'DELETE', path: '/api/v1/favorite_music/*', status: 500, body: {} });
  await press(page, '取消收藏');
  await page.getByText('发送未知错误，请稍后重试').waitFor();
  await press(page, '好');
  await shown(page, '取消收藏').waitFor();

  await server.clearRules();
  await page.context().clearCookies();
  await press(page, '取消收藏');
  await press(page, '前往登录');
  await expect.poll(() => page.url()).toContain('/FullScreenLogin');
  await gone(slider(page));
});

test('the tablet’s player pauses the film that it covers', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/album/12' });
  await play(page, true);
  await follow(page, '/app/zivra_movie/1/0');
  const isPlaying = () => page.evaluate(() => document.querySelector('video')?.paused === false);
  await expect.poll(isPlaying).toBe(true);
  await press(page, /^打开播放器/);
  await expect.poll(isPlaying).toBe(false);
});

test('the tablet’s player comes over everything and goes with Escape', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/album/12' });
  await play(page, true);
  await openPlayer(page);
  await dragTo(page, 0.5);
  await isInTheMiddle(page);
  await page.keyboard.press('Escape');
  await slider(page).waitFor({ state: 'detached' });
  // The player may still be on its way to the sought place.
  await expect.poll(async () => (await player(page)).state).toBe('playing');
});

test('the tablet’s player leads to a music package with its star and its share button', async () => {
  const path = '/app/music_package/2?immersiveTopBar=true';
  const page = await openApp({ device: 'tablet', path });
  await press(page, /^播放全部/);
  await hears(page, 0);
  await openPlayer(page);
  await press(page, '雨天限定');
  await gone(slider(page));
  await shown(page, '收藏').waitFor();
  await shown(page, '分享').waitFor();
});
