import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { holdAnswers, keeps, press, shown } from './walk';

/** Positions of the queue's tracks in their album, and the one that plays. */
const queue = (page: Page) =>
  page.evaluate(() => {
    const player = globalThis.corvalaDevice!.player!;
    const ids = player.getQueue().map(({ id }) => id);
    return { ids, active: player.getActiveIndex(), state: player.getState() };
  });

const plays = async () =>
  (await server.requests('/api/v1/audio/add_play_count/')).map(({ path }) =>
    Number(path.split('/').at(-2)),
  );

describe.each(['phone', 'tablet'] as const)('an album on a %s', (device) => {
  test('plays the tracks that can be played, and leads a guest from others to the membership', async () => {
    const page = await openApp({ device, path: '/app/album/14' });
    await press(page, '播放 海底驿站');
    await expect
      .poll(() => queue(page))
      .toEqual({
        ids: ['0', '2', '4', '5', '6'],
        active: 2,
        state: 'playing',
      });
    await press(page, '播放 收件人：雷公');
    await expect.poll(async () => (await queue(page)).active).toBe(1);
    await expect.poll(plays).toEqual([14005, 14003]);

    await press(page, '播放 云梯故障');
    if (device === 'tablet') {
      await page.getByText('开通会员，享听精美曲目~').waitFor();
      await press(page, '前往开通');
    }
    await expect.poll(() => page.url()).toContain(device === 'phone' ? 'SubscribeVip' : 'VIP');
    expect(await queue(page)).toMatchObject({ ids: { length: 5 }, active: 1 });
  });

  test('has its discs in order and plays one alone', async () => {
    const page = await openApp({ device, path: '/app/album/12' });
    await press(page, '播放 篇章1');
    await expect.poll(() => queue(page)).toMatchObject({ ids: ['0', '1', '2', '3'], active: 0 });
    expect(await page.getByText(/^篇章\d$/).allInnerTexts()).toEqual(['篇章3', '篇章2', '篇章1']);
    // A track within a disc plays the whole album from there.
    await press(page, '播放 影子很短');
    await expect.poll(() => queue(page)).toMatchObject({ active: 5 });
    expect((await queue(page)).ids).toHaveLength(13);
  });

  test('plays its master tape for members of either kind', async () => {
    const page = await openApp({ device, path: '/app/album/15', user: 'listener' });
    const tape = page.getByRole('button', { name: '播放 臻享母带' });
    await tape.click();
    await expect.poll(() => page.url()).toContain('SubscribeVip');

    const member = await openApp({ device, path: '/app/album/15', user: 'musicvip' });
    await member.getByRole('button', { name: '播放 臻享母带' }).click();
    await expect.poll(() => queue(member)).toMatchObject({ ids: ['0'], state: 'playing' });
  });

  test('keeps a star and a message once the server has them, and not before', async () => {
    const page = await openApp({ device, path: '/app/album/15', user: 'listener' });
    const star = shown(page, '收藏').first();
    await star.waitFor();
    await server.rule({ method: 'POST', path: '/api/v1/favorite/*', status: 500 });
    const release = await holdAnswers(page, '/api/v1/favorite/');
    await star.click();
    const setStar = page.locator('[aria-pressed=true]').first();
    await setStar.waitFor();
    release();
    await setStar.waitFor({ state: 'detached' });

    await server.clearRules();
    await star.click();
    await setStar.waitFor();
    await expect
      .poll(async () => (await server.requests('/api/v1/favorite/')).map(({ status }) => status))
      .toEqual([500, 200]);
    const noted = () =>
      page.evaluate(() => {
        const journal = localStorage.getItem('@favorite:albums');
        return journal && JSON.parse(journal).add.length;
      });
    await expect.poll(noted).toBe(device === 'tablet' ? 1 : null);
    await page.reload();
    await setStar.waitFor();

    const input = page.getByPlaceholder('记录下您的心情、感悟');
    await input.fill('在邮局门口听完的。');
    await server.rule({ method: 'POST', path: '/api/v1/message/', body: { code: 91001 } });
    await input.press('Enter');
    await page.getByText('发送失败，请稍后重试').waitFor();
    await expect.poll(() => input.inputValue()).toBe('在邮局门口听完的。');

    await server.clearRules();
    await input.press('Enter');
    const message = page.getByText('在邮局门口听完的。', { exact: true });
    await message.waitFor();
    await expect.poll(() => input.inputValue()).toBe('');
    await page.getByText('待审核').first().waitFor();

    await server.rule({ method: 'DELETE', path: '/api/v1/message/*', status: 403, body: {} });
    await shown(page, '删除').first().click();
    await press(page, '确定删除');
    await page.getByText('删除失败，请稍后重试').waitFor();
    await server.clearRules();
    await press(page, '确定删除');
    await message.waitFor({ state: 'detached' });
    await page.getByText('您确定要删除这条留言吗？').waitFor({ state: 'detached' });
  });
});

test('an album opened by a link brings its whole board, though boards are switched on later', async () => {
  await openApp({ path: '/app/album/12' });
  await expect.poll(async () => (await server.requests('/api/v1/message/')).length).toBe(3);
});

test('a guest is asked to sign in, and what was typed stays', async () => {
  const page = await openApp({ path: '/app/album/15' });
  await press(page, '收藏');
  await press(page, '再看看');
  const input = page.getByPlaceholder('记录下您的心情、感悟');
  await input.fill('你好');
  await input.press('Enter');
  await page.getByText('您还没有登录/注册哦').waitFor();
  await expect.poll(() => input.inputValue()).toBe('你好');
  await press(page, '前往登录/注册');
  await expect.poll(() => page.url()).toContain('/FullScreenLogin');
  expect(await server.requests('/api/v1/favorite/')).toEqual([]);
});

