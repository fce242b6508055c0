import encodeQR from 'qr';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { follow, gone, holdAnswers, pathOf, placeOf, press, says, shown } from './walk';

const entry = (page: Page, name: string) => page.getByRole('menuitem', { name, exact: true });

/** Makes WeChat and QQ count as installed. */
const installApps = (page: Page) =>
  page.evaluate(() => {
    for (const app of ['wechat', 'qq']) globalThis.corvalaDevice!.answer(app, 'isInstalled', true);
  });

/** The cards that the apps were given, without the times in their links. */
const sharedCards = (page: Page) =>
  page.evaluate(() =>
    globalThis
      .corvalaDevice!.calls.filter(({ operation }) => operation.startsWith('share'))
      .map(({ operation, args }) => ({
        operation,
        card: JSON.parse(JSON.stringify(args[0]).replace(/time=\d+/, 'time=now')),
      })),
  );

const picture = (buffer: Uint8Array, mimeType: string) => ({
  name: 'code',
  mimeType,
  buffer: Buffer.from(buffer),
});

test('an album goes out to WeChat and QQ with its card', async () => {
  const page = await openApp({ path: '/app/Albums', user: 'listener' });
  await installApps(page);
  const release = await holdAnswers(page, '/api/v1/album/1/');
  await follow(page, '/app/album/1');
  // There is nothing to share yet.
  await shown(page, '分享').click({ force: true });
  release();
  const album = await (await fetch(`${server.url}/api/v1/album/1/`)).json();
  for (const name of ['发给微信好友', '分享到朋友圈', '发给QQ好友', '分享到QQ空间']) {
    await press(page, '分享');
    await entry(page, name).click();
    await gone(page.getByRole('menu'));
  }
  const cards = await sharedCards(page);
  expect(cards.map(({ operation, card }) => [operation, card.scene ?? card.type])).toEqual([
    ['shareWebPage', 0],
    ['shareWebPage', 1],
    ['shareToFriend', 'news'],
    ['shareToQzone', 'news'],
  ]);
  const uid = new URLSearchParams(cards[0]!.card.webpageUrl.split('?')[1]).get('uid');
  expect(Number(uid)).toBeGreaterThan(0);
  for (const { card } of cards) {
    expect(card).toMatchObject({
      title: album.chinese_title,
      description: album.introduction,
      webpageUrl: `${server.url}/#/our_works/ost_albums/1?from=app&type=album&id=1&time=now&uid=${uid}`,
    });
    expect(card.thumbImageUrl ?? card.imageUrl).toBe(album.cover_image_url);
  }
});

test('a guest is asked to sign in before sharing, but copies a link that opens the album', async () => {
  const page = await openApp({ path: '/app/album/1' });
  await installApps(page);
  await press(page, '分享');
  await entry(page, '发给微信好友').click();
  await press(page, '再看看');
  await entry(page, '复制链接').click();
  await page.getByText('复制成功').waitFor();
  await gone(page.getByRole('menu'));
  const link = await page.evaluate(() => navigator.clipboard.readText());
  expect(link).toBe(`${server.url}/our_works/ost_albums/1`);
  expect(await sharedCards(page)).toEqual([]);

  await page.goto(link);
  await expect.poll(() => pathOf(page)).toBe('/app/album/1');

  await press(page, '分享');
  await entry(page, '复制链接').waitFor();
  await installApps(page);
  // Also when what had the focus has vanished from the menu.
  await page.evaluate(() => (document.activeElement as HTMLElement).blur());
  await page.keyboard.press('Escape');
  await press(page, '分享');
  await entry(page, '发给QQ好友').click();
  await press(page, '前往登录/注册');
  await expect.poll(() => pathOf(page)).toContain('FullScreenLogin');
  await gone(page.getByRole('menu'));
});

test('an animation’s menu waits until there is something to share', async () => {
  const page = await openApp({ path: '/app/Animations' });
  const release = await holdAnswers(page, '/api/v1/animation/3/');
  await follow(page, '/app/animation/3');
  await shown(page, '分享').click({ force: true });
  release();
  await says(page, '动画简介');
  await press(page, '分享');
  await entry(page, '复制链接').waitFor();
});

test('a menu says when nothing was copied, and closes with its page', async () => {
  const page = await openApp({ path: '/app/album/1' });
  const copy = entry(page, '复制链接');
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('refused'));
  });
  await press(page, '分享');
  await copy.click();
  await page.getByText('复制失败，请稍后重试').waitFor();

  await follow(page, '/app/album/2');
  await gone(copy);
  await press(page, '分享');
  await copy.waitFor();
  await page.goBack();
  await expect.poll(() => pathOf(page)).toBe('/app/album/1');
  await gone(copy);
  await press(page, '分享');
  await copy.waitFor();
});

