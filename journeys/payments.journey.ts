import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { sell } from '@/server/money/purchases';
import { openApp, server } from './harness';
import { answer, decide, follow, gone, pathOf, press, says, shown, signIn } from './walk';

const cup = { purchasable_item_id: 9301, product_id: 930, quantity: 1 };
sell({
  itemId: cup.purchasable_item_id,
  productId: cup.product_id,
  name: ['茶杯', '茶杯', 'Cup'],
  price: 1000,
  vipPrice: 900,
  stock: 1,
  deliver() {},
});

const dialog = (page: Page) => page.getByRole('dialog');

/** Sets the result of the next payment in the outside app. */
const outside = (page: Page, service: 'alipay' | 'wechat', code: number | string) =>
  page.evaluate(
    ([name, result]) => globalThis.corvalaDevice!.answer(name as string, 'pay', result),
    [service, service === 'alipay' ? { resultStatus: code } : { errCode: code }] as const,
  );

const unanswered = '发生未知错误，请稍后重试\n付款结果还不清楚，再次支付前会先查询，不会重复扣款';
const paidBefore = '您之前的付款已经成功，这次没有再扣款';
const onItsWay = '款项还在途中，到账后即会生效，请勿重复支付';
const exchangedUnheard =
  '刚才的网络不稳定。该号码可能已为您兑换成功，请查看余额或会员；若没有变化，请核对号码';
const askAgain = '您之前的一笔付款可能还在途中，现在再付可能会重复扣款。是否仍要再付一次？';

/** Opens the page that pays a bill of an earlier visit, which the device has kept. */
async function openKept(page: Page, reply: object, goods = 'cup') {
  const id = await page.evaluate(
    (bill) => {
      const { id: userId } = JSON.parse(localStorage.root!).my_profile;
      localStorage.setItem(`@payments:bills_${userId}`, JSON.stringify([bill]));
      return bill.purchase_record_id;
    },
    { ...reply, goods } as { purchase_record_id?: number },
  );
  await follow(page, '/app');
  await follow(page, `/app/Pay?purchaseRecordId=${id}`);
  await says(page, '待支付金额');
  return id!;
}

/** Has the server write a bill, as a checkout does, and opens the page that pays it. */
async function openBill(page: Page, quantity = 1) {
  const details = [{ ...cup, quantity }];
  const reply = await page.request.post('/api/v1/purchase/prepay/', { data: { details } });
  return openKept(page, await reply.json());
}

/** Keeps back the money of the next payments; the returned function brings it to the server. */
async function holdMoney(page: Page) {
  const orders: string[] = [];
  await page.route('**/__dev/payments', (route) => {
    orders.push(route.request().postData()!);
    return route.fulfill({ json: {} });
  });
  return async () => {
    await page.unroute('**/__dev/payments');
    for (const data of orders) await page.request.post('/__dev/payments', { data });
  };
}

const paths = async () =>
  (await server.requests('/api/v1/purchase/')).map(({ path }) => path.split('/').at(-2));

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('a bill is paid by coins, once, and leads to the purchase', async () => {
    const page = await openApp({ device, user: 'listener' });
    await openKept(page, { purchase_record_id: 7, total_fee: 1250, discount: 50 });
    await says(page, '¥12.5');
    await says(page, '已优惠：¥0.5');
    await press(page, '立即支付');
    await answer(page, '订单不存在，请重新尝试支付');

    const id = await openBill(page);
    await server.clearRequests();
    await press(page, '立即支付', 'twice');
    await dialog(page).getByText('支付成功', { exact: true }).waitFor();
    await says(page, '岚币支付（余额: 2.5）');
    expect(await paths()).toEqual(['coin_pay']);
    await press(page, '好的');
    await expect.poll(() => pathOf(page)).toContain(`PurchaseRecord?id=${id}`);

    await follow(page, `/app/Pay?purchaseRecordId=${id}`);
    await press(page, '立即支付');
    await answer(page, '该订单可能已经支付过了，即将进入订单详情');
    await expect.poll(() => pathOf(page)).toContain(`PurchaseRecord?id=${id}`);
  });

  test('coins are bought by Alipay, and show at once', async () => {
    const page = await openApp({ device, user: 'listener', path: '/app/RechargeCoins' });
    await page.getByRole('radio', { name: '12 岚币' }).click();
    await outside(page, 'alipay', '6002');
    await press(page, '支付宝支付');
    await answer(page, '支付不成功，请稍后再试 [6002]', '好');

    await outside(page, 'alipay', '9000');
    await server.clearRequests();
    await press(page, '支付宝支付', 'twice');
    await dialog(page).getByText('充值成功', { exact: true }).waitFor();
    await says(page, '24.5');
    const [trade, query, ...more] = await server.requests('/api/v1/alipay/');
    expect([trade?.body, query?.path, more]).toEqual([
      { product_id: 802 },
      '/api/v1/alipay/query_coin_trade/',
      [],
    ]);
  });
});

