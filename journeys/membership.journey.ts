import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, comeBack, decide, follow, gone, holdAnswers, press, shown } from './walk';

const unanswered = '发生未知错误，请稍后重试\n付款结果还不清楚，再次支付前会先查询，不会重复扣款';
const paidBefore = '您之前的付款已经成功，这次没有再扣款';

const plan = (page: Page, name: RegExp) => page.getByRole('radio', { name });

/** How many tracks the player has, and how many of them are previews. */
const queue = (page: Page) =>
  page.evaluate(() => {
    const urls = globalThis.corvalaDevice!.player!.getQueue().map(({ url }) => url);
    return [urls.length, urls.filter((url) => url.includes('preview')).length];
  });

const paidFor = async () =>
  (await server.requests('/api/v1/subscribe/'))
    .filter(({ method }) => method === 'POST')
    .map(({ path }) => path.split('/').at(-2));

test.each(['phone', 'tablet'] as const)(
  'a new member on a %s hears the open album whole at once',
  async (device) => {
    const page = await openApp({ device, path: '/app/album/14', user: 'listener' });
    await press(page, '播放 海底驿站');
    await expect.poll(() => queue(page)).toEqual([5, 1]);
    await press(page, '播放 云梯故障');
    if (device === 'tablet') await press(page, '前往开通');
    await page.getByRole('heading', { name: '原创专辑内容' }).waitFor();

    await plan(page, /听曲月卡/).click();
    await press(page, '开通会员');
    await page.getByText('听曲会员 · 一个月').waitFor();
    await press(page, '立即支付', 'twice');
    await page.getByText('开通成功').waitFor();
    await press(page, '好');
    await page.getByText(/^岚栖会员·.*到期$/).waitFor();
    expect(await paidFor()).toEqual(['submit']);
    await expect.poll(() => queue(page)).toEqual([6, 0]);

    await page.goBack();
    await press(page, '播放 云梯故障');
    await expect.poll(() => queue(page)).toEqual([6, 0]);

    // The order leads back to where memberships are.
    await follow(page, '/app/PurchaseRecords');
    await press(page, /订单号/);
    await page.getByText('订单信息').waitFor();
    await press(page, /听曲会员 · 一个月/);
    await expect.poll(() => page.url()).toContain('SubscribeVip');
  },
);

test('a membership that began or ended on another device shows here too', async () => {
  const page = await openApp({ path: '/app/album/14', user: 'listener' });
  await server.changeUser('listener', { is_vip: true });
  await follow(page, '/app/SubscribeVip');
  await page.getByText(/^岚栖会员·.*到期$/).waitFor();

  await server.changeUser('listener', { is_vip: false });
  await comeBack(page);
  await page.getByText(/^会员于.*过期$/).waitFor();
});

test('a payment that got no answer is looked up, and never made twice', async () => {
  const page = await openApp({ path: '/app/SubscribeVip', user: 'musicvip' });
  const pay = async () => {
    await press(page, /^升级会员/);
    await press(page, '立即支付');
  };
  await page.getByText(/可折算并增加\d+天/).waitFor();
  await pay();
  await page.getByText('您的岚币余额不足').waitFor();
  await press(page, '再想想');

  await server.rule({ path: '/api/v1/subscribe/app_alipay_pay_query/', drop: true });
  await page.evaluate(() => {
    corvalaDevice!.answer('alipay', 'pay', { resultStatus: '4000' });
    corvalaDevice!.answer('alipay', 'pay', { resultStatus: '9000' });
  });
  await press(page, /^升级会员/);
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '立即支付');
  await page.getByText('支付宝系统繁忙，请重试').waitFor();
  await press(page, '好');
  await pay();
  await answer(page, unanswered, '好');
  await server.clearRules();
  await pay();
  await answer(page, paidBefore, '好');
  await shown(page, '会员续期').waitFor();
  await plan(page, /听曲月卡/).click();
  await page.getByText('您当前是听曲探索会员').waitFor();

  // Paid with coins, the answer is lost, and the purchases can't be looked up for a while.
  await server.changeUser('musicvip', { coin_balance: 9000 });
  await server.clearRequests();
  await plan(page, /探索月卡/).click();
  const renew = async () => {
    await press(page, '会员续期');
    await press(page, '立即支付');
  };
  await press(page, '会员续期');
  await page.getByRole('radio', { name: /岚币支付/ }).click();
  await page.route('**/subscribe/submit/**', async (route) => {
    await server.rule({ path: '/api/v1/purchase_record/', drop: true });
    await route.continue();
  });
  await server.rule({ path: '/api/v1/subscribe/submit/', drop: 'answer' });
  await press(page, '立即支付');
  await answer(page, unanswered, '好');
  await renew();
  await answer(page, unanswered, '好');
  await page.unroute('**/subscribe/submit/**');
  await server.clearRules();
  await renew();
  await answer(page, paidBefore, '好');
  expect(await paidFor()).toEqual(['submit']);
  await renew();
  await answer(page, '续期成功', '好');
  expect(await paidFor()).toEqual(['submit', 'submit']);
});

