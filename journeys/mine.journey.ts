import type { Locator, Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { field, holdAnswers, keeps, moveFinger, placeOf, press, shown, signIn } from './walk';

const queue = (page: Page) =>
  page.evaluate(() => {
    const player = globalThis.corvalaDevice!.player!;
    return {
      titles: player.getQueue().map(({ title }) => title),
      active: player.getActiveIndex(),
      state: player.getState(),
    };
  });

/** The favourites in the order of the page that is shown. */
const order = (page: Page) =>
  page
    .getByRole('slider', { name: /^移动 / })
    .evaluateAll((rows) => rows.slice(0, 5).map((row) => row.ariaLabel!.slice(3)));

/** Drags a handle to the place of another one. */
async function drag(page: Page, from: Locator, to: Locator) {
  const [start, end] = [await placeOf(from), await placeOf(to)];
  const x = start.x + start.width / 2;
  const middle = start.height / 2;
  await moveFinger(page, { x, y: start.y + middle }, { x, y: end.y + middle }, { steps: 10 });
}

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('favourite music plays, and stays in the order that it is given', async () => {
    const page = await openApp({ device, path: '/app/MyPage', user: 'listener' });
    await page.getByText('余额：12.5').waitFor();
    await press(page, '我喜欢的音乐');
    const handles = page.getByRole('slider', { name: /^移动 / });
    await handles.nth(4).waitFor();
    const before = await order(page);
    const after = [before[4], ...before.slice(0, 4)];
    await drag(page, handles.nth(4), handles.nth(0));
    await expect.poll(() => order(page)).toEqual(after);
    const sent = () => server.requests('/api/v1/favorite_music/5/');
    await expect.poll(async () => (await sent()).map(({ body }) => body)).toEqual([{ to: 0 }]);

    await press(page, '播放全部');
    await expect.poll(() => queue(page)).toMatchObject({ active: 0, state: 'playing' });
    expect((await queue(page)).titles.slice(0, 1)).toEqual(after.slice(0, 1));

    // The list of the last visit shows before the server has answered.
    await keeps(page, 'favorite_music', new RegExp(after.join('.*')));
    await server.rule({ path: '/api/v1/favorite_music/', drop: true });
    await page.reload();
    await expect.poll(() => order(page)).toEqual(after);
    await server.clearRules();

    // A removal that the server refuses is taken back.
    await server.rule({ path: '/api/v1/favorite_music/5/*', status: 403, body: {} });
    await page.reload();
    await handles.nth(4).waitFor();
    const release = await holdAnswers(page, '/api/v1/favorite_music/5/');
    await handles.nth(0).press('ArrowDown');
    await expect.poll(() => order(page)).not.toEqual(after);
    release();
    await expect.poll(() => order(page)).toEqual(after);
    await server.clearRules();

    // One that has been removed on another device goes when it is moved.
    await page.request.delete('/api/v1/favorite_music/5/');
    await handles.nth(0).press('ArrowDown');
    await expect.poll(async () => (await order(page)).slice(0, 4)).toEqual(after.slice(1));
  });
});

test('all favourites play, also those that their list hasn’t loaded yet', async () => {
  const page = await openApp({ path: '/app/MyPage', user: 'vip' });
  await press(page, '播放全部 我喜欢的音乐');
  const all = { active: 0, state: 'playing', titles: { length: 130 } };
  await expect.poll(() => queue(page)).toMatchObject(all);
});

test('the favourites of the My page unfold, and follow the player and the albums', async () => {
  const page = await openApp({ path: '/app/MyPage', user: 'vip' });
  const tracks = page.getByRole('button', { name: /^播放 / });
  await press(page, /展开全部 \(共130首\)/);
  await expect.poll(() => tracks.count()).toBe(100);
  await server.rule({ path: '/api/v1/favorite_music/', status: 500, body: {}, times: 1 });
  const more = shown(page, '继续载入');
  await more.click();
  await expect.poll(async () => (await server.requests('/api/v1/favorite_music/')).length).toBe(2);
  await more.click();
  await expect.poll(() => tracks.count()).toBe(130);
  await press(page, '折叠显示');
  await expect.poll(() => tracks.count()).toBe(3);

  await tracks.nth(1).click();
  await expect.poll(() => queue(page)).toMatchObject({ active: 1, titles: { length: 130 } });

  await press(page, '凌晨便当');
  await press(page, '取消收藏');
  await shown(page, '收藏').first().waitFor();
  await expect
    .poll(async () => (await server.requests('/api/v1/favorite/album/32/')).length)
    .toBe(1);
  await page.goBack();
  await shown(page, '展开全部 (共38张)').waitFor();

  await press(page, /^打开播放器/);
  await press(page, '取消收藏');
  await shown(page, '收藏').last().waitFor();
  await page.goBack();
  await shown(page, '展开全部 (共129首)').waitFor();
});

