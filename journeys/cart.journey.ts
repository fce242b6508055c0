import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { products } from '@/server/content/products';
import { pressAtOnce, sent, text, total } from './goods';
import { openApp, server } from './harness';
import { answer, follow, gone, holdAnswers, moveFinger, pathOf, press, says, shown } from './walk';

const pull = (page: Page) => moveFinger(page, { x: 195, y: 300 }, { x: 195, y: 580 });

/** Opens the tea's page above the cart, puts a piece into it, and comes back. */
async function addFromAbove(page: Page) {
  await press(page, /^听茶·雨前龙井/);
  await press(page, /选择款式/);
  await press(page, /一罐/);
  await press(page, '加入购物车');
  await text(page, '添加成功').waitFor();
  await press(page, '购物车');
}

/** Pays a bill as another device would. The address of its page ends in its number. */
async function payElsewhere(page: Page, bill: string) {
  const data = { purchase_record_id: Number(bill.match(/\d+$/)) };
  const reply = await page.request.post('/api/v1/purchase/coin_pay/', { data });
  expect(await reply.json()).toMatchObject({ code: 200 });
}

describe.each(['phone', 'tablet'] as const)('the cart on a %s', (device) => {
  test('follows what is refused, added from a page above, and paid elsewhere', async () => {
    await server.changeUser('vip', { coin_balance: 100_000 });
    const page = await openApp({ device, path: '/app/ShopCar', user: 'vip' });
    await page.getByRole('checkbox', { name: '选择 听茶·雨前龙井' }).click();
    await expect.poll(() => total(page)).toBe('合计:¥230');
    await server.rule({ path: '/api/v1/shop_car_item/1/', body: { code: 49999 }, times: 1 });
    await press(page, '增加 听茶·雨前龙井');
    await text(page, '发生其他未知错误，请稍后重试').waitFor();
    await expect.poll(() => total(page)).toBe('合计:¥230');

    await addFromAbove(page);
    await expect.poll(() => total(page)).toBe('合计:¥345');

    await press(page, '结算');
    await press(page, /选择收货地址/);
    await press(page, '选此地址 远航');
    await press(page, '提交订单');
    await text(page, '待支付金额').waitFor();
    await payElsewhere(page, pathOf(page));
    await press(page, '立即支付');
    await answer(page, '该订单可能已经支付过了，即将进入订单详情');
    await text(page, '订单信息').waitFor();
    await page.goBack();
    await expect.poll(() => total(page)).toBe('合计:¥0');
    await gone(shown(page, '增加 听茶·雨前龙井'));
  });

  test('keeps things that cannot be bought any more', async () => {
    const page = await openApp({ device, path: '/app/ShopCar', user: 'vip' });
    await text(page, '听茶·雨前龙井').waitFor();
    await text(page, '预约中').waitFor();
    await page.getByText('待补货').waitFor();
    await page.getByText('已失效').waitFor();

    await pressAtOnce(page, '选择 听茶·雨前龙井', '选择 松下听耳机');
    await expect.poll(() => page.getByRole('checkbox', { checked: true }).count()).toBe(2);
    await page.getByRole('checkbox', { name: '全选' }).click();
    // The sum is in members' prices. It has what is sold out, but not what was taken off sale.
    await expect.poll(() => total(page)).toBe('合计:¥1883');
    await press(page, '结算');
    await text(page, '您选择了不可结算的商品，请检查').waitFor();
    await press(page, '好的');

    // What was chosen stays so while no new cart has come.
    await server.rule({ path: '/api/v1/shop_car_item/', status: 500, times: 1 });
    const release = await holdAnswers(page, '/api/v1/shop_car_item/');
    await pull(page);
    const sign = page.getByRole('progressbar');
    await sign.waitFor();
    release();
    await gone(sign);
    expect(await total(page)).toBe('合计:¥1883');
    await pull(page);
    await expect.poll(() => total(page)).toBe('合计:¥0');

    await press(page, '管理');
    await press(page, '删除 松下听耳机');
    await gone(text(page, '松下听耳机'));
    await expect.poll(() => sent('shop_car_item/3/', 'DELETE')).toHaveLength(1);
  });
});

test('the cart sends each line’s last number once, also after the page has closed', async () => {
  const page = await openApp({ path: '/app/ShopCar', user: 'vip', hasClock: true });
  const more = shown(page, '增加 听茶·雨前龙井');
  await more.waitFor();
  // The clock stands still, so that the presses follow each other fast on any machine, before the page
  // shows what they changed. `press` would wait for frames, which stand still too.
  await page.clock.pauseAt(Date.now() + 60_000);
  for (let times = 0; times < 5; times++) await more.click();
  await shown(page, '减少 听茶·雨前龙井').click();
  await shown(page, '增加 听松唱机').last().click();
  await shown(page, '返回').last().click();
  expect(await sent('shop_car_item/', 'PATCH')).toEqual([]);
  await page.clock.runFor(1100);
  const changes = async () =>
    (await sent('shop_car_item/', 'PATCH')).map(({ path, body }) => [path, body]);
  await expect.poll(changes).toEqual([
    ['/api/v1/shop_car_item/1/', { quantity: 6 }],
    ['/api/v1/shop_car_item/2/', { quantity: 2 }],
  ]);
});