test('a star asks to sign in when the session has ended meanwhile', async () => {
  const page = await openApp({ path: '/app/album/15', user: 'listener' });
  await shown(page, '收藏').waitFor();
  await page.context().clearCookies();
  expectProblem(/status of 401/);
  await press(page, '收藏');
  await press(page, '前往登录/注册');
  await expect.poll(() => page.url()).toContain('/FullScreenLogin');
});

test('a membership that one album tells of opens the others too', async () => {
  const page = await openApp({ path: '/app/album/14', user: 'listener' });
  await shown(page, '播放 云梯故障').waitFor();
  await server.changeUser('listener', { is_vip: true });
  await page.getByRole('tab', { name: '听曲' }).click();
  await page.getByRole('tab', { name: '个人辑' }).click();
  await page.getByRole('button', { name: /凌晨便当（/ }).click();
  await page.getByRole('heading', { name: '凌晨便当' }).waitFor();
  await expect.poll(async () => (await server.requests('/api/v1/album/14/')).length).toBe(3);
  await page.getByRole('tab', { name: '柘苓' }).click();
  await press(page, '播放 云梯故障');
  await expect.poll(async () => (await queue(page)).ids).toHaveLength(7);
});

test.each([
  ['en-US', 'Album', 'The Evening Wind Post Office', 'Full album masters · one track'],
  ['zh-TW', '專輯', '晚風郵局', '整輯母帶合集 · 一軌收聽'],
])('an album speaks %s', async (locale, header, title, hint) => {
  const page = await openApp({ path: '/app/album/15', locale });
  await page.getByRole('heading', { name: title }).waitFor();
  for (const text of [header, hint]) await page.getByText(text, { exact: true }).first().waitFor();
});

test('an album that can’t be loaded says why, and can be tried again', async () => {
  expectProblem(/Failed to load resource/);
  await server.rule({ path: '/api/v1/album/15/', status: 500, body: {} });
  const page = await openApp({ path: '/app/album/15' });
  await page.getByText('- 网络有误，请稍后重试 -').waitFor();
  await server.clearRules();
  await page.getByRole('button', { name: '再试一次' }).tap();
  await page.getByRole('heading', { name: '晚风邮局' }).waitFor();
  await page.goto('/app/album/999');
  await page.getByText('该项不存在，可能已下架').waitFor();
});

test.each(['phone', 'tablet'] as const)('a music package on a %s', async (device) => {
  const page = await openApp({ device, path: '/app/music_package/2' });
  await press(page, '播放 暴雨夜渡');
  await expect.poll(() => queue(page)).toMatchObject({ active: 4, state: 'playing' });
  expect((await queue(page)).ids).not.toContain('7');
  if (device === 'tablet') {
    await press(page, '播放全部(9)');
    await expect.poll(async () => (await queue(page)).active).toBe(0);
    // Pressed again it starts over, which counts as another play.
    await press(page, '播放全部(9)');
    await expect.poll(async () => (await plays()).length).toBe(3);
  }
  await press(page, '播放 第五天：淡水');
  if (device === 'tablet') await page.getByText('开通会员，享听精美曲目~').waitFor();
  else await expect.poll(() => page.url()).toContain('SubscribeVip');
});

describe('the list of albums', () => {
  const path = '/app/OSTAlbums';
  const lists = () => server.requests('/api/v1/album/');

  test('brings page after page, and shows what is new until it was opened', async () => {
    const page = await openApp({ path });
    const first = page.getByRole('button', { name: /山海快递/ });
    await first.getByRole('img', { name: '新专辑' }).waitFor();
    await first.click();
    await page.getByRole('heading', { name: '山海快递' }).waitFor();
    await page.goBack();
    await first.getByRole('img', { name: '新专辑' }).waitFor({ state: 'detached' });

    await first.hover();
    await expect
      .poll(async () => {
        await page.mouse.wheel(0, 2000);
        return page.getByText('北归列车').count();
      })
      .toBe(1);
    const offsets = (await lists()).map(({ query }) => new URLSearchParams(query).get('offset'));
    expect(offsets.filter((offset) => offset === '12')).toHaveLength(1);
  });

  test('shows the last visit without the server, and a way to try again without either', async () => {
    expectProblem(/Failed to load resource/);
    const page = await openApp({ path });
    await page.getByText('山海快递').waitFor();
    await server.rule({ path: '/api/v1/album/', drop: true });
    await keeps(page, 'album');
    await page.reload();
    await page.getByText('山海快递').waitFor();

    const other = await openApp({ path });
    await server.rule({ path: '/api/v1/album/', drop: true });
    await shown(other, '加载失败，点此重试').waitFor();
    await server.clearRules();
    await press(other, '加载失败，点此重试');
    await other.getByText('山海快递').waitFor();
  });
});

test('a tap counts while the page around it still comes to rest', async () => {
  const page = await openApp({ path: '/app/WorkTopTabs?screen=OSTAlbums' });
  const row = page.getByRole('button', { name: /山海快递（/ }).first();
  await row.waitFor();
  await page.evaluate(() => {
    const settle = ({ target }: Event) => {
      for (let part = target as Element | null; part; part = part.parentElement) {
        part.dispatchEvent(new Event('scroll'));
      }
    };
    addEventListener('mousedown', settle, { once: true });
  });
  await row.click();
  await expect.poll(() => page.url()).toContain('/album/');
});
