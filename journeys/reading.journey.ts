import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { expectProblem, openApp, server } from './harness';
import { gone, holdAnswers, press, shown } from './walk';

const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(name), key);

/** Titles of the queue that plays; none while the player is silent. */
const playing = (page: Page) =>
  page.evaluate(() => {
    const player = globalThis.corvalaDevice!.player!;
    return player.getState() === 'playing' ? player.getQueue().map(({ title }) => title) : [];
  });

test('the reading room loses a new mark once all that is new in a book was read', async () => {
  const page = await openApp({ path: '/app/ReadingRoom' });
  const book = page.getByRole('button', { name: /一壶水的时间/ });
  const mark = book.getByRole('img', { name: '新内容' });
  await mark.waitFor();
  await book.click();
  await page.getByText('共有4篇文章').waitFor();
  const article = page.getByRole('button', { name: /听水/ });
  await article.getByRole('img', { name: '新内容' }).waitFor();
  const release = await holdAnswers(page, '/api/v1/article/16');
  await article.click();
  await page.getByRole('heading', { name: /听水/ }).waitFor();
  release();
  await page.getByText('卖茶的老冯听力不好').waitFor();
  await expect.poll(() => stored(page, '@read:Article_16')).toBe('true');

  await page.goBack();
  await article.getByRole('img', { name: '新内容' }).waitFor({ state: 'detached' });
  await press(page, '点击切换为图文模式');
  await article.getByText('温度计会告诉你多少度，水会告诉你该做什么。').waitFor();
  await expect.poll(() => stored(page, '@system:bookViewMode')).toBe('0');
  await page.goBack();
  await mark.waitFor({ state: 'detached' });

  await press(page, '显示文章');
  const come = await holdAnswers(page, '/api/v1/article/2/');
  await page.getByRole('button', { name: /与一位失明调律师的下午/ }).click();
  await expect.poll(() => stored(page, '@read:Article_2')).toBe('true');
  come();
  await page.getByText('聂师傅进门先不碰钢琴').waitFor();
});

describe.each(['phone', 'tablet'] as const)('an article on a %s', (device) => {
  test('brings its whole board, and counts as one view', async () => {
    const page = await openApp({ device, path: '/app/article/1' });
    await press(page, '播放 麻雀会议');
    await expect.poll(() => playing(page)).toEqual(['麻雀会议']);
    const pages = () => server.requests('/api/v1/article_message/');
    await expect.poll(async () => (await pages()).length).toBe(device === 'phone' ? 2 : 3);
    const views = await server.requests('/api/v1/article/add_view_count/1/');
    expect(views.map(({ method, status }) => [method, status])).toEqual([['PATCH', 200]]);
    await press(page, '写留言');
    await page.getByText('您还没有登录/注册哦').waitFor();
  });

  test('takes a longer message, once', async () => {
    const page = await openApp({ device, path: '/app/article/1', user: 'listener' });
    await press(page, '写留言');
    const input = page.getByPlaceholder('请留下您的感悟、思考');
    const { width, height } = page.viewportSize()!;
    await page.setViewportSize({ width, height: 320 });
    await press(page, '发布');
    await page.getByText('所交内容为空，请填写内容').waitFor();
    await page.keyboard.press('Escape');
    await page.setViewportSize({ width, height });
    await input.fill('水刚好烧开。');
    await press(page, '关闭');
    await input.waitFor({ state: 'detached' });
    await press(page, '写留言');
    await expect.poll(() => input.inputValue()).toBe('水刚好烧开。');

    await server.clearRequests();
    await server.rule({ method: 'POST', path: '/api/v1/article_message/', delay_ms: 300 });
    await press(page, '发布', 'twice');
    await input.waitFor({ state: 'detached' });
    await page.getByText('水刚好烧开。', { exact: true }).waitFor();
    const posts = await server.requests('/api/v1/article_message/');
    expect(posts.map(({ body }) => body)).toEqual([{ context: '水刚好烧开。', article_id: 1 }]);

    // The server keeps the message, but its answer is lost.
    await server.clearRules();
    await page.route('**/article_message/**', async (route) => {
      if (route.request().method() !== 'POST') return route.fallback();
      await route.fetch();
      await route.abort();
    });
    expectProblem(/article_message/);
    await press(page, '写留言');
    await input.fill('茶也泡好了。');
    await press(page, '发布');
    await input.waitFor({ state: 'detached' });
    await page.getByText('茶也泡好了。', { exact: true }).waitFor();
  });

  test('shows members the rest as soon as they are members', async () => {
    const page = await openApp({ device, path: '/app/article/7', user: 'listener' });
    await shown(page, '解锁该文章').waitFor();
    await gone(page.getByText('听惯了'));
    await server.changeUser('listener', { is_vip: true });
    await page.reload();
    await page.getByText('听惯了').waitFor();
    await shown(page, '解锁该文章').waitFor({ state: 'detached' });
  });

  test('signs out whom the server doesn’t know any more', async () => {
    const page = await openApp({ device, path: '/app/article/5', user: 'listener' });
    await press(page, '写留言');
    await page.getByPlaceholder('请留下您的感悟、思考').fill('你好');
    await page.context().clearCookies();
    await press(page, '发布');
    await page.getByText('您还没有登录，请先登录').waitFor();
    const profile = () => page.evaluate(() => JSON.parse(localStorage.root).my_profile.id);
    await expect.poll(profile).toBe(-1);
  });
});

