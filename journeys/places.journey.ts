import { expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { answer, gone, pathOf, placeOf, press, says, shown } from './walk';

const words = '/api/space/jing_cafe/';

test('the café says what the server has for it, and is as it was after an album', async () => {
  const page = await openApp({ path: '/app/Discover' });
  await page.getByText('渡口来信').first().waitFor();
  await page.mouse.move(200, 400);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 600);
      return shown(page, /^栖息站/).count();
    })
    .toBe(1);
  await press(page, /^栖息站/);
  await press(page, '巧芸');
  await says(page, '你好呀~欢迎来到栖息站，电车刚走，不急~');

  await shown(page, '专辑').first().click();
  const album = page.getByRole('dialog');
  await album.getByText('咖啡馆不打烊').waitFor();
  await album.getByRole('button', { name: '去听听' }).dblclick();
  await expect.poll(() => pathOf(page)).toContain('/album/38');
  await page.goBack();
  await press(page, '巧芸');
  await says(page, '左边的电视机里一直放着动画，随便看~');
  expect(await server.requests(words)).toHaveLength(1);
});

test('the café opens without the server’s words and without its picture, and only taps count', async () => {
  await server.rule({ path: words, body: { code: 404, npc: { speak_texts: [{ ENG: 'Who?' }] } } });
  expectProblem(/ERR_FAILED/);
  const page = await openApp({ path: '/app/JingCafe', locale: 'en-US' });
  await page.route(/background.*webp/, (route) => route.abort());
  await page.reload();
  await press(page, 'Qiaoyun');
  await says(page, "Hello~ I'm Qiaoyun. Welcome~");

  const machine = await placeOf(shown(page, 'Appointment machine'));
  const [x, y] = [machine.x + machine.width / 2, machine.y + machine.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y - 15, { steps: 4 });
  await page.mouse.up();
  await gone(page.getByRole('dialog'));

  await press(page, 'Appointment machine');
  await answer(page, 'Would you like to visit offline?', 'Cancel');
  expect(pathOf(page)).toContain('JingCafe');

  await shown(page, 'Album').first().click();
  await answer(page, 'Before the Night Train', 'Goto listen');
  await says(page, 'The Rails Hear It First');
});
