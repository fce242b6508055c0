import type { Locator, Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

const queue = (page: Page) =>
  page.evaluate(() => {
    const player = globalThis.corvalaDevice!.player!;
    return {
      titles: player.getQueue().map(({ title }) => title),
      active: player.getActiveIndex(),
      state: player.getState(),
    };
  });

/** The favourites in the order of the page that is shown. */
const order = (page: Page) =>
  page
    .getByRole('slider', { name: /^移动 / })
    .evaluateAll((rows) => rows.slice(0, 5).map((row) => row.ariaLabel!.slice(3)));

/** A finger takes a handle to another one's place. */
async function drag(page: Page, from: Locator, to: Locator) {
  const [start, end] = [await from.boundingBox(), await to.boundingBox()];
  const devtools = await page.context().newCDPSession(page);
  const x = start!.x + start!.width / 2;
  const middle = start!.height / 2;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: number[]) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map((y) => ({ x, y: y + middle })),
    });
  await touch('touchStart', start!.y);
  for (let part = 0.1; part <= 1.01; part += 0.1)
    await touch('touchMove', start!.y + (end!.y - start!.y) * part);
  await touch('touchEnd');
}

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('favourite music plays, and stays in the order that it is given', async () => {
    const page = await openApp({ device, path: '/app/MyPage', user: 'listener' });
    await page.getByText('余额：12.5').waitFor();
    await button(page, '我喜欢的音乐').click();
    const handles = page.getByRole('slider', { name: /^移动 / });
    await handles.nth(4).waitFor();
    const before = await order(page);
    const after = [before[4], ...before.slice(0, 4)];
    await drag(page, handles.nth(4), handles.nth(0));
    await expect.poll(() => order(page)).toEqual(after);
    const sent = () => server.requests('/api/v1/favorite_music/1');
    await expect.poll(async () => (await sent()).map(({ body }) => body)).toEqual([{ to: 0 }]);

    await button(page, '播放全部').click();
    await expect.poll(() => queue(page)).toMatchObject({ active: 0, state: 'playing' });
    expect((await queue(page)).titles.slice(0, 1)).toEqual(after.slice(0, 1));

    // The last visit is there before the server says anything.
    await server.rule({ path: '/api/v1/favorite_music/', drop: true });
    await page.reload();
    await expect.poll(() => order(page)).toEqual(after);
    await server.clearRules();

    // What the server refuses doesn't stay.
    await server.rule({ path: '/api/v1/favorite_music/1*', status: 403, body: {}, delay_ms: 300 });
    await page.reload();
    await handles.nth(4).waitFor();
    await handles.nth(0).press('ArrowDown');
    await expect.poll(() => order(page)).not.toEqual(after);
    await expect.poll(() => order(page)).toEqual(after);
  });
});
