import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { answer, follow, gone, holdAnswers, pathOf, press, says, shown, signIn } from './walk';

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('a buyer confirms the receipt, and wants something done about it', async () => {
    await server.rule({ path: '/api/v1/purchase_record/', status: 500 });
    const page = await openApp({ device, user: 'vip', path: '/app/PurchaseRecords' });
    const retry = shown(page, '加载失败，点此重试');
    await retry.waitFor();
    await server.clearRules();
    await retry.click();

    const receive = shown(page, /^确认收货.*4100$/);
    await receive.waitFor();
    await server.clearRequests();
    await press(page, /^确认收货.*4100$/, 'twice');
    await answer(page, '您是否确认收货？', '确定');
    await answer(page, '确认收货成功', '好');
    await gone(receive);
    const sent = await server.requests('/api/v1/purchase_record/');
    expect(sent.map(({ method, path, query }) => [method, path, query])).toEqual([
      ['PATCH', '/api/v1/purchase_record/4100/confirm_receive/', ''],
    ]);

    await press(page, /^退换\/售后.*4100$/);
    await says(page, '订单信息');
    await press(page, /^申请售后/);
    await press(page, '提交申请');
    await answer(page, '请选择售后类型', '好');
    await page.getByRole('radio', { name: '换货' }).click();
    await press(page, '提交申请');
    await answer(page, '请选择申请原因', '好');
    await page.getByRole('radio', { name: '商品质量问题' }).click();
    await press(page, '提交申请');
    await answer(page, '您是否确认提交申请？', '再想想');
    await press(page, '提交申请');
    await answer(page, '您是否确认提交申请？', '确定');
    await says(page, '待处理');
    expect((await server.requests('/api/v1/after_sale_apply/')).filter(({ body }) => body)).toEqual(
      [
        expect.objectContaining({
          method: 'POST',
          body: { after_sale_type: 2, reason_type: 2, purchase_detail_id: 41000 },
        }),
      ],
    );

    await page.goBack();
    await says(page, '售后状态：待处理');
    await press(page, /^申请售后/);
    const withdraw = async () => {
      await press(page, '取消申请');
      await answer(page, '您是否取消申请？', '确定');
    };
    await page.context().clearCookies();
    await withdraw();
    await answer(page, '您尚未登录，请先登录/注册', '好');
    await press(page, '前往登录');
    await signIn(page, 'vip');
    await withdraw();
    await says(page, '再次申请');
  });

  test('an order that waits for its money isn’t called paid, nor its parcel due', async () => {
    const page = await openApp({ device, user: 'vip', path: '/app/PurchaseRecords' });
    await press(page, /待付款.*合计：/s);
    await says(page, '订单信息');
    await says(page, /^合计：/);
    await says(page, '待付款');
    await gone(page.getByText('待发货').filter({ visible: true }));
  });

  test('a line leads to what was bought', async () => {
    const page = await openApp({ device, user: 'vip', path: '/app/PurchaseRecord?id=4079' });
    await press(page, /^岚栖盲盒/);
    await expect.poll(() => pathOf(page)).toContain('BlindBox');
    await follow(page, '/app/PurchaseRecord?id=4072');
    await press(page, /^手写乐谱笔记本/);
    await expect.poll(() => pathOf(page)).toMatch(/product.*12$/i);
  });
});

test.each(['phone', 'tablet'] as const)(
  'what is ordered again stands in the list that was left open on a %s',
  async (device) => {
    const page = await openApp({ device, user: 'vip', path: '/app/PurchaseRecords' });
    const order = async () => {
      await press(page, /^订单号：.*4100/);
      await press(page, /^听雨茶杯/);
      await press(page, /选择款式/);
      await press(page, /单杯/);
      await press(page, '立即购买');
      await press(page, /选择收货地址/);
      await press(page, '选此地址 远航');
      await press(page, '提交订单');
    };
    const leave = async () => {
      while (!pathOf(page).includes('PurchaseRecords')) {
        const address = pathOf(page);
        await page.goBack();
        await expect.poll(() => pathOf(page)).not.toBe(address);
      }
    };
    // The order is written, but its buyer doesn't hear of it.
    await server.rule({ path: '/api/v1/purchase/prepay/', drop: 'answer', times: 1 });
    await order();
    await press(page, '好的');
    await leave();
    await shown(page, /^订单号：.*50000.*待付款/s).waitFor();

    await order();
    await press(page, '立即支付');
    await answer(page, '支付成功');
    await expect.poll(() => pathOf(page)).toContain('id=50002');
    await leave();
    await shown(page, /^订单号：.*50002.*待发货/s).waitFor();
  },
);

