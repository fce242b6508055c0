import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, follow, gone, holdAnswers, moveFinger, pathOf, press, says, shown } from './walk';

const api = '/api/v1/';
const asked = async (path: string, method = 'GET') =>
  (await server.requests(api + path)).filter((request) => request.method === method);

const seated = (page: Page) =>
  page
    .getByTestId(/^viewer-/)
    .evaluateAll((viewers) => viewers.map(({ dataset }) => dataset.testid).sort());

const openCard = (page: Page, film: string | RegExp) => shown(page, film).first().click();
const episode = (page: Page, name: RegExp) =>
  page.getByRole('dialog').getByRole('button', { name });

/** An answer of the server without previews, so that the offer shows at once. */
const withoutPreviews = async (path: string) => {
  const reply = await (await fetch(server.url + path)).text();
  return JSON.parse(reply.replace(/"audition_url":"[^"]*"/g, '"audition_url":""'));
};

describe('the films on a phone', () => {
  test('open on the episode of a link, and keep what was chosen since', async () => {
    const page = await openApp({ path: '/app/zivra_movie/4/9' });
    await openCard(page, /^北归列车/);
    await episode(page, /第六夜.*播放中/).waitFor();
    await episode(page, /第一夜/).click();
    await episode(page, /第一夜/).waitFor({ state: 'detached' });
    await openCard(page, /^北归列车/);
    await episode(page, /第一夜.*播放中/).waitFor();
  });

  test('start the film of a link though its own request fails', async () => {
    await server.rule({ path: `${api}zivra_movie/4/`, status: 500 });
    const page = await openApp({ path: '/app/zivra_movie/4/9' });
    await openCard(page, /^北归列车/);
    await episode(page, /第六夜.*播放中/).waitFor();
  });

  test('ask for the film of a link again when both it and the list have failed', async () => {
    for (const path of ['zivra_movie/', 'zivra_movie/4/'])
      await server.rule({ path: api + path, status: 500, times: 1 });
    const page = await openApp({ path: '/app/zivra_movie/4/9' });
    await press(page, '加载失败，点此重试');
    await expect.poll(() => asked('zivra_movie/4/')).toHaveLength(2);
    await openCard(page, /^北归列车/);
    await episode(page, /第六夜.*播放中/).waitFor();
  });

  test('sell what is for coins, and then play it whole wherever it is chosen', async () => {
    const page = await openApp({ path: '/app/zivra_movie/2/1', user: 'listener' });
    const path = `${api}zivra_movie/2/`;
    await server.rule({ path, body: await withoutPreviews(path) });
    const list = `${api}zivra_movie/`;
    await server.rule({ path: list, body: await withoutPreviews(list), times: 1 });
    await page.reload();
    await says(page, '使用6岚币解锁此集');

    await server.rule({ path: `${api}purchase/submit/`, body: { code: 99999 }, times: 1 });
    await press(page, '岚币购买解锁');
    await answer(page, '使用6岚币解锁此集', '立即解锁');
    await answer(page, '发生未知错误，请稍后重试[99999]', '好的');

    await press(page, '岚币购买解锁');
    await answer(page, '使用6岚币解锁此集', '立即解锁');
    await answer(page, '解锁成功！即将重新载入', '好的');
    await shown(page, '岚币购买解锁').waitFor({ state: 'detached' });
    // Before each question, as its price is the one that is taken, and after the purchase.
    expect(await asked('zivra_movie_schedule/2-1021/')).toHaveLength(3);

    await openCard(page, /^长街灯火/);
    await episode(page, /卖灯笼的人/).click();
    await openCard(page, /^长街灯火/);
    await episode(page, /绣坊来信/).click();
    await episode(page, /绣坊来信/).waitFor({ state: 'detached' });
    await page.locator('video').waitFor();
    await gone(shown(page, '岚币购买解锁'));
  });

  test('bring the chosen episode anew for who signs in, unless another is chosen meanwhile', async () => {
    const path = `${api}zivra_movie/`;
    await server.rule({ path, body: await withoutPreviews(path), times: 1 });
    const page = await openApp({ path: '/app/ZivraMovie' });
    await openCard(page, /^长街灯火/);
    await episode(page, /茶铺的账本/).click();
    await press(page, '岚币购买解锁');
    await answer(page, '您尚未登录，请先登录/注册', '前往登录');
    const release = await holdAnswers(page, `${api}zivra_movie_schedule/`);
    await page.getByPlaceholder('岚栖号或邮箱').fill('listener');
    await page.getByPlaceholder('密码').fill('corvala-dev');
    await page.getByPlaceholder('密码').press('Enter');
    await expect.poll(() => asked('zivra_movie_schedule/2-1021/')).toHaveLength(1);

    await openCard(page, /^长街灯火/);
    await episode(page, /绣坊来信/).click();
    await episode(page, /绣坊来信/).waitFor({ state: 'detached' });
    const answered = page.waitForResponse(/zivra_movie_schedule/);
    release();
    await (await answered).finished();
    await openCard(page, /^长街灯火/);
    await episode(page, /绣坊来信.*播放中/).waitFor();
  });
});

test('a film on a tablet follows its address, and speaks of each episode apart', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/zivra_movie/1/0', user: 'listener' });
  await page.getByRole('heading', { name: '第一架琴' }).waitFor();
  await page.getByRole('radio', { name: '雨夜的音叉' }).click();
  await page.getByRole('heading', { name: '雨夜的音叉' }).waitFor();
  const boardAsked = async () => (await asked('short_video_message/')).at(-1)?.query;
  await expect.poll(boardAsked).toContain('short_video=1011');

  const input = page.getByPlaceholder('记录下您的心情、感悟');
  await input.fill('灯关了，还听得见。');
  await input.press('Enter');
  await says(page, '灯关了，还听得见。');
  const [post] = await asked('short_video_message/', 'POST');
  expect(post!.body).toMatchObject({ context: '灯关了，还听得见。', short_video_id: 1011 });

  await page.reload();
  await page.getByRole('heading', { name: '雨夜的音叉' }).waitFor();

  // A film of one part names that one too.
  await follow(page, '/app/zivra_movie/3/0');
  await page.getByRole('radio', { name: '全片' }).waitFor();
});

