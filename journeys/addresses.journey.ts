import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, field, holdAnswers, press, shown } from './walk';

const names = async (page: Page) =>
  (await page.getByRole('button', { name: /^编辑 / }).all()).length === 0
    ? []
    : page
        .getByRole('button', { name: /^编辑 / })
        .evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')!.slice(3)));

const sent = async (method: string) =>
  (await server.requests('/api/v1/profile/my_address/')).filter((one) => one.method === method);

test.each(['phone', 'tablet'] as const)('keeps an address book on a %s', async (device) => {
  const page = await openApp({ device, path: '/app/MyAddresses', user: 'listener' });
  const types = new Set<string | undefined>();
  page.on('request', (request) => {
    if (request.url().includes('/my_address/') && request.postData())
      types.add(request.headers()['content-type']);
  });
  await page.getByText('- 暂无任何地址 -').waitFor();
  await press(page, '添加地址');

  // The server refuses an entry, and what was typed stays.
  const name = page.getByLabel(device === 'phone' ? '收货人姓名' : '收件人姓名');
  await name.fill(' 听雨 ');
  await page.getByLabel('联系电话').fill('12');
  await page.getByLabel('详细地址').fill('听松巷 12 号');
  await press(page, '确定');
  await page.getByText('请输入正确的联系电话').waitFor();
  await press(page, '好的');
  await page.getByLabel('联系电话').fill('13800000001');
  await press(page, '确定');
  await page.getByText('听松巷 12 号').waitFor();
  expect((await sent('POST')).at(-1)!.body).toEqual({
    full_name: ' 听雨 ',
    phone: '13800000001',
    detail: '听松巷 12 号',
    default: false,
  });

  await press(page, '添加地址');
  await name.fill('阿青');
  await page.getByLabel('联系电话').fill('0571-80000000');
  await page.getByLabel('详细地址').fill('桂花院');
  await page.getByRole('checkbox', { name: '设为默认' }).click();
  await press(page, '确定');
  await expect.poll(() => names(page)).toEqual(['阿青', ' 听雨 ']);
  await page.getByLabel('详细地址').waitFor({ state: 'detached' });

  await press(page, '设为默认 听雨');
  await expect.poll(() => names(page)).toEqual([' 听雨 ', '阿青']);

  // A card leads to its form, which knows the address and leaves the default alone.
  await page.getByText('桂花院').click();
  await expect.poll(() => page.getByLabel('详细地址').inputValue()).toBe('桂花院');
  await page.getByLabel('详细地址').fill('桂花院 2 楼');
  await press(page, '确定');
  await page.getByText('桂花院 2 楼').waitFor();
  expect((await sent('PATCH')).at(-1)!.body).toEqual({
    full_name: '阿青',
    phone: '0571-80000000',
    detail: '桂花院 2 楼',
  });

  // An address whose change got no answer opens as it is on the server, not as it was before.
  await page.getByText('桂花院 2 楼').click();
  await page.getByLabel('详细地址').fill('桂花院 3 楼');
  await server.rule({ path: '/api/v1/profile/my_address/*', drop: 'answer', times: 1 });
  await press(page, '确定');
  await page.getByText('发生未知错误，请稍后重试').waitFor();
  await press(page, '好的');
  await page.goBack();
  await page.getByText('桂花院 3 楼').click();
  await expect.poll(() => page.getByLabel('详细地址').inputValue()).toBe('桂花院 3 楼');
  await page.goBack();

  // A refused deletion changes nothing.
  await server.rule({
    method: 'DELETE',
    path: '/api/v1/profile/my_address/*',
    body: { code: 9 },
    times: 1,
  });
  const remove = async () => {
    await press(page, '删除 阿青');
    await press(page, '确认删除');
  };
  await remove();
  await page.getByText('发生未知错误，请稍后重试').waitFor();
  expect(await names(page)).toEqual([' 听雨 ', '阿青']);
  await remove();
  await expect.poll(() => names(page)).toEqual([' 听雨 ']);

  // An address is in the book even if its form was left while it was being saved.
  await press(page, '添加地址');
  await name.fill('小满');
  await page.getByLabel('联系电话').fill('13800000002');
  await page.getByLabel('详细地址').fill('桂花院');
  await page.route('**/profile/my_address/**', async (route) => {
    if (route.request().method() === 'POST') await page.goBack();
    await route.continue();
  });
  await press(page, '确定');
  await expect.poll(() => names(page)).toContain('小满');
  expect([...types]).toEqual(['text/plain;charset=UTF-8']);
});

test.each([
  ['phone', '添加地址', 'POST'],
  ['tablet', /^编辑 远航/, 'PATCH'],
] as const)(
  'what somebody was typing on a %s when their session ended is there after the next sign-in',
  async (device, form, method) => {
    const page = await openApp({ device, path: '/app/MyAddresses', user: 'vip' });
    await press(page, form);
    const detail = page.getByLabel('详细地址').filter({ visible: true });
    await detail.fill('听松巷 12 号');
    await page.context().clearCookies();
    await server.rule({
      method,
      path: '/api/v1/profile/my_address/*',
      status: 502,
      times: 1,
    });
    await press(page, '确定');
    await press(page, '好的');
    await detail.waitFor({ state: 'hidden' });

    await press(page, '前往登录');
    await field(page, '岚栖号或邮箱').fill('vip');
    await field(page, '密码').fill('corvala-dev');
    await field(page, '密码').press('Enter');
    await expect.poll(() => detail.inputValue()).toBe('听松巷 12 号');
  },
);

test('an order has its address as it was corrected last, and none that was deleted', async () => {
  const page = await openApp({ path: '/app/BlindBox', user: 'vip' });
  const nowhere = shown(page, /^地址.*请选择收货地址/s);
  await press(page, /^地址/);
  await press(page, '编辑 远航（工作室）');
  await field(page, '详细地址').fill('桂花院 3 号');
  // It is chosen before the book has come anew.
  const release = await holdAnswers(page, '/api/v1/profile/my_address/?');
  await press(page, '确定');
  await press(page, '选此地址 远航（工作室）');
  await shown(page, /^地址.*桂花院 3 号/s).waitFor();
  release();

  // After a lost answer nobody knows where the parcel would go.
  await press(page, /^地址/);
  await press(page, '编辑 远航（工作室）');
  await field(page, '详细地址').fill('桂花院 5 号');
  await server.rule({ path: '/api/v1/profile/my_address/2/', drop: 'answer', times: 1 });
  await press(page, '确定');
  await answer(page, '发生未知错误，请稍后重试');
  await page.goBack();
  await page.getByText('桂花院 5 号').waitFor();
  await page.goBack();
  await nowhere.waitFor();

  await press(page, /^地址/);
  await press(page, '选此地址 远航（工作室）');
  await press(page, /^地址.*桂花院 5 号/s);
  await press(page, '删除 远航（工作室）');
  await press(page, '确认删除');
  await shown(page, '删除 远航（工作室）').waitFor({ state: 'detached' });
  await page.goBack();
  await nowhere.waitFor();
});
