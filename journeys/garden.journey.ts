import { expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { answer, decide, gone, holdAnswers, press, pressable, says, shown, signIn } from './walk';

test('a flower blooms on the third day, and each user has a garden of their own', async () => {
  const page = await openApp({ path: '/app/MyWorld' });
  await decide(page, { now: '2025-03-08T19:00', chance: 0.3 });
  await press(page, '种种花 · 0/12');
  await press(page, '波斯菊');
  await press(page, '种在这里');
  await press(page, '浇一点水');
  await says(page, '今天的照料收到了。花会慢慢长大。');
  await expect.poll(() => shown(page, '今天已经浇过水了').isDisabled()).toBe(true);

  for (const now of ['2025-03-10T19:00', '2025-03-15T19:00']) {
    await decide(page, { now });
    await page.reload();
    await press(page, '种种花 · 1/12');
    await press(page, /^花圃 1 · 波斯菊/);
    await press(page, '浇一点水');
  }
  await says(page, '你的花开了，留在院子里陪你。');
  await shown(page, '花圃 1 · 波斯菊 · 花开').waitFor();

  const other = await openApp({ path: '/app/MyWorld', user: 'listener' });
  await shown(other, '种种花 · 0/12').waitFor();

  await press(other, '家园小事');
  await other.getByRole('textbox', { name: '给小院起个名字' }).fill(' 春  天 ');
  await press(other, '保存名字');
  await says(other, '小院有了自己的名字。');
  await expect.poll(() => shown(other, '保存名字').isDisabled()).toBe(true);
});

test('a wish waits for its writer until it hangs in the tree', async () => {
  // Wide enough for the whole map.
  const viewport = { width: 800, height: 900 };
  const page = await openApp({ path: '/app/MyWorld', user: 'listener', viewport });
  const wish = page.getByRole('textbox', { name: '愿…' });
  await press(page, /^祈祈福/);
  await wish.fill('愿风停在屋檐');
  await page.keyboard.press('Escape');
  await wish.waitFor({ state: 'detached' });

  const turnTo = (section: string) => page.getByRole('tab', { name: section }).click();
  await turnTo('我的');
  await press(page, '设置');
  await press(page, '登出');
  await turnTo('探索');
  await press(page, /^祈祈福/);
  await expect.poll(() => wish.inputValue()).toBe('');
  await page.keyboard.press('Escape');
  await turnTo('我的');
  await signIn(page);
  await says(page, '听雨的人');
  await turnTo('探索');
  await press(page, /^祈祈福/);
  await expect.poll(() => wish.inputValue()).toBe('愿风停在屋檐');
  await press(page, '挂上心愿');
  await says(page, '愿风停在屋檐');
  await expect.poll(() => wish.inputValue()).toBe('');
});

test('music from the library plays on in the garden', async () => {
  const page = await openApp({ path: '/app/MyWorld' });
  await press(page, '给小院放首曲子');
  await shown(page, /^播放 ./)
    .first()
    .click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await shown(page, '暂停').waitFor();
  await shown(page, /^打开播放器： ./).waitFor();
});

test('music that was still to come stays away once its panel is closed', async () => {
  const page = await openApp({ path: '/app/MyWorld' });
  const release = await holdAnswers(page, '/api/v1/album/');
  const album = page.waitForResponse(/\/album\//);
  const panel = page.getByRole('dialog');
  const first = shown(page, /^播放 ./).first();
  await press(page, '给小院放首曲子');
  await first.click();
  await page.keyboard.press('Escape');
  // The panel still slides away.
  await panel.waitFor({ state: 'detached' });
  release();
  await (await album).finished();

  // By the time that the next panel has its list, the music would have been handed over.
  await press(page, '给小院放首曲子');
  await first.waitFor();
  expect(await page.evaluate(() => globalThis.corvalaDevice!.player!.getQueue())).toEqual([]);
});

test('a touch beside a panel of the garden closes it', async () => {
  const page = await openApp({ path: '/app/MyWorld' });
  await press(page, '家园小事');
  const panel = page.getByRole('dialog');
  await pressable(panel.getByRole('textbox'));
  await page.mouse.click(195, 40);
  await panel.waitFor({ state: 'detached' });
});

test('a thing from the garden’s shop stands in one’s own room', async () => {
  const page = await openApp({ path: '/app/MyWorldShop', user: 'listener' });
  await press(page, '叶子灯');
  await press(page, '免费领取');
  await answer(page, '您是否领取“叶子灯”？', '免费领取');
  await says(page, '已拥有');
  await page.getByRole('tab', { name: '我的', exact: true }).first().click();
  await press(page, '叶子灯');
  await press(page, '使用');
  await says(page, '使用成功，您可前往“我的小屋”查看');
  const [used] = await server.requests('/api/v1/my_room_config/update_item_config/');
  expect(used?.body).toMatchObject({ item_key: '104', item_config: { top: 0.28, left: 0.83 } });
});

test('the garden’s shop fills its places, also after its second page has failed', async () => {
  const page = await openApp({ path: '/app/MyWorldShop' });
  await shown(page, '听水钵').waitFor();
  expectProblem(/ERR_FAILED/);
  const isLater = (url: URL) => url.searchParams.get('offset') === '9';
  await page.route(isLater, (route) => route.abort());
  await page.reload();
  await says(page, '发生错误，请检查网络并重试');
  await gone(shown(page, '听水钵'));
  await page.unroute(isLater);
  await press(page, '加载失败，点此重试');
  await shown(page, '听水钵').waitFor();
});

test('no bar covers the station of the older map, also when one comes straight there', async () => {
  const viewport = { width: 320, height: 568 };
  const page = await openApp({ path: '/app/MyWorldLegacy', viewport });
  // It lies partly beyond the window’s edge.
  await page.getByRole('button', { name: '火车站' }).click();
  await press(page, '北京');
  await shown(page, '寺庙').waitFor({ state: 'detached' });
});