test('pulling favourite music down asks for it anew', async () => {
  const page = await openApp({ os: 'ios', path: '/app/MyMusic', user: 'listener' });
  await page
    .getByRole('slider', { name: /^移动 / })
    .nth(4)
    .waitFor();
  await server.clearRequests();
  await moveFinger(page, { x: 100, y: 300 }, { x: 100, y: 560 });
  await expect.poll(() => server.requests('/api/v1/favorite_music/')).toHaveLength(1);
});

test('favourite tracks are named in the chosen language', async () => {
  const page = await openApp({ path: '/app/MyMusic', user: 'listener', locale: 'en-US' });
  await shown(page, 'Play Radio on the Rooftop').waitFor();
});

test('favourites stay when their listener takes another account ID on another device', async () => {
  const page = await openApp({ path: '/', user: 'listener' });
  await page.request.post('/api/v1/user/reset_username/', { data: { username: 'rain' } });
  await page.getByRole('tab', { name: '我的' }).click();
  await shown(page, '播放全部 我喜欢的专辑').waitFor();
  await page.getByText('岚栖号：rain').waitFor();
});

test('an answer for guests signs out whoever the server knows no more', async () => {
  const page = await openApp({ path: '/app/MyPage', user: 'listener' });
  const play = shown(page, '播放全部 我喜欢的专辑');
  await play.waitFor();
  await page.context().clearCookies();
  await play.click();
  await page.getByText('登录状态失效，请重新登录').waitFor();
  await press(page, '好的');
  await page.getByText('欢迎回到岚栖').waitFor();
});

test('albums are as large as ever after signing in with a keyboard in the window', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/MyPage' });
  await field(page, '密码').waitFor();
  const { width, height } = page.viewportSize()!;
  await page.setViewportSize({ width, height: height / 2 });
  await signIn(page, 'vip');
  const album = shown(page, '凌晨便当');
  await album.waitFor();
  await page.setViewportSize({ width, height });
  const { width: first } = await placeOf(album);
  await page.reload();
  expect((await placeOf(album)).width).toBe(first);
});

test('all albums play as one queue, or say why not', async () => {
  const page = await openApp({ path: '/app/MyPage', user: 'listener' });
  const play = shown(page, '播放全部 我喜欢的专辑');
  const path = '/api/v1/favorite/album_audios/';
  for (const [rule, answer] of [
    [{ body: { code: 40002 } }, '登录状态失效，请重新登录'],
    [{ body: { code: 500 } }, '发送未知错误，请稍后重试 [500]'],
    [{ body: { error_message: 'later' } }, /^发送未知错误，请稍后重试\s+later$/],
    [{ drop: true }, '发生错误，请检查网络并重试'],
    [{ body: { code: 200, meta: { total_count: 4 }, data: [] } }, '未包含可播放的音乐'],
  ] as const) {
    await server.rule({ path, ...rule });
    await play.click();
    await page.getByText(answer).waitFor();
    await press(page, '好的');
    await server.clearRules();
  }
  await play.click();
  await expect.poll(() => queue(page)).toMatchObject({ active: 0, state: 'playing' });
  expect((await queue(page)).titles.length).toBeGreaterThan(40);

  // The addresses of so many tracks run out before all are heard.
  await press(page, /^打开播放器/);
  await server.endSignatures();
  await press(page, '下一首');
  await expect.poll(() => queue(page)).toMatchObject({ active: 1, state: 'playing' });
});