test('a phone scans what a tablet shows, and the page takes the place of the scanner', async () => {
  const tablet = await openApp({ device: 'tablet', path: '/app/album/1' });
  await shown(tablet, '分享').first().click();
  const card = tablet.getByRole('dialog', { name: '分享二维码' });
  await card.getByText('即可访问该页面并分享').waitFor();
  const code = card.getByRole('img', { name: '分享二维码' });
  const { x, y, width, height } = await placeOf(code);
  // Takes some white around the code into the picture, as scanners need it.
  const clip = { x: x - 20, y: y - 20, width: width + 40, height: height + 25 };
  const photo = await tablet.screenshot({ clip, animations: 'disabled' });
  // Waits until the notice can be pressed, as it ignores touches at first.
  await expect
    .poll(async () => {
      await tablet.mouse.click(x + 50, y + 50);
      return card.count();
    })
    .toBe(0);

  const phone = await openApp({ path: '/app/Scan' });
  const chooser = phone.locator('input[type=file]');
  for (const link of ['https://elsewhere.example', `${server.url}/score/-5`]) {
    await chooser.setInputFiles(picture(encodeQR(link, 'gif', { scale: 4 }), 'image/gif'));
    await phone.getByText('该二维码不是岚栖作品二维码，无法打开相关作品').waitFor();
    await press(phone, '重新扫码');
  }
  await chooser.setInputFiles(picture(photo, 'image/png'));
  await expect.poll(() => pathOf(phone)).toBe('/app/album/1');
  await press(phone, '返回');
  await expect.poll(() => pathOf(phone)).toBe('/app');
});

test('sharing the app tells when the server has no card for it', async () => {
  const page = await openApp({ user: 'listener' });
  await installApps(page);
  const share = async () => {
    await press(page, '分享 App');
    await entry(page, '发给微信好友').click();
  };
  await server.rule({ path: '/api/app/share_info/', status: 500 });
  const release = await holdAnswers(page, '/api/app/share_info/');
  await share();
  await page.getByText('正在发起分享').waitFor();
  release();
  await page.getByText('分享失败，请稍后重试').waitFor();
  await gone(page.getByText('正在发起分享'));
  expect(await sharedCards(page)).toEqual([]);

  await server.clearRules();
  await share();
  await expect
    .poll(() => sharedCards(page))
    .toMatchObject([
      { operation: 'shareWebPage', card: { webpageUrl: `${server.url}/download/app`, scene: 0 } },
    ]);
});

test('a report tells how the platform took it, and a session that has ended there ends here', async () => {
  const page = await openApp({ path: '/app/article/12', user: 'listener' });
  await press(page, '分享');
  const report = async (body?: object) => {
    if (body) await server.rule({ path: '/api/v1/tip_off/', body, times: 1 });
    await entry(page, '举报').click();
    await page.getByText('您是否要举报该篇文章？').waitFor();
    await press(page, '确定');
  };
  const signedInAs = () =>
    page.evaluate(() => JSON.parse(localStorage.getItem('root') ?? '{}').my_profile?.id);

  for (const [body, answer] of [
    [undefined, '举报成功，我们将尽快处理您的反馈'],
    [{ code: 81402 }, '该文章已不存在'],
    [{ code: 81409 }, '发生其他未知错误，请稍后重试'],
    [{ code: 81105 }, '您还没有登录，请先登录'],
  ] as const) {
    if (body?.code === 81105) await page.context().clearCookies();
    await report(body);
    await page.getByText(answer).waitFor();
    if (body?.code === 81105) await expect.poll(signedInAs).toBe(-1);
    await press(page, 'OK');
    await gone(page.getByText('您是否要举报该篇文章？'));
  }
  expect((await server.requests('/api/v1/tip_off/')).map(({ body }) => body)).toEqual(
    Array(4).fill({ article_id: 12 }),
  );
  await entry(page, '复制链接').waitFor();
});

test('the menu of a tablet page keeps favourites and shows the link as a code', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/music_video/12', user: 'listener' });
  const favorites = () => server.requests('/api/v1/favorite/musicvideo/12/');
  const open = () => press(page, '更多');
  await open();
  await server.rule({ path: '/api/v1/favorite/musicvideo/12/', status: 500, times: 1 });
  await entry(page, '收藏').click();
  await expect.poll(async () => (await favorites()).length).toBe(1);
  await entry(page, '收藏').click();
  await page.getByText('收藏成功', { exact: true }).waitFor();
  await gone(page.getByRole('menu'));
  await open();
  await entry(page, '取消收藏').waitFor();
  await entry(page, '分享').click();
  const code = page.getByRole('img', { name: '分享二维码' });
  await code.waitFor();
  await gone(page.getByRole('menu'));

  await page.keyboard.press('Escape');
  await follow(page, '/app/music_video/13');
  await open();
  await entry(page, '收藏').waitFor();
  await page.goBack();
  await follow(page, '/app/music_video/14');
  await expect.poll(() => pathOf(page)).toBe('/app/music_video/14');
  await gone(page.getByRole('menu'));

  await open();
  await page.context().clearCookies();
  expectProblem(/status of 401/);
  await entry(page, '收藏').click();
  await press(page, '前往登录/注册');
  await expect.poll(() => pathOf(page)).toBe('/app/MyPage');
});

test('a menu whose code was lost on the way opens once the connection is back', async () => {
  const page = await openApp({ path: '/app/album/1' });
  await page.route(/ContentShareMenu/, (route) => route.abort());
  expectProblem(/ContentShareMenu/);
  await press(page, '分享');
  await page.waitForEvent('requestfailed');
  await page.unroute(/ContentShareMenu/);
  await entry(page, '复制链接').waitFor();
});
