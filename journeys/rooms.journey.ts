import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import {
  answer,
  decide,
  gone,
  holdAnswers,
  moveFinger,
  pathOf,
  placeOf,
  press,
  rest,
  says,
  shown,
  swipeLeft,
} from './walk';

test('the studio’s rooms are walked through by door and finger, and each waits as it was left', async () => {
  const page = await openApp({ path: '/app/Discover', user: 'listener' });
  await decide(page, { chance: 0.9 });
  await page.goto('/app/Studio?in=DiscoverTab');
  await press(page, '老板');
  await says(page, '老板在看书，书是倒着的。');

  // Away from the music room: Lirue stands up, and the boss lies down.
  await swipeLeft(page);
  // Belmo sits before her.
  await rest(shown(page, '莉如'));
  await shown(page, '莉如').click({ position: { x: 25, y: 15 } });
  await says(page, '水开了吗？我只会画茶，不会泡茶。');
  await gone(shown(page, '老板'));
  await press(page, '去音乐室');
  await press(page, '老板');
  await says(page, '老板说他在听低音，用额头听。');
  await press(page, '去绍兴');
  await rest(shown(page, 'Kobi'));
  await swipeLeft(page);
  await press(page, '去音乐室');

  await press(page, '去杭州');
  await rest(shown(page, '巧芸'));
  await page.setViewportSize({ width: 360, height: 740 });
  const rightEdge = async () => {
    const door = await placeOf(shown(page, '去音乐室'));
    return Math.round(door.x + door.width);
  };
  await expect.poll(rightEdge).toBe(360);
  // The room is higher than this window.
  const upperEdge = async () => (await placeOf(shown(page, '巧芸'))).y;
  const before = await upperEdge();
  await moveFinger(page, { x: 180, y: 400 }, { x: 180, y: 300 });
  await expect.poll(upperEdge).toBeLessThan(before - 20);
  await shown(page, '专辑').first().click();
  await answer(page, '给房间的音乐', '去听听');
  await expect.poll(() => pathOf(page)).toContain('/album/18');
  await page.goBack();

  await press(page, '预约机');
  await answer(page, '您是否想来线下参观？', '前往预约');
  await press(page, '预约');
  await answer(page, '请填写您的称呼');
  await page.getByRole('textbox', { name: '您的称呼' }).fill('小舟');
  await press(page, '预约');
  await answer(page, '请填写您的联系方式');
  await page.getByRole('textbox', { name: 'QQ号' }).fill('10001');
  await press(page, '预约');
  await answer(page, '您成功预约，我们将与您取得联系');
  const [sent, ...more] = await server.requests('/api/v1/appointment/');
  expect(sent!.body).toEqual({
    fullname: '小舟',
    wechat_number: '',
    qq_number: '10001',
    phone_number: '',
  });
  expect(more).toEqual([]);
  await rest(shown(page, '巧芸'));
});

test('a room of one’s own opens without its furnishings when they take too long', async () => {
  const page = await openApp({ path: '/app/Discover', user: 'listener' });
  const url = `${server.url}/media/drawn/furnishings/desk.svg`;
  const item_config = { top: 0.4, left: 0.1, width: 0.4, height: 0.3, url };
  await page.request.post('/api/v1/my_room_config/update_item_config/', {
    data: { item_key: '103', item_config },
  });
  await page.goto('/app/MyRoom');
  const desk = page.locator(`img[src="${url}"]`);
  await desk.waitFor();

  const path = '/api/v1/my_room_config/my_config/';
  const release = await holdAnswers(page, path);
  const late = page.waitForRequest(`**${path}*`);
  await page.reload();
  await answer(page, '配置载入失败，请检查网络后重试[-1]');
  await press(page, '我');
  release();
  await (await late).response();
  await rest(shown(page, '我'));
  await gone(desk);
});

test.each(['phone', 'tablet'] as const)('Yinyin talks in her sleep on a %s', async (device) => {
  const page = await openApp({ device, path: '/app/DogHome' });
  await press(page, '茵茵');
  await says(page, 'z..');
  await press(page, '茵茵');
  await says(page, 'zz..');
  await press(page, '返回');
  await expect.poll(() => pathOf(page)).not.toContain('DogHome');
});
