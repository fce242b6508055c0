import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, follow, pathOf, press, says, shown } from './walk';

/** Sets the results of the next payments by Alipay: '9000' is paid, '6001' given up. */
const alipay = (page: Page, ...results: ('9000' | '6001')[]) =>
  page.evaluate((all) => {
    for (const resultStatus of all) corvalaDevice!.answer('alipay', 'pay', { resultStatus });
  }, results);

/** What the server has noted as bought and paid, the latest first. */
async function bought(page: Page) {
  const { objects } = await (await page.request.get('/api/v1/purchase_record/')).json();
  type Order = { status: number; total_fee: number; details: Record<string, unknown>[] };
  return (objects as Order[])
    .filter(({ status }) => status !== 3)
    .map(({ total_fee, details }) => [
      total_fee,
      ...details.map((line) => `${String(line.product_name)} x${String(line.quantity)}`),
    ]);
}

const profile = async (page: Page) =>
  page.evaluate(() => {
    const { coin_balance, is_music_vip } = JSON.parse(localStorage.root!).my_profile;
    return { coin_balance, is_music_vip };
  });

const previews = (page: Page) =>
  page.evaluate(
    () => corvalaDevice!.player!.getQueue().filter(({ url }) => url.includes('preview')).length,
  );

test.each(['phone', 'tablet'] as const)(
  'an evening of spending on a %s costs what was shown, once',
  async (device) => {
    const page = await openApp({ device, path: '/app/product/15', user: 'listener' });

    // Puts two goods into the cart, more than one piece of the second, and adds an address on the
    // way.
    await press(page, /选择款式/);
    await press(page, /一罐/);
    await press(page, '加入购物车', 'twice');
    await says(page, '添加成功');
    await follow(page, '/app/product/23');
    await says(page, '库存：48');
    await press(page, '加入购物车');
    await says(page, '添加成功');
    await press(page, '购物车');
    await press(page, '增加 曲谱折扇');
    await page.getByRole('checkbox', { name: '全选' }).click();
    await says(page, '¥326');
    await press(page, '结算', 'twice');
    await press(page, /选择收货地址/);
    await press(page, '添加地址');
    await page.getByLabel(device === 'phone' ? '收货人姓名' : '收件人姓名').fill('听雨');
    await page.getByLabel('联系电话').fill('13800000001');
    await page.getByLabel('详细地址').fill('听松巷 12 号');
    await press(page, '确定', 'twice');
    await press(page, '选此地址 听雨', 'twice');
    await press(page, /选择优惠券/);
    await press(page, /春夜八五折券/);
    await says(page, '¥277.1');
    await press(page, '提交订单', 'twice');

    // The payment is given up at first. Then it is made, but the connection breaks before the
    // server is asked.
    await says(page, '待支付金额');
    await says(page, '¥277.1');
    await page.getByRole('radio', { name: '支付宝支付' }).click();
    await alipay(page, '6001', '9000');
    await press(page, '立即支付', 'twice');
    await page.getByText('发起支付中').waitFor({ state: 'detached' });
    expect(await bought(page)).toEqual([]);
    await server.rule({ path: '/api/v1/purchase/app_alipay_pay_query/', drop: true });
    await press(page, '立即支付', 'twice');
    await answer(
      page,
      '发生未知错误，请稍后重试\n付款结果还不清楚，再次支付前会先查询，不会重复扣款',
      '好的',
    );
    await server.clearRules();
    await press(page, '立即支付', 'twice');
    await answer(page, '您之前的付款已经成功，这次没有再扣款', '好的');
    const goods = [27710, '曲谱折扇 x2', '听茶·雨前龙井 x1'];
    expect(await bought(page)).toEqual([goods]);

    // The order has arrived, and its buyer complains about something.
    await says(page, '订单信息');
    await page.goBack();
    await expect.poll(() => pathOf(page)).toContain('/app/ShopCar');
    await follow(page, '/app/PurchaseRecords');
    await press(page, /^确认收货/, 'twice');
    await answer(page, '您是否确认收货？', '确定');
    await answer(page, '确认收货成功', '好');
    await press(page, /^退换\/售后/);
    await says(page, '订单信息');
    await press(page, /^申请售后/);
    await page.getByRole('radio', { name: '退货' }).click();
    await page.getByRole('radio', { name: '商品质量问题' }).click();
    await press(page, '提交申请', 'twice');
    await answer(page, '您是否确认提交申请？', '确定');
    await says(page, '待处理');

    // Buys coins, a season with some of them, and a membership with most of the rest.
    await follow(page, '/app/RechargeCoins');
    await page.getByRole('radio', { name: '12 岚币' }).click();
    await alipay(page, '9000');
    await press(page, '支付宝支付', 'twice');
    await answer(page, '充值成功', '好');
    await follow(page, '/app/audio_drama_comp/1');
    await press(page, '解锁全季', 'twice');
    await press(page, '立即解锁', 'twice');
    await answer(page, '购买成功', '好');
    await shown(page, '解锁全季').waitFor({ state: 'detached' });

    await follow(page, '/app/album/14');
    await press(page, '播放 今日派件三百六十单');
    await expect.poll(() => previews(page)).toBe(1);
    await follow(page, '/app/SubscribeVip');
    await page.getByRole('radio', { name: /听曲月卡/ }).click();
    await press(page, '开通会员', 'twice');
    await press(page, '立即支付', 'twice');
    await answer(page, '开通成功', '好');
    await page.goBack();
    await press(page, '播放 今日派件三百六十单');
    await expect.poll(() => previews(page)).toBe(0);

    await expect
      .poll(() => profile(page))
      .toEqual({
        coin_balance: 1250 + 1200 - 990 - 1000,
        is_music_vip: true,
      });
    expect(await bought(page)).toEqual([
      [1000, '听曲会员 · 一个月 x1'],
      [990, expect.stringContaining('末班电台')],
      goods,
    ]);
  },
);
