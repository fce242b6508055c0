import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { gone, holdAnswers, press, shown } from './walk';

const queue = (page: Page) =>
  page.evaluate(() =>
    globalThis
      .corvalaDevice!.player!.getQueue()
      .map(({ id, url }) => [id, url.includes('preview') ? 'preview' : 'whole']),
  );
const nowPlaying = (page: Page) =>
  page.evaluate(() => {
    const player = globalThis.corvalaDevice!.player!;
    return player.getState() === 'playing' ? player.getActiveIndex() : undefined;
  });

describe.each(['phone', 'tablet'] as const)('radio plays on a %s', (device) => {
  test('come in pages, and lose their new mark once opened', async () => {
    const page = await openApp({ device, path: '/app/AudioDramas' });
    const first = page.getByRole('button', { name: /末班电台/ });
    await first.getByRole('img', { name: '新内容' }).waitFor();
    await page.getByText('FM 88.55').waitFor();
    await page.mouse.move(300, 400);
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, 3000);
        return page.getByText('山那边的邮路').count();
      })
      .toBe(1);
    expect(await server.requests('/api/v1/audio_drama_comp/')).toHaveLength(2);

    await page.mouse.wheel(0, -9000);
    await first.click();
    await page.getByText('更新中').waitFor();
    await page.goBack();
    await page.reload();
    await first.waitFor();
    await gone(first.getByRole('img', { name: '新内容' }));
  });

  test('go on whole from where their preview was, once the season is bought', async () => {
    const page = await openApp({ device, path: '/app/audio_drama_comp/1', user: 'listener' });
    await press(page, '第4集 请不要挂断 未解锁');
    await expect.poll(() => nowPlaying(page)).toBe(3);
    expect(await queue(page)).toEqual([
      ['0', 'whole'],
      ['1', 'whole'],
      ['2', 'preview'],
      ['3', 'preview'],
      ['4', 'preview'],
    ]);

    await press(page, '第7集 静默三十秒 未解锁');
    await page.getByText('解锁全季需消耗 9.9 岚币。').waitFor();
    await press(page, '立即解锁');
    await page.getByText('购买成功').waitFor();
    await server.clearRequests();
    await press(page, '好');
    await shown(page, '第4集 请不要挂断 已解锁').waitFor();
    // The boards of both seasons load anew.
    await expect
      .poll(async () => (await server.requests('/api/v1/audio_drama_message/')).length)
      .toBe(2);
    await shown(page, '解锁全季').waitFor({ state: 'detached' });
    await expect.poll(async () => (await queue(page)).length).toBe(10);
    expect((await queue(page)).every(([, kind]) => kind === 'whole')).toBe(true);
    await expect.poll(() => nowPlaying(page)).toBe(3);
    await press(page, '第7集 静默三十秒 已解锁');
    await expect.poll(() => nowPlaying(page)).toBe(6);
  });

  test('keep what was typed in each season, and bring back a message that must stay', async () => {
    const page = await openApp({ device, path: '/app/audio_drama_comp/1', user: 'listener' });
    const input = page.getByPlaceholder('记录下您的心情、感悟').filter({ visible: true });
    await page.getByRole('tab', { name: '第二季' }).click();
    await input.fill('雪停的时候我也停了一下。');
    await page.getByRole('tab', { name: '第一季' }).click();
    await expect.poll(() => input.inputValue()).toBe('');
    await page.getByRole('tab', { name: '第二季' }).click();
    await input.press('Enter');
    const message = page.getByText('雪停的时候我也停了一下。', { exact: true });
    await message.waitFor();
    await page.getByText('待审核').waitFor();
    await expect.poll(() => input.inputValue()).toBe('');

    await server.rule({ method: 'DELETE', path: '/api/v1/audio_drama_message/*', status: 403 });
    const release = await holdAnswers(page, '/api/v1/audio_drama_message/');
    await press(page, '删除');
    await press(page, '确定删除');
    await message.waitFor({ state: 'detached' });
    release();
    await message.waitFor();
  });
});

test('a guest hears previews, and is asked to sign in for the rest', async () => {
  const page = await openApp({ path: '/app/audio_drama_comp/1' });
  await press(page, '解锁全季');
  await page.getByText('您尚未登录，请先登录/注册').waitFor();
  await press(page, '再看看');
  await press(page, '第3集 不存在的分机 未解锁');
  await expect.poll(() => nowPlaying(page)).toBe(2);

  await press(page, '展开全部');
  await shown(page, '第10集 天亮以前 未解锁').waitFor();
  await press(page, '折叠显示');
  await shown(page, '第10集 天亮以前 未解锁').waitFor({ state: 'detached' });
});

test('a season for members leads to the membership, and opens with it', async () => {
  const page = await openApp({ path: '/app/audio_drama_comp/3', user: 'listener' });
  await press(page, 'VIP解锁');
  await expect.poll(() => page.url()).toContain('SubscribeVip');
  await page.goBack();
  await server.changeUser('listener', { is_vip: true });
  await page.reload();
  await shown(page, '九月十五日 月亮很吵 VIP').waitFor();
  await shown(page, 'VIP解锁').waitFor({ state: 'detached' });
});
