import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { follow, gone, moveFinger, placeOf, press, says, showControls, shown } from './walk';

const streams = '/media/videos/mountains/';

const picture = (page: Page) =>
  page.evaluate(() => {
    const video = document.querySelector('video')!;
    return { height: video.videoHeight, second: Math.round(video.currentTime) };
  });

/** Pauses the film once it has begun, so that its controls stay. */
async function pause(page: Page) {
  await page.waitForFunction(() => {
    const video = document.querySelector('video')!;
    const hasBegun = video.currentTime > 0;
    if (hasBegun) video.pause();
    return hasBegun;
  });
  await showControls(page);
}

async function choose(page: Page, clarity: string) {
  await pause(page);
  await press(page, '清晰度');
  await page.getByRole('radio', { name: clarity }).click();
}

async function moveTo(page: Page, part: number) {
  await pause(page);
  const bar = await placeOf(page.getByLabel('播放进度'));
  await page.mouse.move(bar.x + 4, bar.y + bar.height / 2);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width * part, bar.y + bar.height / 2, { steps: 3 });
  await page.mouse.up();
}

/** Lets the first addresses of films run out as soon as the page asks for one. */
async function endFirstAddresses(page: Page) {
  let ending: Promise<void> | undefined;
  await page.route('**/media/videos/**', async (route) => {
    await (ending ??= server.endSignatures());
    await route.fallback();
  });
}

/** Keeps a film's end away, so that it isn't there yet when its address runs out. */
const loadSlowly = (page: Page) =>
  page.route('**/*.m4s*', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    await route.continue();
  });

const retryText = '加载失败，点此重试';

test.each([
  { path: 'music_video/15' },
  { path: 'PortraitMusicVideosFlat' },
  { path: 'short_video/21403' },
  { path: 'short_video_comp/14/portrait/3' },
  { path: 'zivra_movie/4/9' },
  { path: 'animation/8', start: '放映机' },
  { path: 'Theatre', start: /^看不见的乐手/ },
])('the film at $path plays, although its first address has run out', async ({ path, start }) => {
  const page = await openApp({ path: '/app/about' });
  await endFirstAddresses(page);
  await follow(page, `/app/${path}`);
  if (start) await shown(page, start).first().click();
  await shown(page, retryText).first().click();
  const isPlaying = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('video')].some(
        (video) => !video.paused && video.currentTime > 0,
      ),
    );
  await expect.poll(isPlaying).toBe(true);
});

test('a film plays on while its page is pulled down, and goes on where its address ran out', async () => {
  const page = await openApp({ path: '/app/about', os: 'ios' });
  await loadSlowly(page);
  await follow(page, '/app/short_video_comp/3/landscape/0');
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(0);
  const opened = async () =>
    (await server.requests(streams)).filter(({ path }) => path.endsWith('master.m3u8')).length;
  const before = await opened();
  const renewed = page.waitForResponse(/short_video_comp\/3\//);
  await moveFinger(page, { x: 195, y: 400 }, { x: 195, y: 760 });
  await (await renewed).finished();
  const { second } = await picture(page);
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(second + 1);
  expect(await opened()).toBe(before);

  await server.endSignatures();
  await moveTo(page, 0.8);
  await shown(page, retryText).click();
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
  expect((await picture(page)).second).toBeGreaterThan(second + 10);
});

test('a film in the hall goes on where its address ran out, if the server has its own number for it', async () => {
  const page = await openApp({ path: '/app/about' });
  await loadSlowly(page);
  await page.route('**/zivra_movie_schedule/**', async (route) => {
    const response = await route.fetch();
    const json = { ...(await response.json()), zivra_movie_schedule_id: 77 };
    await route.fulfill({ response, json });
  });
  await follow(page, '/app/zivra_movie/4/0');
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(0);
  await server.endSignatures();
  await moveTo(page, 0.8);
  await shown(page, retryText).click();
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
  expect((await picture(page)).second).toBeGreaterThan(10);
});

test('a film whose playlist lies behind a redirect plays in its clarities', async () => {
  const path = '/api/v1/short_video_comp/3/';
  const series = await (await fetch(server.url + path)).json();
  const [episode] = series.short_videos;
  const stream = episode.video_url;
  episode.video_url = `${server.url}/films/1`;
  await server.rule({ path, body: series });
  const page = await openApp({ path: '/app/about' });
  await page.route('**/films/1', (route) =>
    route.fulfill({ status: 302, headers: { location: stream } }),
  );
  await follow(page, '/app/short_video_comp/3/landscape/0');
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
});

test('a film keeps its place in another clarity, and the old one when that fails', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0', user: 'vip' });
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
  const controls = shown(page, '清晰度');
  await controls.waitFor({ state: 'detached' });
  const { x, y } = await placeOf(page.locator('video'));
  await page.mouse.click(x + 100, y + 50);
  await controls.waitFor();

  await moveTo(page, 0.5);
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(10);
  const { second } = await picture(page);

  await choose(page, '480P');
  await expect.poll(() => picture(page)).toMatchObject({ height: 480 });
  expect((await picture(page)).second).toBeGreaterThanOrEqual(second);

  await server.rule({ path: `${streams}*`, status: 404 });
  expectProblem(/404/);
  await choose(page, '1080P');
  await server.clearRules();
  await expect.poll(() => picture(page)).toMatchObject({ height: 480 });
  await pause(page);
  await page.getByRole('button', { name: '清晰度' }).getByText('480P').waitFor();
});