test('an order that was left unpaid leads back to its bill, and no other one does', async () => {
  await server.changeUser('vip', { coin_balance: 90_000 });
  const page = await openApp({ path: '/app/ShopCar', user: 'vip' });
  // A blank was typed behind the address, and the platform adds what the parcel costs.
  await page.request.patch('/api/v1/profile/my_address/1/', { data: { detail: '听松巷 12 号 ' } });
  await page.route(
    '**/purchase/prepay/**',
    async (route) => {
      const response = await route.fetch();
      const bill = await response.json();
      await route.fulfill({ response, json: { ...bill, total_fee: bill.total_fee + 800 } });
    },
    { times: 1 },
  );
  const prepare = async () => {
    await press(page, '结算');
    await press(page, /选择收货地址/);
    await press(page, '选此地址 远航');
    await press(page, /选择优惠券/);
    await press(page, /一壶茶钱/);
    await expect.poll(() => total(page)).toBe('合计:¥220');
  };
  await page.getByRole('checkbox', { name: '选择 听茶·雨前龙井' }).click();
  await prepare();
  await press(page, '提交订单');
  await text(page, '¥228').waitFor();
  const bill = pathOf(page);

  // The platform holds the coupon for the bill.
  await server.rule({ path: '/api/v1/purchase/prepay/', body: { code: 83002 } });
  const leave = async () => {
    await page.goBack();
    await expect.poll(() => pathOf(page)).not.toBe(bill);
  };
  const leadsBack = async () => {
    await press(page, '提交订单');
    await expect.poll(() => pathOf(page)).toBe(bill);
    await text(page, '¥228').waitFor();
    await leave();
  };
  const isRefused = async () => {
    await press(page, '提交订单');
    await answer(page, '该优惠券已被使用');
  };
  await leave();
  await leadsBack();
  await leadsBack();
  await press(page, '增加 听茶·雨前龙井');
  await isRefused();
  await press(page, '减少 听茶·雨前龙井');
  await press(page, /^收货地址/);
  await press(page, '选此地址 远航（工作室）');
  await isRefused();

  // The checkout is opened anew.
  await page.goBack();
  await prepare();
  await leadsBack();

  await payElsewhere(page, bill);
  await isRefused();
});

test('a line stays ticked though a new one moves it to the cart’s next page', async () => {
  const page = await openApp({ user: 'listener' });
  const tea = 15;
  const styles = products.flatMap(({ id: product_id, styles: all }) =>
    all.map(({ id: purchasable_item_id }) => ({ product_id, purchasable_item_id })),
  );
  const others = styles.filter((style) => style.product_id !== tea).slice(0, 30);
  for (const data of [...others, { product_id: tea, purchasable_item_id: 152 }])
    await page.request.post('/api/v1/shop_car_item/add/', { data });
  await follow(page, '/app/ShopCar');
  await page.getByRole('checkbox', { name: '全选' }).click();
  await expect.poll(() => total(page)).not.toBe('合计:¥0');
  const all = await total(page);
  await server.clearRequests();
  await press(page, '管理');
  await shown(page, /^删除 /)
    .nth(1)
    .click();
  await expect.poll(() => total(page)).not.toBe(all);
  const before = await total(page);
  await addFromAbove(page);
  await press(page, '取消');
  await page.getByRole('checkbox', { name: '选择 听茶·雨前龙井', checked: false }).waitFor();
  await expect.poll(() => total(page)).toBe(before);
  // A deleted line isn't looked for on the next page.
  const [first] = await sent('shop_car_item/', 'GET');
  expect(first!.query).not.toContain('offset');
});

test('two lines of an order with the same goods are changed each by itself', async () => {
  const goods = {
    quantity: 1,
    is_valid: true,
    for_sale: true,
    product: { product_id: 15, product_name: '听茶' },
    purchasable_item: { purchasable_item_id: 151, price: 1000, inventory_quantity: 9 },
  };
  const objects = [1, 2].map((shop_car_item_id) => ({ ...goods, shop_car_item_id }));
  await server.rule({ path: '/api/v1/shop_car_item/', body: { objects } });
  const page = await openApp({ path: '/app/ShopCar', user: 'vip' });
  await page.getByRole('checkbox', { name: '全选' }).click();
  await press(page, '结算');
  // The cart has buttons of the same name.
  await text(page, '2款，共2件').waitFor();
  await press(page, '增加 听茶');
  await text(page, '2款，共3件').waitFor();
  await expect.poll(() => total(page)).toBe('合计:¥30');
});

test('why something isn’t for sale is also said where nobody has translated it', async () => {
  const line = {
    shop_car_item_id: 1,
    quantity: 1,
    is_valid: true,
    for_sale: false,
    reason: { chs: '预约中', cht: '', eng: '' },
    product: { product_id: 15, product_name: '听茶' },
    purchasable_item: { purchasable_item_id: 151, price: 1000, inventory_quantity: 9 },
  };
  await server.rule({ path: '/api/v1/shop_car_item/', body: { objects: [line] } });
  const page = await openApp({ path: '/app/ShopCar', user: 'vip', locale: 'zh-TW' });
  await says(page, '预约中');
});