test('a guest sees what there is, and is asked to sign in; each refusal has its words', async () => {
  const guest = await openApp({ path: '/app/SubscribeVip', os: 'ios' });
  await press(guest, '开通会员');
  await press(guest, '前往登录');
  await expect.poll(() => guest.url()).toContain('/FullScreenLogin');

  const page = await openApp({ path: '/app/SubscribeVip', os: 'ios', user: 'listener' });
  const refuse = async (code: number, words: string) => {
    await server.rule({ path: '/api/v1/subscribe/submit/', body: { code }, times: 1 });
    await press(page, '开通会员');
    await shown(page, '立即支付').waitFor();
    await expect.poll(() => page.getByRole('dialog').getByRole('radio').count()).toBe(1);
    await press(page, '立即支付');
    await page.getByText(words).waitFor();
  };
  await refuse(84012, '您目前已开通自动续费项，请检查');
  await press(page, '好');
  await refuse(62105, '[62105]发生未知错误，请稍后重试');
  await press(page, '好');
  await refuse(62104, '您尚未登录，请先登录/注册');
});

test('codes without a meaning here are told as they are', async () => {
  const page = await openApp({ path: '/app/SubscribeVip', user: 'listener' });
  const refuse = async (step: string, code: number, words: string) => {
    await server.rule({ path: `/api/v1/subscribe/${step}/`, body: { code }, times: 1 });
    await press(page, '开通会员');
    await page.getByRole('radio', { name: '支付宝支付' }).click();
    await press(page, '立即支付');
    await answer(page, words, '好');
  };
  await page.evaluate(() => corvalaDevice!.answer('alipay', 'pay', { resultStatus: '9000' }));
  await refuse('prepay', 84010, '[84010] 发生未知错误，请稍后重试');
  await refuse('app_alipay_pay_query', 62502, '[62502]发生未知错误，请稍后重试');
});

test('what is to be paid is the price of that moment', async () => {
  const page = await openApp({ path: '/app/SubscribeVip', user: 'listener' });
  await page.getByText('先探索一个月').waitFor();
  const path = '/api/v1/product/vip/';
  const offer = await (await fetch(server.url + path)).json();
  const sheet = page.getByRole('dialog');
  const setPrice = async (price: number) => {
    offer.objects[0].purchasable_item.price = price;
    await server.rule({ path, body: offer });
  };
  await setPrice(2050);
  await press(page, '开通会员');
  await sheet.getByText('¥20.5').waitFor();

  // Who has left the sheet open is shown the present price before anything is paid.
  await setPrice(3050);
  await decide(page, { now: new Date(Date.now() + 2 * 60_000).toISOString() });
  await press(page, '立即支付');
  await sheet.getByText('¥30.5').waitFor();
  expect(await paidFor()).toEqual([]);
  await press(page, '立即支付');
  await expect.poll(paidFor).toEqual(['submit']);
});

test('what is to be paid is the plan that is marked when its price comes', async () => {
  const page = await openApp({ path: '/app/SubscribeVip', user: 'listener' });
  await plan(page, /探索月卡/).waitFor();
  const release = await holdAnswers(page, '/api/v1/product/vip/');
  await press(page, '开通会员');
  await plan(page, /探索年卡/).click();
  await plan(page, /听曲月卡/).click();
  release();
  await page.getByRole('dialog').getByText('听曲会员 · 一个月').waitFor();
  await press(page, '立即支付');
  await answer(page, '开通成功', '好');
  const [paid] = await server.requests('/api/v1/subscribe/submit/');
  expect(paid?.body).toMatchObject({ purchasable_item_id: 4001 });

  // A membership that began elsewhere moves the mark, but not what was pressed.
  await plan(page, /探索年卡/).click();
  await server.changeUser('listener', { is_vip: true });
  const releaseAgain = await holdAnswers(page, '/api/v1/product/vip/');
  await press(page, /^升级会员/);
  await page.getByRole('radio', { name: /探索月卡/, checked: true }).waitFor();
  releaseAgain();
  await page.getByRole('dialog').getByText('听曲探索会员 · 一年').waitFor();
});

test('who pays late, after the session has ended, is asked to sign in', async () => {
  const page = await openApp({ path: '/app/SubscribeVip', user: 'listener' });
  await press(page, '开通会员');
  await shown(page, '立即支付').waitFor();
  await page.context().clearCookies();
  await decide(page, { now: new Date(Date.now() + 2 * 60_000).toISOString() });
  const release = await holdAnswers(page, '/api/v1/product/vip/');
  await press(page, '立即支付');
  await page.waitForFunction(() => JSON.parse(localStorage.root!).my_profile.id === -1);
  release();
  await answer(page, '您尚未登录，请先登录/注册', '再想想');
});

test('a plan that isn’t sold says so, and none has a usual price below its own', async () => {
  const path = '/api/v1/product/vip/';
  const offer = await (await fetch(server.url + path)).json();
  offer.objects[0].can_buy = false;
  for (const { purchasable_item } of offer.objects) purchasable_item.original_price = 0;
  await server.rule({ path, body: offer });
  const page = await openApp({ path: '/app/SubscribeVip', user: 'listener' });
  await page.getByText('暂不可购买').waitFor();
  await gone(shown(page, '开通会员'));
  await gone(page.getByText('原价'));
  await plan(page, /探索年卡/).click();
  await shown(page, '开通会员').waitFor();
});

test('a plan that renews itself can’t be paid by Alipay yet, and leaves one bill at most', async () => {
  const path = '/api/v1/product/vip/';
  const offer = await (await fetch(server.url + path)).json();
  offer.objects[0].purchasable_item.is_auto_subscription = true;
  await server.rule({ path, body: offer });
  const page = await openApp({ path: '/app/SubscribeVip', user: 'listener' });
  const pay = async () => {
    await press(page, '开通会员');
    await page.getByRole('radio', { name: '支付宝支付' }).click();
    await press(page, '立即支付');
    await page.getByText('该支付方式尚未支持').waitFor();
    await press(page, '好');
  };
  await pay();
  await pay();
  expect(await paidFor()).toEqual(['prepay']);
});
