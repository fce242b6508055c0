import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, gone, pathOf, placeOf, press, says, shown } from './walk';

const rowsOf = async (page: Page) =>
  (await shown(page, /./).allTextContents()).map((text) => text.replace(/当前版本.*/, ''));

test.each([
  [
    'phone',
    [
      '卡券兑换',
      '语言设置跟随系统',
      '清理缓存',
      '青少年模式未开启',
      '检查更新',
      '隐私政策',
      '技术协助',
    ],
  ],
  ['tablet', ['语言设置简体中文', '清理缓存', '检查更新', '隐私政策', '技术协助']],
] as const)('on a %s, settings offer what fits the listener', async (device, rows) => {
  const page = await openApp({ device, path: '/app/Settings' });
  await shown(page, '技术协助').waitFor();
  const offered = await rowsOf(page);
  expect(offered.filter((text) => (rows as readonly string[]).includes(text))).toEqual(rows);
  expect(offered).not.toContain('登出');

  // A newer version is offered, and never forced.
  const version = { path: '/api/app/has_new_version/', times: 1 };
  await press(page, /^检查更新/);
  await says(page, '暂无新版本可更新');
  // A touch beside it closes it on tablets only.
  await page.mouse.click(5, 5);
  if (device === 'tablet') await gone(page.getByRole('dialog'));
  else await answer(page, '暂无新版本可更新');
  const texts = { message: '新版本来了', cancel_text: '再看看', confirm_text: '立即更新' };
  await server.rule({
    ...version,
    body: { has_new_version: true, must_update: true, alert: texts, zivra_game_visible: false },
  });
  await press(page, /^检查更新/);
  await answer(page, '新版本来了', '再看看');
  const download_url = 'https://packages.test/corvala.apk';
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await server.rule({ ...version, body: { has_new_version: true, download_url } });
  await press(page, /^检查更新/);
  await says(page, '发现新版本，是否更新？');
  await page.keyboard.press('Escape');
  await gone(page.getByRole('dialog'));
  const state = await page.evaluate(() => JSON.parse(localStorage.root!));
  expect(state.zivra_game_visible).toBe(true);

  // The caches' size shows, and they can be emptied. What couldn't be deleted isn't called gone.
  await press(page, '清理缓存');
  await press(page, '清理 数据缓存');
  await says(page, '清理完成');
  expect(asked).not.toContain(download_url);
  await page.goBack();

  // A new language shows at once.
  await press(page, /^语言设置 /);
  if (device === 'phone') {
    await gone(shown(page, '繁体中文'));
    await page.getByRole('switch', { name: '跟随系统' }).click();
  }
  await press(page, '繁体中文');
  await says(page, '隱私政策');
  await page.reload();
  await says(page, '隱私政策');
  expect(pathOf(page)).toBe('/app/Settings');
});

test('teenage mode keeps the account, until somebody knows the PIN or the mailed code', async () => {
  const page = await openApp({ path: '/app/Settings', user: 'listener' });
  const type = async (pin: string) => {
    await page.getByRole('textbox').waitFor();
    await page.getByRole('textbox').fill('');
    await page.getByRole('textbox').pressSequentially(pin);
  };
  await press(page, /^青少年模式/);
  await press(page, '开启青少年模式');
  await type('25x80');
  await says(page, '再次输入密码');
  await type('2581');
  await answer(page, '两次输入的密码不一致，请重新输入');
  // Wherever one taps, the last digit is corrected first.
  const { x, y } = await placeOf(page.getByRole('textbox'));
  await page.touchscreen.tap(x + 5, y + 5);
  await page.keyboard.press('Backspace');
  await page.keyboard.type('0');
  await answer(page, '设置成功，并开启了青少年模式');
  await shown(page, '青少年模式 已开启').waitFor();
  expect(await page.evaluate(() => localStorage.root)).not.toContain('2580');

  await press(page, '登出');
  await answer(page, '您需要先关闭青少年模式，才能登出', '前往关闭');
  await press(page, '关闭青少年模式');
  await type('0000');
  await answer(page, '您输入的密码不正确，请重新输入');
  await press(page, '忘记密码？点此重置');
  await says(page, /“li\*\*\*ala\.test”/);
  await press(page, '重置青少年模式密码');
  await answer(page, '请先输入验证码');
  await press(page, '获取验证码');
  await answer(page, '发送验证码成功，请留意查收');
  const code = await server.mailedCode('listener@corvala.test');
  await page.getByRole('textbox', { name: '请输入验证码' }).fill(code);
  await press(page, '重置青少年模式密码');
  await answer(page, '重置青少年模式密码成功，该密码已被清除并关闭了青少年模式');
  await says(page, '已关闭');
  expect(await server.requests('/api/v1/user/logout')).toEqual([]);
});