test('an application that was refused, unsent or unheard says so', async () => {
  const path = '/api/v1/after_sale_apply/';
  const page = await openApp({ user: 'vip' });
  await page.request.patch('/api/v1/purchase_record/4100/confirm_receive/');
  await follow(page, '/app/AfterSale?purchase_detail_id=41000');
  await page.getByRole('radio', { name: '换货' }).click();
  await page.getByRole('radio', { name: '商品质量问题' }).click();
  const submit = async (notice: string) => {
    await press(page, '提交申请');
    await answer(page, '您是否确认提交申请？', '确定');
    await says(page, notice);
  };
  await server.rule({ method: 'POST', path, body: { code: 84099 }, times: 1 });
  await submit('发生其他未知错误，请稍后重试');
  expectProblem(/ERR_INTERNET_DISCONNECTED/);
  await page.context().setOffline(true);
  await submit('网络有误，请稍后重试');
  await gone(page.getByText('网络有误，请稍后重试'));
  await page.context().setOffline(false);
  await server.rule({ method: 'POST', path, drop: 'answer', times: 1 });
  await submit('网络有误，请稍后重试');
  await says(page, '待处理');
});

test('a receipt can be confirmed while the last one is still on its way', async () => {
  const page = await openApp({ user: 'vip', path: '/app/PurchaseRecords' });
  const release = await holdAnswers(page, '/api/v1/purchase_record/4100/');
  const orders = [/^确认收货.*4100$/, /^确认收货.*4093$/];
  for (const order of orders) {
    await press(page, order);
    await answer(page, '您是否确认收货？', '确定');
  }
  await answer(page, '确认收货成功', '好');
  release();
  await answer(page, '确认收货成功', '好');
  for (const order of orders) await gone(shown(page, order));
});

describe('a souvenir card', () => {
  const path = '/api/v1/gift_card_record/exchange_early/';
  const open = () => openApp({ user: 'vip', path: '/app/PurchaseRecord?id=4093' });
  const endOfMembership = (page: Page) =>
    page.evaluate(() => JSON.parse(localStorage.root!).my_profile.vip_expired_time as number);
  async function exchange(page: Page) {
    await press(page, '提前兑换');
    await page
      .getByRole('dialog')
      .getByText(/^在未收到纪念卡的情况下/)
      .waitFor();
    await press(page, '确定兑换', 'twice');
  }

  test('is exchanged before it arrives, once', async () => {
    const page = await open();
    await server.rule({ path, body: { code: 49999 }, times: 1 });
    await exchange(page);
    await answer(page, '[49999]发生未知错误，请稍后重试', '好');
    await server.clearRequests();
    await exchange(page);
    await answer(page, '兑换成功，您获得：\n听曲探索会员 30 天', '好');
    await says(page, '已兑换');
    expect(await server.requests(path)).toHaveLength(1);
  });

  test('brings its membership though the answer was lost', async () => {
    const page = await open();
    const end = await endOfMembership(page);
    await server.rule({ path, drop: 'answer', times: 1 });
    await exchange(page);
    await answer(page, '该卡已兑换，请刷新并检查', '好');
    await expect.poll(() => endOfMembership(page)).toBeGreaterThan(end);
  });
});

test.each(['PurchaseRecords', 'ShopCar', 'MyAddresses', 'MyCoupons'])(
  '%s asks to sign in when the server has ended the session',
  async (name) => {
    const page = await openApp({ path: '/app/MyPage', user: 'vip' });
    await page.context().clearCookies();
    await follow(page, `/app/${name}`);
    await says(page, '您尚未登录，请先登录/注册');
    const guest = await openApp({ path: `/app/${name}` });
    await says(guest, '您尚未登录，请先登录/注册');
  },
);

test.each([
  {
    what: 'a line of the cart',
    list: 'ShopCar',
    done: ['DELETE', 'shop_car_item/1/'],
    button: '增加 听茶·雨前龙井',
    other: '增加 听松唱机',
  },
  {
    what: 'an address that is to be the default',
    list: 'MyAddresses',
    done: ['DELETE', 'profile/my_address/2/'],
    button: '设为默认 远航（工作室）',
    other: '编辑 远航',
  },
  {
    what: 'an address that is to be changed',
    list: 'MyAddresses',
    done: ['DELETE', 'profile/my_address/2/'],
    button: '编辑 远航（工作室）',
    other: '编辑 远航',
    then: (page: Page) => press(page, '返回'),
  },
  {
    what: 'an order that has arrived',
    list: 'PurchaseRecords',
    done: ['PATCH', 'purchase_record/4100/confirm_receive/'],
    button: /^确认收货.*4100$/,
    other: /^确认收货.*4093$/,
    async then(page: Page) {
      await answer(page, '您是否确认收货？', '确定');
      await answer(page, '该订单无法确认收货', '好');
    },
  },
])('$what is settled on another device, and fails once', async ({ list, done, ...on }) => {
  const page = await openApp({ path: `/app/${list}`, user: 'vip' });
  await shown(page, on.button).waitFor();
  const [method, path] = done;
  expect((await page.request.fetch(`/api/v1/${path}`, { method })).ok()).toBe(true);
  expectProblem(/status of 404/);
  await press(page, on.button);
  await on.then?.(page);
  await gone(page.getByRole('button', { name: on.button }));
  await shown(page, on.other).waitFor();
});
