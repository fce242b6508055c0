import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { answer, field, gone, holdAnswers, pathOf, press, says, shown, signIn } from './walk';

/** A white square, as the photo picker would bring it. */
const picture = (page: Page) =>
  page.evaluate(() => {
    const canvas = document.createElement('canvas');
    canvas.getContext('2d')!.fillRect(0, 0, 9, 9);
    return canvas.toDataURL('image/jpeg').split(',')[1]!;
  });

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('listeners change what they say of themselves, and others see it', async () => {
    const page = await openApp({ device, path: '/app/PersonalData', user: 'listener' });
    const chosen = { picture: await picture(page) };
    await page.evaluate(
      (photo) => globalThis.corvalaDevice!.answer('photos', 'pickSquare', photo),
      chosen,
    );
    await press(page, '头像');
    await page.locator('img[src*="/media/uploads/"]').filter({ visible: true }).first().waitFor();

    await press(page, /^昵称/);
    const nickname = field(page, '新昵称（不超过15个字）');
    await press(page, '确定修改');
    await says(page, '请输入昵称');
    await server.rule({ path: '/api/v1/profile/1/', body: { code: 14202 }, times: 1 });
    const release = await holdAnswers(page, '/api/v1/profile/1/');
    await nickname.fill('听雪的人');
    await press(page, '确定修改');
    await nickname.press('Enter');
    release();
    await answer(page, '昵称过长，请重新填写（15个字符以内）');
    await expect.poll(() => nickname.inputValue()).toBe('听雪的人');
    await nickname.press('Enter');
    await shown(page, '昵称 听雪的人').waitFor();

    await press(page, /^签名/);
    await field(page, '新内容（不超过50个字）').fill('雪落\n无声');
    await press(page, '确定修改');
    await shown(page, '签名 雪落无声').waitFor();

    await press(page, /^性别/);
    await page.getByRole('radio', { name: '女性' }).click();
    await press(page, '确定修改');
    await shown(page, '性别 女性').waitFor();

    await press(page, /^岚栖号/);
    await field(page, '新岚栖号（限字母和数字）').fill('snow_1');
    await press(page, '确定修改');
    await says(page, '岚栖号仅限于字母和数字');
    await field(page, '新岚栖号（限字母和数字）').fill('Snow1');
    await press(page, '确定修改');
    await press(page, '岚栖号 Snow1');
    await field(page, '新岚栖号（限字母和数字）').fill('Snow2');
    await press(page, '确定修改');
    await answer(page, '无法修改，一年之内已修改过一次。365天后才能再次修改');

    const other = await openApp({ device, path: '/app/profile/Snow1', user: 'vip' });
    for (const text of ['听雪的人', /女性/, /雪落无声/]) await says(other, text);
    await other.locator('img[src*="/media/uploads/"]').filter({ visible: true }).first().waitFor();
    await gone(shown(other, '编辑个人信息'));
  });

  test('an address is proved with a mailed code, also one that somebody else holds', async () => {
    const email = 'vip@corvala.test';
    const page = await openApp({ device, path: '/app/PersonalData', user: 'listener' });
    await press(page, /^邮箱/);
    const address = field(page, '请输入新的邮箱');
    for (const [typed, fault] of [
      ['', '请输入邮箱'],
      ['a.b@corvala.test', '邮箱格式不正确'],
      ['listener@corvala.test', '该邮箱与您当前绑定的邮箱一致'],
    ] as const) {
      await address.fill(typed);
      await press(page, '下一步，获取验证码');
      await says(page, fault);
    }
    await address.fill(email);
    await press(page, '下一步，获取验证码');
    await says(page, /自动解除“远航的信”所绑定的该邮箱/);
    await press(page, '重新输入');
    await press(page, '下一步，获取验证码');
    await press(page, '继续验证');
    await press(page, '获取验证码');
    await page.getByRole('timer').waitFor();
    await field(page, '请输入验证码').fill('12');
    await press(page, '确定更换');
    await answer(page, '验证码不正确');
    await field(page, '请输入验证码').fill(await server.mailedCode(email));
    await press(page, '确定更换');
    await shown(page, `邮箱 ${email}`).waitFor();
  });

  test('somebody’s messages are hidden, and shown again', async () => {
    const page = await openApp({ device, path: '/app/profile/seventhfloor' });
    await press(page, '更多');
    await page.getByRole('menuitem', { name: '不看该用户留言' }).click();
    await press(page, '再看看');

    const signedIn = await openApp({ device, path: '/app/album/12', user: 'listener' });
    const author = signedIn.getByText('七楼的猫', { exact: true }).filter({ visible: true });
    await author.first().click();
    await signedIn.getByRole('heading', { name: '七楼的猫' }).waitFor();
    await press(signedIn, '更多');
    const hide = signedIn.getByRole('menuitem', { name: '不看该用户留言' });
    await server.rule({ path: '/api/v1/profile/1/shield/*', body: { success: false }, times: 1 });
    await hide.click();
    await press(signedIn, '确定');
    await answer(signedIn, '发生其他未知错误，请稍后重试');
    await server.clearRequests();
    await gone(hide);
    await press(signedIn, '更多');
    await hide.click();
    await press(signedIn, '确定');
    await expect
      .poll(async () => (await server.requests('/api/v1/profile/1/shield/12')).length)
      .toBe(1);
    await press(signedIn, '更多');
    await signedIn.getByRole('menuitem', { name: '想看该用户留言' }).waitFor();
    await signedIn.keyboard.press('Escape');
    await signedIn.goBack();
    await says(signedIn, '青塘');
    await gone(author);

    const list = await openApp({ device, path: '/app/ShieldProfileList', user: 'listener' });
    await press(list, '移除 七楼的猫');
    await says(list, '您是否要将“七楼的猫”移除出该列表？');
    await press(list, '确定');
    await says(list, '- 该列表没有内容 -');
  });
});

