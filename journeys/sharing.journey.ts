import encodeQR from 'qr';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { pathOf } from './walk';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const entry = (page: Page, name: string) => page.getByRole('menuitem', { name, exact: true });

/** Puts both apps on the device. */
const installApps = (page: Page) =>
  page.evaluate(() => {
    for (const app of ['wechat', 'qq']) globalThis.corvalaDevice!.answer(app, 'isInstalled', true);
  });

/** What the apps were given, without the times in the links. */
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
  const page = await openApp({ path: '/app/album/1', user: 'listener' });
  await installApps(page);
  const album = await (await fetch(`${server.url}/api/v1/album/1/`)).json();
  for (const name of ['发给微信好友', '分享到朋友圈', '发给QQ好友', '分享到QQ空间']) {
    await button(page, '分享').click();
    await entry(page, name).click();
    await expect.poll(() => page.getByRole('menu').count()).toBe(0);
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
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await installApps(page);
  await button(page, '分享').click();
  await entry(page, '发给微信好友').click();
  await button(page, '再看看').click();
  await entry(page, '复制链接').click();
  await page.getByText('复制成功').waitFor();
  await expect.poll(() => page.getByRole('menu').count()).toBe(0);
  const link = await page.evaluate(() => navigator.clipboard.readText());
  expect(link).toBe(`${server.url}/our_works/ost_albums/1`);
  expect(await sharedCards(page)).toEqual([]);

  await page.goto(link);
  await expect.poll(() => pathOf(page)).toBe('/app/album/1');

  await button(page, '分享').click();
  await installApps(page);
  await page.keyboard.press('Escape');
  await button(page, '分享').click();
  await entry(page, '发给QQ好友').click();
  await button(page, '前往登录/注册').click();
  await expect.poll(() => pathOf(page)).toContain('FullScreenLogin');
  expect(await page.getByRole('menu').count()).toBe(0);
});

test('a phone scans what a tablet shows, and the page takes the place of the scanner', async () => {
  const tablet = await openApp({ device: 'tablet', path: '/app/album/1' });
  await button(tablet, '分享').first().click();
  const card = tablet.getByRole('dialog', { name: '分享二维码' });
  await card.getByText('即可访问该页面并分享').waitFor();
  const code = await card.getByRole('img', { name: '分享二维码' }).boundingBox();
  const { x, y, width, height } = code!;
  // Scanners need the white around a code.
  const clip = { x: x - 20, y: y - 20, width: width + 40, height: height + 25 };
  const photo = await tablet.screenshot({ clip, animations: 'disabled' });
  await tablet.mouse.click(x + 50, y + 50);
  await expect.poll(() => card.count()).toBe(0);

  const phone = await openApp({ path: '/app/Scan' });
  const chooser = phone.locator('input[type=file]');
  await chooser.setInputFiles(
    picture(encodeQR('https://elsewhere.example', 'gif', { scale: 4 }), 'image/gif'),
  );
  await phone.getByText('该二维码不是岚栖作品二维码，无法打开相关作品').waitFor();
  await button(phone, '重新扫码').click();
  await chooser.setInputFiles(picture(photo, 'image/png'));
  await expect.poll(() => pathOf(phone)).toBe('/app/album/1');
  await button(phone, '返回').click();
  await expect.poll(() => pathOf(phone)).toBe('/app');
});

test('sharing the app tells when the server has no card for it', async () => {
  const page = await openApp({ user: 'listener' });
  await installApps(page);
  const share = async () => {
    await button(page, '分享 App').click();
    await entry(page, '发给微信好友').click();
  };
  await server.rule({ path: '/api/app/share_info/', status: 500, delay_ms: 300 });
  await share();
  await page.getByText('正在发起分享').waitFor();
  await page.getByText('分享失败，请稍后重试').waitFor();
  expect(await page.getByText('正在发起分享').count()).toBe(0);
  expect(await sharedCards(page)).toEqual([]);

  await server.clearRules();
  await share();
  await expect
    .poll(() => sharedCards(page))
    .toMatchObject([
      { operation: 'shareWebPage', card: { webpageUrl: `${server.url}/download/app`, scene: 0 } },
    ]);
});
