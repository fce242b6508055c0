import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import {
  answer,
  decide,
  follow,
  gone,
  holdAnswers,
  keeps,
  pathOf,
  press,
  pressable,
  says,
  shown,
} from './walk';

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  const isPhone = device === 'phone';

  test('the blind box is sold with an album and an address', async () => {
    const page = await openApp({ device, user: 'vip', path: '/app/BlindBox' });
    const buy = shown(page, '立即购买');
    await buy.click();
    await answer(page, '请选择一张您喜欢的专辑', '好');
    await press(page, /^选择/);
    await press(page, '小满');
    await says(page, '已选：小满');
    await buy.click();
    await answer(page, isPhone ? '请选择收货地址' : '请选择收件地址', '好');
    await press(page, /^地址/);
    await press(page, '选此地址 远航');
    await says(page, '浙江省杭州市上城区清河坊听松巷 12 号 3 楼');
    await server.clearRequests();
    await buy.dblclick();

    const express = { receiver: '远航', phone: '13800000031' };
    const details = [{ purchasable_item_id: 33, product_id: 3, quantity: 1 }];
    if (isPhone) {
      await says(page, '¥89');
      const [bill, ...more] = await server.requests('/api/v1/purchase/prepay/');
      expect([bill?.body, more]).toMatchObject([{ details, express }, []]);
      return;
    }
    await answer(page, '您是否要购买岚栖盲盒？\n(会员89岚币)', '确定');
    await answer(page, '您的岚币余额不足', '再想想');
    await server.changeUser('vip', { coin_balance: 10_000 });
    // The membership ends while the question stands open, and with it the lower price.
    await buy.click();
    await shown(page, '确定').waitFor();
    await server.changeUser('vip', { is_vip: false });
    await decide(page, { now: new Date(Date.now() + 2 * 60_000).toISOString() });
    await press(page, '确定');
    await answer(page, '您是否要购买岚栖盲盒？\n价格：99岚币', '再想想');
    await server.changeUser('vip', { is_vip: true });
    // The box is bought, but the answer is lost. Its purchase proves it, and nothing is bought
    // again.
    expectProblem(/ERR_FAILED.*purchase.submit/);
    await page.route(
      '**/purchase/submit/**',
      async (route) => {
        await route.fetch();
        await route.abort();
      },
      { times: 1 },
    );
    await buy.click();
    await answer(page, '您是否要购买岚栖盲盒？\n(会员89岚币)', '确定');
    await answer(page, '购买成功', '查看详情');
    await says(page, '实付：89岚币');
    const sent = await server.requests('/api/v1/purchase/submit/');
    expect(sent.map(({ body }) => body)).toMatchObject([
      { details, express },
      { details, express },
    ]);

    // Who says yes late, after the session has ended, is asked to sign in.
    await page.goBack();
    await buy.click();
    await shown(page, '确定').waitFor();
    await page.context().clearCookies();
    await decide(page, { now: new Date(Date.now() + 4 * 60_000).toISOString() });
    const release = await holdAnswers(page, '/api/v1/product/?product_key=blindbox');
    await press(page, '确定');
    await page.waitForFunction(() => JSON.parse(localStorage.root!).my_profile.id === -1);
    release();
    await says(page, '您还没有登录/注册哦');
  });

  test('buyers’ photos open large, and can be kept', async () => {
    const page = await openApp({ device, path: '/app/BlindBox' });
    await press(page, /^精选买家秀/);
    await press(page, '买家秀 3');
    await page.getByRole('img', { name: '图片 3', exact: true }).waitFor();
    await pressable(shown(page, '关闭图片'));
    const { width, height } = page.viewportSize()!;
    await page.mouse.move(width / 2, height / 2);
    await page.mouse.down();
    const save = page.getByRole('button', { name: '保存图片' });
    await save.waitFor();
    await page.mouse.up();
    await save.click();
    await answer(page, '保存成功', '好的');
    const calls = await page.evaluate(() => globalThis.corvalaDevice!.calls);
    expect(calls.at(-1)).toMatchObject({
      service: 'photos',
      args: [expect.stringContaining('/buyer/2.svg')],
    });
  });

  test('the Tolvane is wished for by listeners who are known, and written to', async () => {
    const page = await openApp({ device, path: isPhone ? '/' : '/app/tolvane' });
    if (isPhone) await page.getByRole('tab', { name: '实体' }).click();
    await press(page, '加入愿望清单');
    await answer(page, '您还没有登录/注册哦', '再看看');
    expect(await server.requests('/api/v1/wishlist/')).toEqual([]);

    const other = await openApp({ device, user: 'listener', path: '/app/tolvane' });
    const path = '/api/v1/wishlist/';
    await server.rule({ method: 'POST', path, body: { code: 91002 }, times: 1 });
    await press(other, '加入愿望清单');
    await answer(other, '该产品不存在或者已下架', '好');
    await server.clearRequests();
    await press(other, '加入愿望清单', 'twice');
    await answer(other, '加入愿望清单成功', '好');
    const ended = { method: 'DELETE', path: `${path}*`, body: { code: 81105 }, times: 1 };
    await server.rule(ended);
    await press(other, '已加入愿望清单');
    await answer(other, '您尚未登录，请先登录/注册', '再看看');
    await press(other, '已加入愿望清单');
    await shown(other, '加入愿望清单').waitFor();
    const sent = (await server.requests(path)).map(({ method }) => method);
    expect(sent).toEqual(['POST', 'DELETE', 'DELETE']);

    const line = other.getByRole('textbox', { name: '记录下您的心情、感悟' });
    await line.fill('等你来我家。');
    await line.press('Enter');
    await says(other, '待审核');
    const [message] = (await server.requests('/api/v1/product_message/')).filter(
      ({ method }) => method === 'POST',
    );
    expect(message?.body).toMatchObject({ product_key: 'tolvane', context: '等你来我家。' });

    // The board is the reader's own: a message that waits is there again, those of hidden people aren't.
    await says(other, '七楼的猫');
    await other.request.post('/api/v1/profile/1/shield/12/');
    await other.reload();
    await says(other, '等你来我家。');
    await gone(other.getByText('七楼的猫'));
  });
});

test('the Tolvane’s last known page goes when the server does, and comes back with it', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/tolvane' });
  await says(page, '岚栖小柘苓');
  await keeps(page, 'product_key=tolvane');
  await server.rule({ path: '/api/v1/product/', status: 500 });
  const release = await holdAnswers(page, '/api/v1/product/');
  await page.reload();
  await says(page, '岚栖小柘苓');
  release();
  await shown(page, '加载失败，点此重试').waitFor();
  await server.clearRules();
  await press(page, '加载失败，点此重试');
  await says(page, '进度');
  await follow(page, '/app/CorvalaTolvane');
  await expect.poll(() => pathOf(page)).toContain('CorvalaTolvane');
});
