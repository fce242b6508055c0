import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { atRest, follow, holdAnswers, press, shown, swipeTo } from './walk';

const videos = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('video')].map(({ currentSrc, paused, currentTime }) => ({
      film: /(\w+)\.mp4/.exec(currentSrc)?.[1],
      paused,
      hasPlayed: currentTime > 0,
    })),
  );

const musicState = (page: Page) =>
  page.evaluate(() => globalThis.corvalaDevice!.player!.getState());

describe.each(['phone', 'tablet'] as const)('a music video on a %s', (device) => {
  test('gives way to music, and music to it', async () => {
    const page = await openApp({ device, path: '/app/music_video/15' });
    await page.getByText('创作人员').waitFor();
    const playVideo = () => page.evaluate(() => document.querySelector('video')!.play());
    const release = await holdAnswers(page, '/media/audio/20/02');
    await page.mouse.click(5, 300);
    await playVideo();
    await expect.poll(() => videos(page)).toMatchObject([{ film: 'whale', hasPlayed: true }]);

    await press(page, '城市低语');
    await expect.poll(() => videos(page)).toMatchObject([{ paused: true }]);
    await press(page, '播放 末班地铁');
    await expect.poll(() => musicState(page)).toBe('playing');
    await page.goBack();
    await page.getByText('创作人员').waitFor();
    await expect.poll(() => videos(page)).toMatchObject([{ paused: true }]);
    await playVideo();
    await expect.poll(() => musicState(page)).toBe('paused');

    // Music that is still on its way gives way too, and stays silent once it has come.
    await page.evaluate(() => document.querySelector('video')!.pause());
    await page.evaluate(() => globalThis.corvalaDevice!.player!.next());
    await expect.poll(() => musicState(page)).toBe('loading');
    await playVideo();
    release();
    const length = () =>
      page.evaluate(() => globalThis.corvalaDevice!.player!.getProgress().duration);
    await expect.poll(length).toBeGreaterThan(0);
    expect(await musicState(page)).toBe('paused');

    const views = await server.requests('/api/v1/music_video/add_view_count/15/');
    expect(views).toHaveLength(1);
  });

  test('without a stream says so, also where it fills the page', async () => {
    const path = '/api/v1/music_video/15/';
    const record: object = await (await fetch(server.url + path)).json();
    const video = { video_url: '', video_url_for_pad: '' };
    await server.rule({ path, body: { ...record, video } });
    for (const address of ['music_video/15', 'PortraitMusicVideo?id=15']) {
      const page = await openApp({ device, path: `/app/${address}` });
      await page.getByText('暂不可用').waitFor();
    }
  });

  test('for members says so, and opens with the membership', async () => {
    const page = await openApp({ device, path: '/app/music_video/5', user: 'listener' });
    await page.getByText('开通会员，可解锁该视频').waitFor();
    await press(page, '解锁该视频');
    await expect.poll(() => page.url()).toContain('SubscribeVip');
    await page.goBack();
    await server.changeUser('listener', { is_vip: true });
    await page.reload();
    await page.locator('video').waitFor();
  });

  test('that fills the page is followed by the next, with no more than three ready', async () => {
    const page = await openApp({ device, path: '/app/PortraitMusicVideosFlat', user: 'listener' });
    await atRest(page, '点赞 99+').waitFor();
    for (const place of [1, 2, 3, 4, 5, 6, 7]) {
      await swipeTo(page, place);
      const viewed = () => server.requests(`/api/v1/music_video/add_view_count/${101 + place}/`);
      await expect.poll(async () => (await viewed()).length).toBe(1);
    }
    await expect.poll(() => page.locator('video').count()).toBe(3);
    const lists = await server.requests('/api/v1/music_video_flat/');
    expect(lists.filter(({ query }) => query.includes('offset=12'))).toHaveLength(1);

    // The eighth video has 36 thumbs up. One more is taken back when the server refuses it.
    await server.rule({ path: '/api/v1/favorite/musicvideo/108/', status: 500 });
    await atRest(page, '点赞 36').click();
    await atRest(page, '点赞 36').and(page.locator('[aria-pressed="false"]')).waitFor();
    await server.clearRules();
    await atRest(page, '点赞 36').click();
    await atRest(page, '点赞 37').waitFor();

    await atRest(page, /^留言/).click();
    const input = page.getByPlaceholder('记录下您的心情、感悟');
    await input.fill('船慢一点更好。');
    await input.press('Enter');
    await page.getByText('船慢一点更好。', { exact: true }).waitFor();
    await expect(input.inputValue()).resolves.toBe('');
  });

  test('asks for a sign-in when it is liked and the session has ended', async () => {
    const page = await openApp({ device, path: '/app/PortraitMusicVideosFlat', user: 'listener' });
    await atRest(page, /^点赞/).waitFor();
    await page.context().clearCookies();
    expectProblem(/status of 401/);
    await atRest(page, /^点赞/).click();
    await press(page, /^前往登录/);
    await expect.poll(() => page.url()).toContain('FullScreenLogin');
  });
});