describe.each(['phone', 'tablet'] as const)('a score on a %s', (device) => {
  test('shows a guest how it begins, and a listener all of it, also in full size', async () => {
    const page = await openApp({ device, path: '/app/score/1' });
    const sheets = page.getByRole('button', {
      name: /^渡口来信（钢琴独奏） 第\d页$/,
      includeHidden: true,
    });
    await page.getByText('登录后可查看剩下的3页内容').waitFor({ state: 'attached' });
    await expect.poll(() => sheets.count()).toBe(1);

    const listener = await openApp({ device, path: '/app/score/1', user: 'listener' });
    const all = listener.getByRole('button', {
      name: /^渡口来信（钢琴独奏） 第\d页$/,
      includeHidden: true,
    });
    await expect.poll(() => all.count()).toBe(4);
    await all.first().click();
    await press(listener, '关闭图片');
    await shown(listener, '关闭图片').waitFor({ state: 'detached' });
  });

  test('with twelve pages turns to the last two dots', async () => {
    const path = '/api/v1/score/1/';
    const score = (await (await fetch(server.url + path)).json()) as { score_images: object[] };
    const score_images = Array.from({ length: 12 }, () => score.score_images[0]);
    await server.rule({ path, body: { ...score, score_images } });
    const page = await openApp({ device, path: '/app/score/1', user: 'listener' });
    const last = page.getByRole('button', { name: / 第12页$/, includeHidden: true });
    await last.evaluate((sheet) => {
      // Tells the pages that a hand moves them.
      sheet.dispatchEvent(new WheelEvent('wheel', { bubbles: true }));
      sheet.scrollIntoView({ inline: 'start' });
    });
    // Ten dots take 140 points.
    const turned = () =>
      page.evaluate(() =>
        [...document.querySelectorAll('div')].some(
          ({ clientWidth, scrollLeft }) => clientWidth === 140 && Math.round(scrollLeft) === 140,
        ),
      );
    await expect.poll(turned).toBe(true);
  });

  test('is unlocked by a membership, or not sold at all', async () => {
    const page = await openApp({ device, path: '/app/score/7' });
    await page.getByText('* 开通会员，可解锁该琴谱剩下的3页内容').waitFor();
    await gone(page.getByText('您尚未登录'));
    await press(page, '解锁该琴谱');
    if (device === 'phone') await expect.poll(() => page.url()).toContain('SubscribeVip');
    else await page.getByText('您还没有登录/注册哦').waitFor();
    const vip = await openApp({ device, path: '/app/score/8', user: 'vip' });
    await vip.getByText(/该琴谱包含需要购买才可解锁的内容/).waitFor();
    await gone(shown(vip, '解锁该琴谱'));
  });

  test('counts the pages that came when the server hasn’t counted them', async () => {
    const path = '/api/v1/score/7/';
    const score = (await (await fetch(server.url + path)).json()) as object;
    await server.rule({ path, body: { ...score, score_page_count: null } });
    const page = await openApp({ device, path: '/app/score/7' });
    await page.getByText('* 开通会员，可解锁该琴谱剩下的3页内容').waitFor();
  });

  test('hides nothing when it has a single page', async () => {
    const page = await openApp({ device, path: '/app/score/18' });
    await page.getByRole('button', { name: '邮局，无人（单簧管独奏） 第1页' }).waitFor();
    await gone(shown(page, '解锁该琴谱'));
    await gone(page.getByText('您尚未登录'));
  });
});

test('a tablet keeps scores and books as favourites, and turns back what the server refuses', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/Scores', user: 'listener' });
  await page.getByRole('button', { name: /头泡/ }).click();
  await page.getByRole('button', { name: /第1页/ }).waitFor();
  await expect.poll(() => stored(page, '@read:Score_6')).toBe('true');

  await page.goto('/app/book/5?device=tablet');
  const star = shown(page, '收藏');
  await server.rule({ method: 'POST', path: '/api/v1/favorite/*', status: 500 });
  const release = await holdAnswers(page, '/api/v1/favorite/');
  await star.click();
  await shown(page, '取消收藏').waitFor();
  release();
  await star.waitFor();
  await server.clearRules();
  await star.click();
  await shown(page, '取消收藏').waitFor();
  await expect
    .poll(async () => JSON.parse((await stored(page, '@favorite:books')) ?? '{}').add?.length)
    .toBe(1);

  // A book with a header leads to articles with one, and so to their menu.
  await page.getByRole('button', { name: /一封寄到乐团的信/ }).click();
  await shown(page, '更多').waitFor();
});

test('a tablet shows articles in simplified Chinese, whatever is chosen', async () => {
  const page = await openApp({
    device: 'tablet',
    path: '/app/article/3',
    storage: { root: { current_language: 'CHT' } },
  });
  await page.getByText('我奶奶不看日历，她看墙。').waitFor();
  await shown(page, '写留言').waitFor();
});