test('a bill waits for its buyer to sign in again', async () => {
  const page = await openApp({ user: 'listener' });
  await openBill(page);
  await page.context().clearCookies();
  await press(page, '立即支付');
  await answer(page, '您尚未登录，请先登录/注册', '再想想');
  await press(page, '前往登录');
  await signIn(page);
  await says(page, '待支付金额');
});

test('only the server says that Alipay or WeChat have paid', async () => {
  const page = await openApp({ user: 'listener' });
  await page.evaluate(() => globalThis.corvalaDevice!.answer('wechat', 'isInstalled', true));
  const id = await openBill(page);
  const pay = shown(page, '立即支付');
  await page.getByRole('radio', { name: '微信支付' }).click();
  await outside(page, 'wechat', -2);
  await pay.click();
  await answer(page, '支付不成功，请稍后再试 [-2]');

  // The outside app says that it was paid, but the payment service got no money.
  await holdMoney(page);
  await outside(page, 'wechat', 0);
  await pay.click();
  await answer(page, onItsWay);
  await server.clearRequests();
  await pay.click();
  await answer(page, askAgain, '先等等');
  expect(await paths()).toEqual(['app_wechat_pay_query']);
  await page.unroute('**/__dev/payments');

  // It was paid, but the answer is lost. The next try finds the paid bill and takes no more money.
  await server.rule({ path: '/api/v1/purchase/app_alipay_pay_query/', drop: true });
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await outside(page, 'alipay', '9000');
  await pay.click();
  await answer(page, askAgain, '再付一次');
  await answer(page, unanswered);
  await server.clearRules();
  await pay.click();
  await answer(page, paidBefore);
  await expect.poll(() => pathOf(page)).toContain(`PurchaseRecord?id=${id}`);
});

test('who leaves while a payment runs still learns that it was made', async () => {
  const page = await openApp({ user: 'listener' });
  await openBill(page);
  await page.route('**/purchase/coin_pay/**', async (route) => {
    await page.goBack();
    await route.continue();
  });
  await press(page, '立即支付');
  await answer(page, '支付成功');
  expect(pathOf(page)).not.toContain('/Pay');

  await follow(page, '/app/RechargeCoins');
  const leaveAt = (address: string) =>
    page.route(
      address,
      async (route) => {
        await page.goBack();
        await route.continue();
      },
      { times: 1 },
    );
  // Before anything is paid, leaving ends it.
  await outside(page, 'alipay', '9000');
  await leaveAt('**/alipay/coin_trade/**');
  await press(page, '支付宝支付');
  await answer(page, '您已离开，付款没有进行，没有扣款', '好');
  await follow(page, '/app/RechargeCoins');
  await leaveAt('**/alipay/query_coin_trade/**');
  await press(page, '支付宝支付');
  await answer(page, '充值成功', '好');
});