test('a tablet’s comments stay shut with the boards, and a thumb has a paused video go on', async () => {
  await server.rule({
    path: '/api/app/has_new_version/',
    body: { message_part_visible: false },
  });
  const page = await openApp({
    device: 'tablet',
    path: '/app/PortraitMusicVideo?id=102',
    user: 'listener',
  });
  await press(page, '暂停');
  await shown(page, '播放').waitFor();
  await press(page, /^点赞/);
  await shown(page, '暂停').waitFor();

  await server.clearRequests();
  await press(page, /^渡口，满月/);
  await page.getByText('- 此处暂无留言 -').waitFor();
  const input = page.getByPlaceholder('记录下您的心情、感悟');
  await input.fill('月亮真大。');
  await input.press('Enter');
  await page.getByText('月亮真大。', { exact: true }).waitFor();
  const asked = await server.requests('/api/v1/music_video_message/');
  expect(asked.map(({ method }) => method)).toEqual(['POST']);
});

test('the rooms open their videos, and what was opened is not new any more', async () => {
  const page = await openApp({ path: '/app/Videos' });
  const video = page.getByRole('button', { name: /月球背面/ });
  await video.getByRole('img', { name: '新内容' }).waitFor();
  const [list] = await server.requests('/api/v1/music_video/');
  expect(list!.query).toContain(
    'limit=10&has_new=false&music_video_class__in=2&music_video_class__in=3',
  );
  await video.click();
  await page.getByText('创作人员').waitFor();
  await page.goBack();
  await video.getByRole('img', { name: '新内容' }).waitFor({ state: 'detached' });

  const room = await openApp({ path: '/app/BroadcastRoom' });
  await press(room, '渡口，满月');
  await room.getByRole('link', { name: '渡口来信' }).first().waitFor();
  expect(new URL(room.url()).search).toContain('id=102');
});

test('a video that never comes can be asked for again', async () => {
  const page = await openApp({ path: '/app/about', hasClock: true });
  const release = await holdAnswers(page, '/media/videos/');
  await follow(page, '/app/music_video/15');
  await page.locator('video').waitFor({ state: 'attached' });
  await page.clock.runFor(40_000);
  const retry = shown(page, '加载失败，点此重试');
  await retry.waitFor();
  await retry.click();
  release();
  await expect.poll(() => videos(page)).toMatchObject([{ hasPlayed: true }]);
});

test('a lost first page can be asked for again', async () => {
  await server.rule({ path: '/api/v1/music_video_flat/', status: 500 });
  const page = await openApp({ path: '/app/PortraitMusicVideosFlat' });
  await shown(page, '返回').waitFor();
  await server.clearRules();
  await press(page, '加载失败，点此重试');
  await atRest(page, /^点赞/).waitFor();
  expectProblem(/music_video_flat/);
});