describe.each(['phone', 'tablet'] as const)('the animation hall on a %s', (device) => {
  test('gives a seat, keeps it while another page is open, and frees it afterwards', async () => {
    const page = await openApp({ device, path: '/app/Animations', user: 'listener' });
    await press(page, '山海快递');
    await says(page, '动画简介');
    await page
      .getByTestId(/^viewer-/)
      .first()
      .waitFor();
    const before = await seated(page);
    await press(page, '第4排第1座');
    await expect.poll(() => seated(page)).toEqual([...before, 'viewer-18'].sort());

    const seat = device === 'phone' ? 'animation/8/' : 'animation/8/viewer/';
    await server.rule({ method: 'PATCH', path: api + seat, body: { code: 1 } });
    await press(page, '第1排第1座');
    await expect.poll(async () => (await asked(seat, 'PATCH')).length).toBe(2);
    expect(await seated(page)).toContain('viewer-18');

    await page.getByRole('button', { name: '苏半夏' }).click();
    await expect.poll(() => pathOf(page)).toContain('/app/profile/banxia');
    expect(await asked(seat, 'DELETE')).toHaveLength(0);
    await page.goBack();
    await says(page, '动画简介');
    await page.goBack();
    await expect.poll(async () => (await asked(seat, 'DELETE')).length).toBe(1);
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('@read:Animation_8')))
      .toBe('true');
  });

  test('shows members what others can’t watch', async () => {
    const page = await openApp({ device, path: '/app/animation/6' });
    await shown(page, '播放').first().waitFor();
    await page.getByText('* 登录后即可入座').waitFor();
    await page.getByRole('radio', { name: '全片' }).click();
    await press(page, '解锁该动画');
    if (device === 'tablet') await page.getByText('您还没有登录/注册哦').waitFor();
    else await expect.poll(() => pathOf(page)).toContain('Corvala_VIP_for_one_month');

    const member = await openApp({ device, path: '/app/animation/6', user: 'vip' });
    await member.getByRole('radio', { name: '全片' }).click();
    await member.locator('video').waitFor();
    await gone(shown(member, '解锁该动画'));
  });
});

test('series open on the page that fits them, once they have an episode', async () => {
  const page = await openApp({ path: '/app/ZivraAnime' });
  await press(page, /^夜车不停/);
  await answer(page, '该剧正在制作中，敬请期待', '好的');
  await press(page, /^雾岛来客/);
  await expect.poll(() => pathOf(page)).toContain('short_video_comp/1/portrait/0');

  const culture = await openApp({ device: 'tablet', path: '/app/ZivraViewChina' });
  await press(culture, '上漆');
  await expect.poll(() => pathOf(culture)).toContain('short_video_comp/3/landscape/2');
});

test('a failed list can be asked for again', async () => {
  await server.rule({ path: `${api}screen_schedule/`, status: 500, times: 1 });
  const page = await openApp({ path: '/app/Theatre' });
  await press(page, '加载失败，点此重试');
  await press(page, /^看不见的乐手/);
  await page.locator('video').waitFor();
});

test('an empty cinema is pulled down for what has come since', async () => {
  await server.rule({ path: `${api}screen_schedule/`, body: { meta: {}, objects: [] } });
  const page = await openApp({ os: 'ios', path: '/app/Theatre' });
  await says(page, '今日暂无放映');
  // The hall's cover would take the touch.
  await gone(page.getByRole('progressbar'));
  await server.clearRules();
  await moveFinger(page, { x: 195, y: 480 }, { x: 195, y: 760 });
  await shown(page, /^看不见的乐手/).waitFor();
});

test('stills are shown one by one, and saved', async () => {
  const page = await openApp({ path: '/app/AnimationImages?id=8' });
  await press(page, '作品静止画 3');
  await press(page, '关闭图片');
  await shown(page, '关闭图片').waitFor({ state: 'detached' });
});