test('too few coins lead to the packs, and goods that ran out are named', async () => {
  const page = await openApp({ user: 'listener' });
  await openBill(page);
  await server.changeUser('listener', { coin_balance: 100 });
  await press(page, '立即支付');
  await answer(page, '您的岚币余额不足', '前往充值');
  await says(page, '岚币余额：');

  const other = await openApp({ user: 'vip' });
  const prepaid = await other.request.post('/api/v1/purchase/prepay/', {
    data: { details: [{ ...cup, quantity: 1 }] },
  });
  await openBill(other);
  await press(other, '立即支付');
  await answer(other, '支付成功');
  await openKept(other, await prepaid.json());
  await press(other, '立即支付');
  await answer(other, '以下商品库存不足，无法支付：\n茶杯');
});

test('coins whose payment was in doubt are looked for before more are paid', async () => {
  const page = await openApp({ user: 'listener', path: '/app/RechargeCoins' });
  const bringMoney = await holdMoney(page);
  await outside(page, 'alipay', '9000');
  await press(page, '支付宝支付');
  await answer(page, onItsWay, '好');
  await bringMoney();

  // The payment stays open even after a restart, and while the server can't be reached.
  const path = '/api/v1/alipay/query_coin_trade/';
  await server.rule({ path, drop: true });
  await page.reload();
  await press(page, '支付宝支付');
  await answer(page, unanswered, '好');
  await server.clearRules();
  await server.clearRequests();
  await press(page, '支付宝支付');
  await answer(page, '您之前的充值已到账', '好');
  expect((await server.requests('/api/v1/alipay/')).map((request) => request.path)).toEqual([path]);
});

test('coins are taken once though the session ends before their buyer hears of it', async () => {
  // Accounts without an address for mails learn of an ended session only when they pay.
  await server.changeUser('listener', { coin_balance: 9000, email: '' });
  const page = await openApp({ user: 'listener', path: '/app/SubscribeVip' });
  const pay = async (label: string) => {
    await press(page, label);
    await press(page, '立即支付');
  };
  await page.route('**/subscribe/submit/**', async (route) => {
    await server.rule({ path: '/api/v1/purchase_record/', drop: true });
    await route.continue();
  });
  await server.rule({ path: '/api/v1/subscribe/submit/', drop: 'answer' });
  await pay('开通会员');
  await answer(page, unanswered, '好');
  await page.unroute('**/subscribe/submit/**');
  await server.clearRules();

  await decide(page, { now: new Date(Date.now() + 3 * 60_000).toISOString() });
  await page.context().clearCookies();
  await pay('开通会员');
  await answer(page, '您尚未登录，请先登录/注册', '前往登录');
  await signIn(page);
  await pay('会员续期');
  await answer(page, paidBefore, '好');
  const { objects } = await (await page.request.get('/api/v1/purchase_record/')).json();
  expect(objects).toHaveLength(1);
});

test('a pack with goods goes to the usual address, or to another one', async () => {
  const page = await openApp({ user: 'listener', path: '/app/RechargeCoins' });
  await page.getByRole('radio', { name: '328 岚币' }).click();
  await server.clearRequests();
  await press(page, '支付宝支付');
  await answer(page, '请选择收货地址', '好');
  expect(await server.requests('/api/v1/alipay/')).toEqual([]);

  const other = await openApp({ user: 'vip', path: '/app/RechargeCoins' });
  await other.getByRole('radio', { name: '328 岚币' }).click();
  await other.getByRole('button', { name: /^远航/ }).click();
  await press(other, '设为默认 远航（工作室）');
  await shown(other, '设为默认 远航').waitFor();
  await other.goBack();
  await press(other, /^远航（工作室）/);
  await press(other, '选此地址 远航（工作室）');
  await outside(other, 'alipay', '6001');
  await press(other, '支付宝支付');
  await expect
    .poll(async () => (await server.requests('/api/v1/alipay/')).at(-1)?.body)
    .toMatchObject({ product_id: 806, express: { receiver: '远航（工作室）' } });
  await gone(dialog(other));
});

