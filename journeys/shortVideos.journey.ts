import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { atRest, gone, press, pressable, shown, swipeTo } from './walk';

/** Pauses the film on tablets, where the controls disappear by themselves while it plays. */
const pause = (page: Page) =>
  page.waitForFunction(() => {
    const playing = [...document.querySelectorAll('video')].find(
      ({ paused, currentTime }) => !paused && currentTime > 0,
    );
    playing?.pause();
    return Boolean(playing);
  });

/** Whether the upright video that shows has a picture that moves. */
const isPlaying = (page: Page) =>
  page
    .locator(':not([inert] *) > video')
    .evaluate(({ paused, currentTime }: HTMLVideoElement) => !paused && currentTime > 0);

const viewed = async () =>
  (await server.requests('/api/v1/short_video/add_view_count/')).map(({ path }) =>
    Number(path.split('/').at(-2)),
  );

describe.each(['phone', 'tablet'] as const)('short videos on a %s', (device) => {
  test('lead from their list to the page that fits them', async () => {
    const page = await openApp({ device, path: '/app/ShortVideoComps?compType=drama' });
    // Opened by a key, as a list that still scrolls takes no touches.
    await shown(page, '夜车不停').focus();
    // Further series are asked for before the end of the first ones is reached.
    await expect
      .poll(async () =>
        (await server.requests('/api/v1/short_video_comp/')).map(({ query }) => query),
      )
      .toEqual([
        expect.stringMatching(/^comp_type=drama&limit/),
        expect.stringContaining('offset'),
      ]);
    await shown(page, '夜车不停').press('Enter');
    await page.getByText('该剧正在制作中，敬请期待').waitFor();
    await press(page, '好的');
    await shown(page, '纸鸢少年').press('Enter');
    await page.getByRole('radio', { name: '第1集' }).waitFor();
    expect(page.url()).toContain('/short_video_comp/11/landscape');
    await page.goBack();
    await pressable(shown(page, '山海便当铺'));
    await shown(page, '山海便当铺').press('Enter');
    await atRest(page, '剧集：第1集').waitFor();
  });

  test('go on with a swipe or from the list, and count whom one watches', async () => {
    const page = await openApp({ device, path: '/app/short_video_comp/14/portrait/3' });
    await atRest(page, '剧集：第4集').waitFor();
    await expect.poll(viewed).toEqual([21403]);
    await swipeTo(page, 4);
    await expect.poll(viewed).toEqual([21403, 21404]);
    await pause(page);
    await atRest(page, '剧集：第5集').click();
    await press(page, /^第9集/);
    await pause(page);
    await atRest(page, '剧集：第9集').waitFor();
    await expect.poll(viewed).toEqual([21403, 21404, 21408]);
    await expect.poll(() => page.locator('video').count()).toBeLessThanOrEqual(3);

    // Those that were only passed stand still beside the one that shows.
    for (const place of [6, 7, 5, 6, 4, 5]) {
      await swipeTo(page, place);
      await expect.poll(async () => (await viewed()).at(-1)).toBe(21400 + place);
    }
    const playing = () =>
      page
        .locator('video')
        .evaluateAll((videos: HTMLVideoElement[]) =>
          videos.map(({ readyState, paused }) => readyState > 2 && (paused ? 'stands' : 'plays')),
        );
    await expect.poll(playing).toEqual(['stands', 'plays', 'stands']);
  });

  test('are unlocked with coins, all of a series at once', async () => {
    const page = await openApp({
      device,
      path: '/app/short_video_comp/1/portrait/4',
      user: 'vip',
    });
    await page.getByText('价格：15岚币').first().waitFor();
    await atRest(page, '购买解锁全剧').click();
    await page.getByText('使用15岚币解锁全剧').waitFor();
    await press(page, '立即解锁');
    await page.getByText('解锁成功！即将重新载入').waitFor();
    await press(page, '好的');
    await pause(page);
    await atRest(page, '剧集：第5集').click();
    await shown(page, /^第5集 .*已解锁/).waitFor();
  });
});

test('an episode that can’t be watched is sold with all others, in English too', async () => {
  const path = '/api/v1/short_video_comp/1/';
  const series = await (await fetch(server.url + path)).json();
  for (const video of series.short_videos) video.audition_url = '';
  await server.rule({ path, body: series });
  const page = await openApp({
    path: '/app/short_video_comp/1/landscape/4',
    user: 'vip',
    locale: 'en-US',
  });
  const offer = 'Unlock all episodes with 15 zivraCoins';
  await page.getByText(offer).waitFor();
  await press(page, 'Unlock by zivraCoin');
  await page.getByRole('dialog').getByText(offer).waitFor();
});

test.each([
  { path: 'short_video_comp/14/portrait/3', next: 4, film: 'lanterns/150/*' },
  { path: 'PortraitMusicVideosFlat', next: 1, film: 'river.mp4' },
])('the next video at $path plays, although the line was gone while it waited', async (row) => {
  await server.rule({ path: `/media/videos/${row.film}`, status: 500 });
  const page = await openApp({ path: `/app/${row.path}` });
  await page.getByText('加载失败，点此重试').waitFor({ state: 'attached' });
  await server.clearRules();
  await swipeTo(page, row.next);
  await expect.poll(() => isPlaying(page)).toBe(true);
});