test('a photo that was chosen just as the line broke is cut once it is back', async () => {
  const page = await openApp({ path: '/app/PersonalData', user: 'listener' });
  const photo = Buffer.from(await picture(page), 'base64');
  await page.route(/cutSquare/, (route) => route.abort());
  expectProblem(/cutSquare/);
  const chooser = page.waitForEvent('filechooser');
  await press(page, '头像');
  const isLost = page.waitForEvent('requestfailed');
  await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer: photo });
  await isLost;
  await page.unroute(/cutSquare/);
  await press(page, '选择');
  await page.locator('img[src*="/media/uploads/"]').filter({ visible: true }).first().waitFor();
});

test('an address that is changed while it is being checked doesn’t pass as checked', async () => {
  const page = await openApp({ path: '/app/PersonalData', user: 'listener' });
  await press(page, /^邮箱/);
  const address = field(page, '请输入新的邮箱');
  await address.fill('rain@corvala.test');
  const release = await holdAnswers(page, '/api/v1/user/check_email/');
  await press(page, '下一步，获取验证码');
  await address.fill('vip@corvala.test');
  release();
  await press(page, '获取验证码');
  await page.getByRole('timer').waitFor();
  const codes = await server.requests('/api/v1/user/send_verification_code_to_reset_email/');
  expect(codes.map(({ body }) => body)).toEqual([{ email: 'rain@corvala.test' }]);
});

test('a name stays as it was sent while the server is still saving it', async () => {
  const page = await openApp({ path: '/app/ChangeNickname', user: 'listener' });
  const name = field(page, '新昵称（不超过15个字）');
  await name.fill('听雪的人');
  const release = await holdAnswers(page, '/api/v1/profile/1/');
  await press(page, '确定修改');
  await name.pressSequentially('们');
  await expect.poll(() => name.inputValue()).toBe('听雪的人');
  release();
  await says(page, '听雪的人');
  expect(pathOf(page)).toBe('/app/MyPage');
});

test('a profile that wasn’t saved goes back to what was typed', async () => {
  const page = await openApp({ path: '/app/profile/listener', user: 'listener' });
  await press(page, '编辑个人信息');
  await field(page, '昵称').fill('听雪的人');
  await page.getByRole('radio', { name: '女性' }).click();
  await server.rule({ path: '/api/v1/profile/1/update/', body: { code: 14201 }, times: 1 });
  const release = await holdAnswers(page, '/api/v1/profile/1/update/');
  await press(page, '确认');
  await says(page, '听雪的人');
  release();
  await answer(page, '昵称为空，请填写');
  await expect.poll(() => field(page, '昵称').inputValue()).toBe('听雪的人');
  await press(page, '确认');
  const sent = () => server.requests('/api/v1/profile/1/update/');
  await expect.poll(async () => (await sent()).length).toBe(2);
  await page.reload();
  await says(page, '听雪的人');
  expect(pathOf(page)).toBe('/app/profile/listener');
});

test('somebody’s page begins with the name that was pressed', async () => {
  const page = await openApp({ path: '/app/theme/1' });
  const author = page.getByRole('link', { name: '沈未央' }).first();
  await author.waitFor();
  const release = await holdAnswers(page, '/api/v1/profile/');
  await author.click();
  await page.getByRole('heading', { name: '沈未央' }).waitFor();
  release();
  await says(page, /慢一点，让余音走完/);
});

test('a profile that is edited waits for its listener to sign in again', async () => {
  const page = await openApp({ path: '/app/profile/listener', user: 'listener' });
  await press(page, '编辑个人信息');
  await field(page, '昵称').fill('听雪的人');
  await page.context().clearCookies();
  await press(page, '确认');
  await answer(page, '您尚未登录，请先登录/注册', '前往登录');
  await signIn(page);
  await press(page, '确认');
  await shown(page, '编辑个人信息').waitFor();
  await says(page, '听雪的人');
});

test('a profile that can’t be loaded says so, and can be asked for again', async () => {
  await server.rule({ path: '/api/v1/profile/', status: 502, times: 1 });
  const page = await openApp({ path: '/app/profile/vip' });
  await says(page, '- 网络有误，请稍后重试 -');
  await press(page, '再试一次');
  await says(page, '远航的信');
});

test('what two devices change on a profile is all kept', async () => {
  const page = await openApp({ path: '/app/profile/listener', user: 'listener' });
  await press(page, '编辑个人信息');
  await field(page, '昵称').fill('听雪的人');
  const other = await openApp({ device: 'tablet', path: '/app/PersonalData', user: 'listener' });
  await press(other, /^签名/);
  await field(other, '新内容（不超过50个字）').fill('雪落无声');
  await press(other, '确定修改');
  await shown(other, '签名 雪落无声').waitFor();

  await press(page, '确认');
  await shown(page, '编辑个人信息').waitFor();
  for (const text of ['听雪的人', /雪落无声/]) await says(page, text);
});