test('a film that stands at its start also keeps its clarity when another one fails', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0' });
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
  await pause(page);
  await page.evaluate(() => (document.querySelector('video')!.currentTime = 0));
  await says(page, '00:00');
  const { path } = (await server.requests(streams)).find(({ path: file }) => /720p/.test(file))!;
  const other = path.replace('720p', '480p');
  await server.rule({ path: other, status: 404 });
  await press(page, '清晰度');
  await page.getByRole('radio', { name: '480P' }).click();
  await expect.poll(() => server.requests(other)).not.toEqual([]);
  await page.getByRole('button', { name: '清晰度' }).getByText('720P').waitFor();

  await server.clearRules();
  await page.reload();
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
});

test('keys call the controls of a playing film, and move it', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0' });
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(0);
  await gone(shown(page, '清晰度'));
  await showControls(page);
  await page.getByRole('slider', { name: '播放进度' }).press('ArrowRight');
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(10);
});

test('a quick tap on the bar moves a film', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0' });
  await page.locator('video').waitFor();
  await pause(page);
  await page.getByRole('slider', { name: '播放进度' }).click();
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(10);
});

test('a keyboard keeps the controls, and finds no clarities before they are asked for', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0' });
  await shown(page, '清晰度').waitFor({ state: 'detached' });
  await shown(page, '控制栏').press('Enter');
  const place = () => page.locator('video').boundingBox();
  const before = await place();
  const focused = () =>
    page.evaluate(() => document.activeElement?.getAttribute('aria-label') ?? undefined);
  while ((await focused()) !== '全屏') await page.keyboard.press('Tab');
  // Longer than the controls show by themselves.
  const { second } = await picture(page);
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(second + 4);
  expect(await focused()).toBe('全屏');
  await page.keyboard.press('Tab');
  await gone(page.locator('[aria-hidden=true] :focus'));
  expect(await place()).toEqual(before);
  await shown(page, '清晰度').waitFor({ state: 'detached' });
});

test('the finest clarity leads others to the membership, and comes with it', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0', user: 'listener' });
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
  await choose(page, '1080P');
  await expect.poll(() => page.url()).toContain('SubscribeVip');
  await server.changeUser('listener', { is_vip: true });
  await page
    .getByRole('button', { name: /^(开通|续期|会员续期)/ })
    .last()
    .click();
  await page.goBack();
  await expect.poll(() => picture(page)).toMatchObject({ height: 1080 });
});

test.each(['phone', 'tablet'] as const)(
  'on a %s the way back first leaves fullscreen',
  async (device) => {
    const page = await openApp({ device, path: '/app/short_video_comp/3/landscape/0' });
    await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
    await pause(page);
    await press(page, '全屏');
    await page.getByText('未知网络').waitFor();
    const frame = () => page.locator('video').boundingBox();
    await expect.poll(frame).toMatchObject(page.viewportSize()!);
    await press(page, '返回');
    await shown(page, '全屏').waitFor();
    expect(page.url()).toContain('short_video_comp/3');
  },
);

test('a phone that is turned shows the film alone', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0' });
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
  const turn = async (width: number, height: number) => page.setViewportSize({ width, height });
  const frame = () => page.locator('video').boundingBox();
  await turn(844, 390);
  await expect.poll(frame).toEqual({ x: 0, y: 0, width: 844, height: 390 });
  await turn(390, 844);
  await expect.poll(frame).toMatchObject({ width: 390, height: expect.closeTo(219, 0) });
  await shown(page, '分享').waitFor();
});

test('a stream that is gone says so and can be tried again', async () => {
  await server.rule({ path: '/media/videos/*', status: 404 });
  expectProblem(/404/);
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0' });
  await shown(page, '加载失败，点此重试').waitFor();
  await server.clearRules();
  // The bar's own button tries again too.
  await shown(page, '播放').first().click();
  await expect.poll(() => picture(page)).toMatchObject({ height: 720 });
});

test('a stream that breaks off plays on for as long as it can', async () => {
  const page = await openApp({ path: '/app/short_video_comp/3/landscape/0' });
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(0);
  await server.rule({ path: '/media/videos/*', status: 404 });
  expectProblem(/404/);
  const refusals = async () =>
    (await server.requests('/media/videos/')).filter(({ status }) => status === 404).length;
  // The player tries four times before it gives up.
  await expect.poll(refusals, { timeout: 30_000 }).toBeGreaterThan(3);
  const { second } = await picture(page);
  await expect.poll(async () => (await picture(page)).second).toBeGreaterThan(second + 1);
  await gone(shown(page, '加载失败，点此重试'));
});
