import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { findPage } from '@/core/navigation/table';
import { openState } from '@/core/state';
import { table as padTable } from '@/pad/routes/table';
import { table as phoneTable } from '@/phone/routes/table';
import { discoveries } from '@/server/content/discover';
import { isPageHere } from '@/shared/discover/rules';
import { openApp, server } from './harness';
import { follow, gone, holdAnswers, press, says, shown } from './walk';

const list = '/api/v1/influential_property/';
const path = (page: Page) => new URL(page.url()).pathname;
const needsNewApp = (page: Page) => page.getByText('请升级到最新版本的 App 才能体验此内容');

const player = (page: Page) =>
  page.evaluate(() => {
    const { player } = globalThis.corvalaDevice!;
    return { state: player!.getState(), length: player!.getQueue().length };
  });

/** An entry that the server lists for a page of the app. */
const entry = (influential_property_id: number, name: string, screen_name?: string) => ({
  influential_property_id,
  name,
  mode_type: '1',
  screen_name,
});

test.each([
  ['phone', phoneTable],
  ['tablet', padTable],
] as const)('a %s offers those pages that it has, and no others', async (device, table) => {
  await openState(device);
  const named = discoveries.flatMap((entry) =>
    'page' in entry
      ? [entry.page]
      : entry.links.flatMap((link) => (link[0] === 'miniprogram' ? [link[2]] : [])),
  );
  expect(named.filter(isPageHere)).toEqual(named.filter((name) => findPage(table, name)));
});

describe.each(['phone', 'tablet'] as const)('the discoveries on a %s', (device) => {
  test('come in pages, and lead to stories and to pages of the app', async () => {
    await server.rule({ path: list, status: 500, times: 1 });
    const page = await openApp({ device, path: '/app/Discover' });
    await press(page, '加载失败，点此重试');
    const first = shown(page, /^渡口来信/);
    await first.waitFor();
    await page.mouse.move(300, 400);
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, 600);
        return page.getByText('山海快递').count();
      })
      .toBe(1);
    expect((await server.requests(list)).map(({ status }) => status)).toEqual([500, 200, 200]);

    // The list has scrolled back to its top.
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, -20_000);
        return (await first.boundingBox())?.y ?? 0;
      })
      .toBeGreaterThan(60);
    await press(page, /^短有声/);
    await page.getByText('FM 88.55').waitFor();
    await page.goBack();
    await gone(page.getByText('FM 88.55'));
    await first.click();
    await page.getByRole('heading', { name: '多元表达' }).waitFor();
    await page.getByRole('button', { name: '摆渡人' }).waitFor();
    await page.getByRole('button', { name: '返回' }).or(shown(page, 'back')).first().click();
    await first.waitFor();
  });

  test('hide the chat while it is off, and ask for a newer app for what this one lacks', async () => {
    await server.rule({
      path: list,
      body: {
        objects: [
          entry(1, '聊天', 'ChatYinyin'),
          entry(2, '飞船', 'Spaceship'),
          entry(3, '无名'),
          entry(4, '生活', 'Services'),
          entry(5, '音乐卡片', 'MusicCards'),
        ],
      },
    });
    await server.rule({
      path: '/api/app/has_new_version/',
      body: { has_new_version: false, chat_yinyin_visible: false, zivra_game_visible: false },
    });
    const page = await openApp({ device, path: '/app/Discover' });
    await shown(page, '音乐卡片，把心意，寄予一曲。').waitFor();
    await gone(page.getByText('聊天'));
    for (const name of ['飞船', '无名']) {
      await press(page, name);
      await needsNewApp(page).waitFor();
      await press(page, '我知道了');
      await needsNewApp(page).waitFor({ state: 'detached' });
    }
    await press(page, '生活');
    if (device === 'phone') {
      await shown(page, '祈福算命').waitFor();
      await gone(page.getByText(/茵茵对话|岚游厅/));
    } else {
      await page.getByText('岚览中华').waitFor();
      await expect.poll(() => shown(page, /^岚玩游戏/).isDisabled()).toBe(true);
    }
  });

  test('open what a story lives in', async () => {
    const page = await openApp({ device, path: '/app/IpDetail?id=5&focusType=product' });
    const shelf = page.getByRole('button', { name: '院子里的书架' });
    await shelf.click();
    if (device === 'phone') await page.getByRole('button', { name: '一壶水的时间' }).click();
    await expect.poll(() => path(page)).toBe(`/app/book/${device === 'phone' ? 4 : 3}`);
    await page.goBack();
    await page.getByRole('button', { name: /黑胶套装/ }).click();
    await expect
      .poll(() => path(page))
      .toMatch(device === 'phone' ? /product\/11/ : /FullScreenProduct/);
  });
});

test('a story plays the album that it began with, and offers the membership when it can’t', async () => {
  const page = await openApp({ path: '/app/IpDetail?id=1' });
  await server.rule({ path: '/api/v1/album/1/', status: 500, times: 1 });
  await press(page, '播放 渡口来信');
  await says(page, '专辑加载失败，请重试');
  await server.rule({ path: '/api/v1/album/1/', delay_ms: 300 });
  await press(page, '播放 渡口来信', 'twice');
  await shown(page, '暂停 渡口来信').waitFor();
  await expect.poll(() => player(page)).toMatchObject({ state: 'playing' });
  await press(page, '暂停 渡口来信');
  await expect.poll(() => player(page)).toMatchObject({ state: 'paused' });
  await press(page, '播放 渡口来信');
  await expect.poll(() => player(page)).toMatchObject({ state: 'playing' });
  const asked = await server.requests('/api/v1/album/1/');
  expect(asked.map(({ status }) => status)).toEqual([500, 200]);

  const { length } = await player(page);
  const locked = { audio_id: 1, can_listen: false, has_audition_audio: false };
  await server.rule({
    path: '/api/v1/album/2/',
    body: { album_id: 2, album_type: 0, audios: [], disks: [{ audios: [locked] }] },
  });
  await follow(page, '/app/IpDetail?id=3');
  const release = await holdAnswers(page, '/api/v1/album/2/');
  await press(page, '播放 鲸落之城');
  await press(page, /^打开播放器/);
  await expect.poll(() => path(page)).toContain('MusicSpace');
  release();
  await expect.poll(() => path(page)).toContain('SubscribeVip');
  expect(length).toBeGreaterThan(1);
});