test('a pack is bought by the name that the server gave it, a number or a text', async () => {
  const objects = [802, '803', 'moon'].map((product_id, index) => ({
    product_id,
    coin_count: 100 * (index + 1),
    price: 100,
  }));
  await server.rule({ path: '/api/v1/coin_item/', body: { can_buy: true, objects } });
  const page = await openApp({ user: 'listener', path: '/app/RechargeCoins' });
  for (const [index, { product_id }] of objects.entries()) {
    await page.getByRole('radio', { name: `${index + 1} 岚币` }).click();
    await page.getByRole('radio', { name: `${index + 1} 岚币`, checked: true }).waitFor();
    await server.rule({ path: '/api/v1/alipay/coin_trade/', body: { code: 62504 }, times: 1 });
    await press(page, '支付宝支付');
    await answer(page, '该商品暂不可被购买/充值', '好');
    expect((await server.requests('/api/v1/alipay/')).at(-1)?.body).toEqual({ product_id });
  }
});

test('the number of a gift card brings its benefit, once', async () => {
  const page = await openApp({ path: '/app/CardOrCouponExchange' });
  const number = page.getByRole('textbox', { name: '请输入兑换号码' });
  await number.fill('10001000');
  await press(page, '兑换');
  await answer(page, '您尚未登录，请先登录/注册', '再想想');

  const data = { username_or_email: 'listener', password: 'corvala-dev' };
  await page.request.post('/api/v1/user/login/', { data });
  await page.reload();
  await server.clearRequests();
  const enter = async (text: string, message: string) => {
    await number.fill(text);
    await press(page, '兑换', 'twice');
    await answer(page, message);
  };
  await number.fill('10004000');
  await number.press('Enter');
  await enter('', '请输入兑换号码');
  await enter('10004000', '兑换有误，对应的权益无法兑现，请联系我们为您处理');
  await enter('10005000', '该兑换号码尚未支持兑换。若有疑问，您请联系我们');
  await enter('10001000', '您成功兑换：\n50 岚币');
  await enter('10001000', '您输入的号码有误或者已经兑换过');
  expect(await server.requests('/api/v1/gift_card_record/')).toHaveLength(5);
  await follow(page, '/app/RechargeCoins');
  await says(page, '62.5');

  // The answer is lost after the number was redeemed.
  await server.rule({ path: '/api/v1/gift_card_record/*', drop: 'answer', times: 1 });
  await follow(page, '/app/CardOrCouponExchange');
  await enter('10002000', exchangedUnheard);
  await server.rule({ path: '/api/v1/gift_card_record/*', drop: 'answer' });
  await enter('10003000', '发生未知错误，请稍后重试\n服务器没有回应');
  await server.clearRules();
  await enter('10003000', exchangedUnheard);
  await server.rule({ path: '/api/v1/gift_card_record/*', body: { code: 500 } });
  await follow(page, '/app/CardOrCouponExchange');
  await enter('1', '发生未知错误，请稍后重试[500]');
});

test('a coupon says in English until when it can be used', async () => {
  const page = await openApp({ user: 'listener', path: '/app/MyCoupons', locale: 'en-US' });
  await says(page, /^Expires 20/);
});

test('coupons come page by page, and a failed list can be asked for again', async () => {
  await server.rule({ path: '/api/v1/coupon_record/', status: 500 });
  const page = await openApp({ user: 'vip', path: '/app/MyCoupons' });
  await shown(page, '加载失败，点此重试').waitFor();
  await server.clearRules();
  await server.clearRequests();
  await press(page, '加载失败，点此重试');
  await page.getByText('春夜八五折券').first().waitFor();
  const [first] = await server.requests('/api/v1/coupon_record/');
  expect(first?.query).toMatch(/^username=vip&is_used=false&no_expired=true&from=app&version=/);
  await expect
    .poll(async () => {
      await page.getByText('单笔满 200 元减 30 元。').last().scrollIntoViewIfNeeded();
      return (await server.requests('/api/v1/coupon_record/')).at(-1)?.query;
    })
    .toContain('offset=20');
});
