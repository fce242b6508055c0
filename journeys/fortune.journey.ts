import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { decide, gone, pathOf, press, pressable, says, shown } from './walk';

const merits = (page: Page) => page.evaluate(() => localStorage['@Temple:RecordMeritCount']);

test('every knock is a merit, incense burns for the day, and both begin anew tomorrow', async () => {
  const page = await openApp({
    path: '/app/Temple',
    storage: { '@Temple:RecordMeritLastDate': '2026-3-7', '@Temple:RecordMeritCount': '41' },
  });
  await decide(page, { now: '2026-03-07T12:00' });
  await page.reload();
  await says(page, '今日份功德：41');
  const fish = shown(page, '木鱼');
  await pressable(fish);
  await fish.evaluate((button) => {
    for (let knock = 0; knock < 10; knock++) (button as HTMLElement).click();
  });
  await says(page, '今日份功德：51');
  await expect.poll(() => merits(page)).toBe('51');

  await press(page, '香案');
  const offer = shown(page, '上香祈福');
  await pressable(offer);
  await offer.dblclick();
  await says(page, '今日已祈福');
  await page.keyboard.press('Escape');
  await page.reload();
  await press(page, '香案');
  await says(page, '今日已祈福');

  await decide(page, { now: '2026-03-08T09:00' });
  await page.reload();
  await says(page, '今日份功德：0');
  await press(page, '香案');
  await shown(page, '上香祈福').waitFor();
  await page.keyboard.press('Escape');
  await press(page, '木鱼');
  await says(page, '今日份功德：1');
  await expect.poll(() => merits(page)).toBe('1');
});

test.each(['phone', 'tablet'] as const)(
  'a book of the temple opens on a %s, and back leads to the temple, which keeps its reading',
  async (device) => {
    const page = await openApp({ device, path: '/app/Temple?in=Discover' });
    const diagram = page.getByRole('dialog').getByRole('img');
    const drawn = () => diagram.getAttribute('aria-label');
    await press(page, '算五行');
    const before = await drawn();
    await press(page, '生成');
    await expect.poll(drawn).not.toBe(before);
    const reading = await drawn();
    await page.keyboard.press('Escape');

    await press(page, '书架');
    await press(page, '旧琴铺');
    await expect.poll(() => pathOf(page)).toContain('/book');
    await page.goBack();
    await press(page, '算五行');
    expect(await drawn()).toBe(reading);
    expect(await server.requests('/api/v1/temple_book')).toHaveLength(1);
  },
);

/** Turns a wheel by so many rows. */
async function turn(page: Page, name: string, rows: number) {
  const wheel = page.getByRole('slider', { name, exact: true });
  await wheel.focus();
  for (let row = 0; row < Math.abs(rows); row++) {
    await page.keyboard.press(rows > 0 ? 'ArrowUp' : 'ArrowDown');
  }
}

test('a birth is read for everybody, and its periods are whole as soon as one is a member', async () => {
  const page = await openApp({ path: '/app/Bazi', user: 'listener' });
  await decide(page, { now: '2000-03-31T12:00' });
  await page.reload();
  await press(page, /^公历日期/);
  await turn(page, '年', -10);
  await turn(page, '月', -1);
  // February has no 31st.
  await page
    .getByRole('slider', { name: '日', exact: true })
    .and(page.locator('[aria-valuetext="28日"]'))
    .waitFor();
  await turn(page, '月', 3);
  await turn(page, '日', -13);
  await press(page, '确定');
  await press(page, /^出生时辰/);
  await press(page, /^巳时/);
  await says(page, '1990-05-15');
  await gone(page.getByText('八字信息', { exact: true }));
  await press(page, '生成');
  await page.getByText('八字：庚午 辛巳 庚辰 辛巳').waitFor();
  await says(page, '7 - 16岁，壬午，沐浴');
  const last = page.getByText('87 - 96岁，庚寅');
  await gone(last);

  await press(page, '开通岚栖会员');
  await expect.poll(() => pathOf(page)).toContain('SubscribeVip');
  await page.evaluate(() => corvalaDevice!.answer('alipay', 'pay', { resultStatus: '9000' }));
  await press(page, /^开通会员/);
  await page.getByRole('radio', { name: '支付宝支付' }).click();
  await press(page, '立即支付');
  await says(page, '开通成功');
  await press(page, '好');
  await page.goBack();
  await last.waitFor();
  await gone(shown(page, '开通岚栖会员'));
});
