import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { sell } from '@/server/purchases';
import { openApp, server } from './harness';
import { answer, follow, pathOf } from './walk';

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

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const says = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();
const dialog = (page: Page) => page.getByRole('dialog');

/** Sets the result of the next payment in the outside app. */
const outside = (page: Page, service: 'alipay' | 'wechat', code: number | string) =>
  page.evaluate(
    ([name, result]) => globalThis.corvalaDevice!.answer(name as string, 'pay', result),
    [service, service === 'alipay' ? { resultStatus: code } : { errCode: code }] as const,
  );

/** Has the server write a bill, as a checkout does, and opens the page that pays it. */
async function openBill(page: Page, quantity = 1) {
  const details = [{ ...cup, quantity }];
  const reply = await page.request.post('/api/v1/purchase/prepay/', { data: { details } });
  const { purchase_record_id: id, total_fee } = await reply.json();
  await follow(page, `/app/Pay?purchaseRecordId=${id}&totalFee=${total_fee}`);
  await says(page, '待支付金额');
  return id as number;
}

const paths = async () =>
  (await server.requests('/api/v1/purchase/')).map(({ path }) => path.split('/').at(-2));

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('a bill is paid by coins, once, and leads to the purchase', async () => {
    const page = await openApp({
      device,
      user: 'listener',
      path: '/app/Pay?purchaseRecordId=7&totalFee=1250&discountFee=50',
    });
    await says(page, '¥12.5');
    await says(page, '已优惠：¥0.5');
    await button(page, '立即支付').click();
    await answer(page, '订单不存在，请重新尝试支付');

    const id = await openBill(page);
    await server.clearRequests();
    await button(page, '立即支付').dblclick();
    await dialog(page).getByText('支付成功', { exact: true }).waitFor();
    await says(page, '岚币支付（余额: 2.5）');
    expect(await paths()).toEqual(['coin_pay']);
    await button(page, '好的').click();
    await expect.poll(() => pathOf(page)).toContain(`PurchaseRecord?id=${id}`);

    await follow(page, `/app/Pay?purchaseRecordId=${id}&totalFee=1000`);
    await button(page, '立即支付').click();
    await answer(page, '该订单可能已经支付过了，即将进入订单详情');
    await expect.poll(() => pathOf(page)).toContain(`PurchaseRecord?id=${id}`);
  });

  test('coins are bought by Alipay, and show at once', async () => {
    const page = await openApp({ device, user: 'listener', path: '/app/RechargeCoins' });
    await page.getByRole('radio', { name: '12 岚币' }).click();
    await outside(page, 'alipay', '8000');
    await button(page, '支付宝支付').click();
    await answer(page, '支付不成功，请稍后再试 [8000]', '好');

    await outside(page, 'alipay', '9000');
    await server.clearRequests();
    await button(page, '支付宝支付').dblclick();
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

test('only the server says that Alipay or WeChat have paid', async () => {
  const page = await openApp({ user: 'listener' });
  await page.evaluate(() => globalThis.corvalaDevice!.answer('wechat', 'isInstalled', true));
  const id = await openBill(page);
  const pay = button(page, '立即支付');
  await page.getByRole('radio', { name: '微信支付' }).click();
  await outside(page, 'wechat', -2);
  await pay.click();
  await answer(page, '支付不成功，请稍后再试 [-2]');

  // The outside app says that it was paid, but the payment service got no money.
  await page.route('**/__dev/payments', (route) => route.fulfill({ json: {} }));
  await server.clearRequests();
  for (let attempt = 0; attempt < 2; attempt++) {
    await outside(page, 'wechat', 0);
    await pay.click();
    await expect.poll(async () => (await paths()).at(-1)).toBe('app_wechat_pay_query');
    await page.getByText('查询支付结果').waitFor({ state: 'detached' });
    expect(await dialog(page).count()).toBe(0);
    await server.clearRequests();
  }
  await page.unroute('**/__dev/payments');

  // It was paid, but the answer is lost. The next try finds the paid bill and takes no more money.
  await server.rule({ path: '/api/v1/purchase/app_alipay_pay_query/', drop: true });
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await outside(page, 'alipay', '9000');
  await pay.click();
  await answer(page, '发生未知错误，请稍后重试\n服务器没有回应');
  await server.clearRules();
  await pay.click();
  await answer(page, '该订单可能已经支付过了，即将进入订单详情');
  await expect.poll(() => pathOf(page)).toContain(`PurchaseRecord?id=${id}`);
});

test('who leaves while a payment runs still learns that it was made', async () => {
  const page = await openApp({ user: 'listener' });
  await openBill(page);
  await page.route('**/purchase/coin_pay/**', async (route) => {
    await page.goBack();
    await route.continue();
  });
  await button(page, '立即支付').click();
  await says(page, '支付成功');
  expect(pathOf(page)).not.toContain('/Pay');

  await follow(page, '/app/RechargeCoins');
  await outside(page, 'alipay', '9000');
  await page.route('**/alipay/coin_trade/**', async (route) => {
    await button(page, '返回').click();
    await route.continue();
  });
  await button(page, '支付宝支付').click();
  await says(page, '充值成功');
});

test('too few coins lead to the packs, and goods that ran out are named', async () => {
  const page = await openApp({ user: 'listener' });
  await openBill(page);
  await server.changeUser('listener', { coin_balance: 100 });
  await button(page, '立即支付').click();
  await answer(page, '您的岚币余额不足', '前往充值');
  await says(page, '岚币余额：');

  const other = await openApp({ user: 'vip' });
  const first = await openBill(other);
  const second = await openBill(other);
  expect(second).not.toBe(first);
  await button(other, '立即支付').click();
  await answer(other, '支付成功');
  await follow(other, `/app/Pay?purchaseRecordId=${first}&totalFee=900`);
  await button(other, '立即支付').click();
  await answer(other, '以下商品库存不足，无法支付：\n茶杯');
});

test('coins whose payment was in doubt are looked for before more are paid', async () => {
  const page = await openApp({ user: 'listener', path: '/app/RechargeCoins' });
  await page.route('**/__dev/payments', (route) => route.fulfill({ json: {} }));
  await outside(page, 'alipay', '9000');
  await button(page, '支付宝支付').click();
  await answer(page, '查询支付结果有误，请稍后重试', '好');
  await server.changeUser('listener', { coin_balance: 1850 });
  await server.clearRequests();

  // The payment stays in doubt even if the page was left and the server can't be reached.
  await server.rule({ path: '/api/v1/profile/', drop: true });
  await button(page, '返回').click();
  await follow(page, '/app/RechargeCoins');
  await button(page, '支付宝支付').click();
  await answer(page, '查询支付结果有误，请稍后重试', '好');
  await server.clearRules();
  await button(page, '支付宝支付').click();
  await answer(page, '您之前的充值已到账', '好');
  expect(await server.requests('/api/v1/alipay/')).toEqual([]);
});

test('a pack with goods goes to the usual address, or to another one', async () => {
  const page = await openApp({ user: 'listener', path: '/app/RechargeCoins' });
  await page.getByRole('radio', { name: '328 岚币' }).click();
  await server.clearRequests();
  await button(page, '支付宝支付').click();
  await answer(page, '请选择收货地址', '好');
  expect(await server.requests('/api/v1/alipay/')).toEqual([]);

  const other = await openApp({ user: 'vip', path: '/app/RechargeCoins' });
  await other.getByRole('radio', { name: '328 岚币' }).click();
  await other.getByRole('button', { name: /^远航/ }).click();
  await button(other, '选此地址 远航（工作室）').click();
  await outside(other, 'alipay', '6001');
  await button(other, '支付宝支付').click();
  await expect
    .poll(async () => (await server.requests('/api/v1/alipay/')).at(-1)?.body)
    .toMatchObject({ product_id: 806, express: { receiver: '远航（工作室）' } });
  expect(await dialog(other).count()).toBe(0);
});

test('the number of a gift card brings its benefit, once', async () => {
  const page = await openApp({ path: '/app/CardOrCouponExchange' });
  const number = page.getByRole('textbox', { name: '请输入兑换号码' });
  await number.fill('10001000');
  await button(page, '兑换').click();
  await answer(page, '您尚未登录，请先登录/注册', '再想想');

  const data = { username_or_email: 'listener', password: 'corvala-dev' };
  await page.request.post('/api/v1/user/login/', { data });
  await page.reload();
  await server.clearRequests();
  const enter = async (text: string, message: string) => {
    await number.fill(text);
    await button(page, '兑换').dblclick();
    await answer(page, message);
  };
  await enter('', '请输入兑换号码');
  await enter('10004000', '兑换有误，对应的权益无法兑现，请联系我们为您处理');
  await enter('10005000', '该兑换号码尚未支持兑换。若有疑问，您请联系我们');
  await enter('10001000', '您成功兑换：\n50 岚币');
  await enter('10001000', '您输入的号码有误或者已经兑换过');
  expect(await server.requests('/api/v1/gift_card_record/')).toHaveLength(5);
  await follow(page, '/app/RechargeCoins');
  await says(page, '62.5');

  await server.rule({ path: '/api/v1/gift_card_record/*', body: { code: 500 } });
  await follow(page, '/app/CardOrCouponExchange');
  await enter('1', '发生未知错误，请稍后重试[500]');
});

test('coupons come page by page, and a failed list can be asked for again', async () => {
  await server.rule({ path: '/api/v1/coupon_record/', status: 500 });
  const page = await openApp({ user: 'vip', path: '/app/MyCoupons' });
  await button(page, '加载失败，点此重试').waitFor();
  await server.clearRules();
  await server.clearRequests();
  await button(page, '加载失败，点此重试').click();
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
