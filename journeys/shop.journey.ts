import type { Locator, Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { pressAtOnce, sent, text, total } from './goods';
import { openApp, server } from './harness';
import { answer, field, follow, gone, press, pressable, rest, shown } from './walk';

/** Scrolls the page until a part of its list is drawn. */
async function find(page: Page, part: Locator) {
  await page.mouse.move(190, 400);
  await expect
    .poll(async () => {
      const isThere = await part.isVisible();
      if (!isThere) await page.mouse.wheel(0, 300);
      return isThere;
    })
    .toBe(true);
  await part.scrollIntoViewIfNeeded();
  await rest(part);
}

describe.each(['phone', 'tablet'] as const)('the shop on a %s', (device) => {
  test('leads from its front to a bill, with an address and a coupon on the way', async () => {
    const page = await openApp({ device, path: '/app/Shop', user: 'listener' });
    const tea = text(page, '听茶·雨前龙井');
    await find(page, tea);
    await tea.click();
    await text(page, '¥19.9 起').waitFor();

    // Enough pieces are there, but a style must be chosen first.
    await press(page, '立即购买');
    await text(page, '请选择款式').waitFor();
    await press(page, '好的');
    await press(page, /选择款式/);
    await press(page, /一罐/);
    await text(page, /¥128.*会员价¥115/).waitFor();
    await press(page, '加入购物车');
    await text(page, '添加成功').waitFor();

    await press(page, '购物车');
    await press(page, '增加 听茶·雨前龙井');
    await press(page, '结算');
    await text(page, '请先选择要购买的商品').waitFor();
    await press(page, '好的');
    await page.getByRole('checkbox', { name: '选择 听茶·雨前龙井' }).click();
    await expect.poll(() => total(page)).toBe('合计:¥256');
    await press(page, '结算');

    await text(page, '1款，共2件').waitFor();
    await press(page, '提交订单');
    await text(page, '请选择收货地址').waitFor();
    await press(page, '好的');
    expect(await sent('purchase/prepay/', 'POST')).toEqual([]);
    await press(page, /选择收货地址/);
    await press(page, '添加地址');
    await page.getByLabel(device === 'phone' ? '收货人姓名' : '收件人姓名').fill('听雨');
    await page.getByLabel('联系电话').fill('13800000001');
    await page.getByLabel('详细地址').fill('听松巷 12 号');
    await press(page, '确定');
    await press(page, '选此地址 听雨');
    await press(page, /听松巷 12 号/);
    await press(page, '编辑 听雨');
    await field(page, '详细地址').fill('听松巷 21 号');
    await press(page, '确定');
    await pressable(shown(page, '选此地址 听雨'));
    await page.goBack();
    await text(page, '听松巷 21 号').waitFor();

    await press(page, /选择优惠券/);
    // A coupon of a kind that only later versions of the app know is dimmed.
    await text(page, '* 该优惠券当前App版本不支持').waitFor();
    await press(page, /满载而归/);
    await expect.poll(() => total(page)).toBe('合计:¥226');
    await press(page, '减少 听茶·雨前龙井');
    // The coupon stays chosen, but needs a larger sum.
    await expect.poll(() => total(page)).toBe('合计:¥128');
    await press(page, '增加 听茶·雨前龙井');

    // The coupon was used on another device meanwhile, and doesn't count any more.
    await server.rule({ path: '/api/v1/purchase/prepay/', body: { code: 83002 }, times: 1 });
    await server.rule({ path: '/api/v1/coupon_record/', body: { objects: [] }, times: 1 });
    await press(page, '提交订单');
    await text(page, '该优惠券已被使用').waitFor();
    await press(page, '好的');
    await expect.poll(() => total(page)).toBe('合计:¥256');
    await press(page, /选择优惠券/);
    await press(page, /满载而归/);
    await server.clearRequests();

    const [less, more] = ['减少 听茶·雨前龙井', '增加 听茶·雨前龙井'];
    await pressAtOnce(page, less, less, more, more, more, '提交订单', '提交订单');
    await text(page, '待支付金额').waitFor();
    await text(page, '¥482').waitFor();
    const bills = await sent('purchase/prepay/', 'POST');
    expect(bills).toHaveLength(1);
    expect(bills[0]!.body).toMatchObject({
      details: [{ product_id: 15, purchasable_item_id: 151, quantity: 4, price: 12800 }],
      express: { receiver: '听雨', phone: '13800000001', address: '听松巷 21 号' },
      coupon: { coupon_record_id: expect.any(Number) },
    });
  });
});

describe('a product', () => {
  test('with one style has it chosen, and asks guests to sign in', async () => {
    const page = await openApp({ path: '/app/product/23' });
    await text(page, '远山').waitFor();
    await text(page, '库存：48').waitFor();
    await press(page, '加入购物车');
    await text(page, '您尚未登录，请先登录/注册').waitFor();
    await press(page, '再看看');

    // The choice can be taken back.
    await press(page, /远山/);
    await press(page, '清除选择');
    await text(page, '选择款式').waitFor();

    await page.getByRole('button', { name: '图片 1' }).first().click();
    await text(page, '1/4').waitFor();
    await pressable(shown(page, '关闭图片'));
    await page.touchscreen.tap(195, 420);
    await gone(page.getByText('1/4'));
  });

  test('keeps its name in the chosen language until it is paid', async () => {
    const page = await openApp({ path: '/app/product/23', user: 'listener', locale: 'en-US' });
    await press(page, 'Buy Now');
    await press(page, 'More Folding Fan with a Song');
    await press(page, /Select coupon/);
    await text(page, /^Expires 20/).waitFor();
  });

  test('that is sold out says so, and a refusal is told to who has left meanwhile', async () => {
    const page = await openApp({ path: '/app/Shop', user: 'listener' });
    await follow(page, '/app/product/27');
    await press(page, /选择款式/);
    await press(page, /青釉/);
    await text(page, '缺货').waitFor();
    await text(page, '已售罄').waitFor();
    await gone(shown(page, '立即购买'));
    await server.rule({ path: '/api/v1/shop_car_item/add/', body: { code: 49999 } });
    await page.route('**/shop_car_item/add/**', async (route) => {
      await page.goBack();
      await gone(shown(page, '加入购物车'));
      await route.continue();
    });
    await press(page, '加入购物车');
    await answer(page, '[49999]发生未知错误，请稍后重试');
  });

  test('can be tried again when it did not come', async () => {
    await server.rule({ path: '/api/v1/product/*', body: { code: 500 }, times: 1 });
    const page = await openApp({ device: 'tablet', path: '/app/product/23' });
    await text(page, '- 网络有误，请稍后重试 -').waitFor();
    await press(page, '再试一次');
    await text(page, '曲谱折扇').waitFor();
  });
});