test('a language that comes with the same stream plays on in it, as does the next episode', async () => {
  const path = '/api/v1/short_video_comp/14/';
  const series = await (await fetch(server.url + path)).json();
  for (const video of series.short_videos) video.video_url_eng = video.video_url;
  await server.rule({ path, body: series });
  const page = await openApp({ path: '/app/short_video_comp/14/portrait/3' });
  await atRest(page, '语言 普通话').click();
  await page.getByRole('radio', { name: '英语' }).click();
  await atRest(page, '语言 英语').waitFor();
  // The old picture is hidden while another stream is loading.
  const isSeen = () =>
    page
      .locator(':not([inert] *) > video')
      .evaluate((video) => getComputedStyle(video.parentElement!).opacity);
  await expect.poll(isSeen).toBe('1');

  await swipeTo(page, 4);
  await pause(page);
  await atRest(page, '语言 英语').waitFor();

  // The choices are still open after a look at the membership.
  await atRest(page, /^清晰度/).click();
  await page.getByRole('radio', { name: '1080P' }).click();
  await expect.poll(() => page.url()).toContain('SubscribeVip');
  await page.goBack();
  await page.getByRole('radio', { name: '480P' }).click();
  await atRest(page, '清晰度 480P').waitFor();
  // What was paused plays on with it.
  await expect.poll(() => isPlaying(page)).toBe(true);
});

test('a picture tells by itself that it is wide, and a sound goes along to the next episode', async () => {
  const path = '/api/v1/short_video_comp/31/';
  const series = await (await fetch(server.url + path)).json();
  for (const video of series.short_videos) video.orientation = 1;
  await server.rule({ path, body: series });
  const page = await openApp({ path: '/app/short_video_comp/31/portrait/0', user: 'vip' });
  await atRest(page, '全屏观看').waitFor();
  // The next episode has loaded with the sound of before.
  const loaded = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('video')].map((video) => video.readyState > 1),
    );
  await expect.poll(loaded).toEqual([true, true]);
  await atRest(page, '声效 岚栖声效').click();
  await page.getByRole('radio', { name: '普通声效' }).click();
  await swipeTo(page, 1);
  await atRest(page, '声效 普通声效').waitFor();
});

test('a guest is led to the membership or asked to sign in, and stays on the episode', async () => {
  const page = await openApp({ path: '/app/short_video_comp/1/portrait/4' });
  await atRest(page, '购买解锁全剧').click();
  await page.getByText('您尚未登录，请先登录/注册').waitFor();
  await press(page, '再看看');

  const other = await openApp({ path: '/app/short_video_comp/12/portrait/99' });
  await atRest(other, '剧集：第8集').waitFor();
  await atRest(other, '开通会员可解锁').click();
  await expect.poll(() => other.url()).toContain('SubscribeVip');
  expect(await server.requests('/api/v1/purchase/')).toEqual([]);
});

test('below a lying series all follows the chosen episode', async () => {
  const path = '/app/short_video_comp/3/landscape/1';
  await server.rule({ path: '/api/v1/short_video_comp/3/', status: 500 });
  const page = await openApp({ path, user: 'listener' });
  await shown(page, '再试一次').waitFor();
  await server.clearRules();
  await press(page, '再试一次');
  await page.getByRole('heading', { name: '开槽' }).waitFor();
  const input = page.getByPlaceholder('记录下您的心情、感悟');
  await input.fill('刨花的声音真好听。');
  await input.press('Enter');
  const message = page.getByText('刨花的声音真好听。', { exact: true });
  await message.waitFor();
  await page.getByRole('radio', { name: '上漆' }).click();
  await page.getByRole('heading', { name: '上漆' }).waitFor();
  await message.waitFor({ state: 'detached' });
  await page.getByRole('radio', { name: '开槽' }).click();
  await message.waitFor();
  await press(page, '分享');
  await page.getByText('复制链接').waitFor();
});

test('a tablet shows a music video as a series of one, with its own messages', async () => {
  const page = await openApp({
    device: 'tablet',
    path: '/app/short_video_comp/5/landscape/0?sourceType=musicvideo',
    user: 'listener',
  });
  await page.getByText('开通会员，畅享高清画质').waitFor();
  const input = page.getByPlaceholder('记录下您的心情、感悟');
  await input.fill('雪落得真慢。');
  await input.press('Enter');
  await page.getByText('雪落得真慢。', { exact: true }).waitFor();
  expect(await server.requests('/api/v1/music_video_message/')).toContainEqual(
    expect.objectContaining({ method: 'POST', status: 201 }),
  );
  await gone(page.getByRole('radio'));
});

test('a tablet invites members to an episode that is closed for no given reason', async () => {
  const path = '/api/v1/short_video_comp/3/';
  const series = (await (await fetch(server.url + path)).json()) as { short_videos: object[] };
  const short_videos = series.short_videos.map((episode) => ({
    ...episode,
    can_view: false,
    unlock_mode: undefined,
  }));
  await server.rule({ path, body: { ...series, short_videos } });
  // A link that names no episode begins with the first.
  const page = await openApp({ device: 'tablet', path: '/app/short_video_comp/3/landscape/last' });
  await page.getByText('开通会员，畅享高清画质').waitFor();
  await gone(shown(page, '开通会员'));
});

test('people write about a single short video below it, and the way back leads to the video', async () => {
  const page = await openApp({ path: '/app/short_video/21403', user: 'listener' });
  await press(page, '留言');
  const input = page.getByPlaceholder('记录下您的心情、感悟');
  await input.fill('灯笼好看。');
  await input.press('Enter');
  await page.getByText('灯笼好看。', { exact: true }).waitFor();
  await page.keyboard.press('Escape');
  await input.waitFor({ state: 'detached' });
  await press(page, '留言');
  await page.getByText('灯笼好看。', { exact: true }).waitFor();
});
