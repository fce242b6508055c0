import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, decide, holdAnswers, pathOf, press, says, shown } from './walk';

const unanswered = '发生未知错误，请稍后重试\n付款结果还不清楚，再次支付前会先查询，不会重复扣款';

const orders = async (page: Page) => {
  const { objects } = await (await page.request.get('/api/v1/purchase_record/')).json();
  const all = objects as { purchase_record_id: number; total_fee: number; status: number }[];
  // Others still wait for their money.
  return all.filter(({ status }) => status !== 3);
};

/** What was bought since the newest order before. */
const ordersSince = async (page: Page, newest: number) =>
  (await orders(page)).filter(({ purchase_record_id }) => purchase_record_id > newest);

const balance = async (page: Page) => {
  const { objects } = await (await page.request.get('/api/v1/profile/?username=vip')).json();
  return objects[0].coin_balance as number;
};

/** Orders a fan as a member who has enough coins, up to the page that takes the money. */
async function order(device: 'phone' | 'tablet') {
  await server.changeUser('vip', { coin_balance: 100_000 });
  const page = await openApp({ device, user: 'vip', path: '/app/product/23' });
  await press(page, '立即购买');
  await press(page, /选择收货地址/);
  await press(page, '选此地址 远航');
  await press(page, '提交订单');
  await says(page, '待支付金额');
  return { page, newest: (await orders(page))[0]!.purchase_record_id };
}

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('an order that was paid closes its checkout, also when its page was left', async () => {
    const { page, newest } = await order(device);
    await page.route('**/purchase/coin_pay/**', async (route) => {
      await page.goBack();
      await shown(page, '提交订单').waitFor();
      await route.continue();
    });
    await press(page, '立即支付');
    await answer(page, '支付成功');
    await expect.poll(() => pathOf(page)).toContain('PurchaseRecord?id=');
    await shown(page, '提交订单').waitFor({ state: 'detached' });
    expect(await ordersSince(page, newest)).toHaveLength(1);
  });

  test('an order whose answers were lost is found again after a restart', async () => {
    const { page, newest } = await order(device);
    // The first payment never arrives, so the order isn't taken for paid yet.
    for (const drop of [true, 'answer'] as const) {
      await server.rule({ path: '/api/v1/purchase/coin_pay/', drop });
      await press(page, '立即支付');
      await answer(page, unanswered);
    }
    await page.reload();
    await server.clearRules();
    await press(page, '立即支付');
    await answer(page, '您之前的付款已经成功，这次没有再扣款');
    const bought = await ordersSince(page, newest);
    expect(bought).toHaveLength(1);
    expect(await balance(page)).toBe(100_000 - bought[0]!.total_fee);
  });

  test('a season costs what its question says, and nothing is asked while that is unknown', async () => {
    await server.changeUser('vip', { coin_balance: 100_000 });
    const page = await openApp({ device, user: 'vip', path: '/app/audio_drama_comp/1' });
    await shown(page, '解锁全季').waitFor();
    // The membership has ended since, and with it the lower price.
    await server.changeUser('vip', { is_vip: false });
    await server.rule({ path: '/api/v1/profile/', drop: true });
    await press(page, '解锁全季');
    await answer(page, '发生未知错误，请稍后重试[-1]', '好');
    await server.clearRules();
    await press(page, '解锁全季');
    await answer(page, '解锁全季需消耗 9.9 岚币。\n是否继续?', '立即解锁');
    await answer(page, '购买成功', '好');
    expect(await balance(page)).toBe(100_000 - 990);
  });

  test('a season whose price rises while its question stands open is asked for anew', async () => {
    await server.changeUser('vip', { coin_balance: 100_000 });
    const page = await openApp({ device, user: 'vip', path: '/app/audio_drama_comp/1' });
    await press(page, '解锁全季');
    await shown(page, '立即解锁').waitFor();
    await server.changeUser('vip', { is_vip: false });
    await decide(page, { now: new Date(Date.now() + 2 * 60_000).toISOString() });
    await press(page, '立即解锁');
    await answer(page, '解锁全季需消耗 9.9 岚币。\n是否继续?', '立即解锁');
    await answer(page, '购买成功', '好');
    expect(await balance(page)).toBe(100_000 - 990);
  });

  test('a listener whose session has ended is asked to sign in by the press that buys', async () => {
    const page = await openApp({ device, user: 'vip', path: '/app/audio_drama_comp/1' });
    await shown(page, '解锁全季').waitFor();
    await page.context().clearCookies();
    const release = await holdAnswers(page, '/api/v1/user/login_status/');
    await press(page, '解锁全季');
    await shown(page, '立即解锁').waitFor();
    release();
    await page.waitForFunction(() => JSON.parse(localStorage.root!).my_profile.id === -1);
    await press(page, '立即解锁');
    await page.getByRole('dialog').getByText('您尚未登录，请先登录/注册').waitFor();
  });
});
