import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { decide, gone, moveFinger, placeOf, press, shown, type Point } from './walk';

const labels = '/api/v1/smart_label/';

async function middleOf(page: Page, bubble: string): Promise<Point> {
  const { x, y, width, height } = await placeOf(shown(page, bubble));
  return { x: x + width / 2, y: y + height / 2 };
}

const figure = { x: 195, y: 230 };

const player = (page: Page) =>
  page.evaluate(() => {
    const { getProgress, getQueue, getActiveIndex } = globalThis.corvalaDevice!.player!;
    return {
      position: getProgress().position,
      length: getQueue().length,
      index: getActiveIndex(),
      id: getQueue()[getActiveIndex() ?? -1]?.id,
    };
  });
const hearMusic = (page: Page) =>
  expect.poll(async () => (await player(page)).position).toBeGreaterThan(0.3);

describe('the phone home', () => {
  test('a tapped label plays, a dragged one takes over, a long press ends it', async () => {
    const page = await openApp();
    await shown(page, '睡觉').tap();
    await hearMusic(page);
    // What has just come is not asked for again.
    expect(await server.requests(labels)).toHaveLength(1);
    await page.getByRole('heading', { name: '睡觉音乐包' }).waitFor();
    await gone(shown(page, '睡觉'));

    const place = await middleOf(page, '躺平');
    const aside = { x: place.x + 30, y: place.y + 140 };
    await moveFinger(page, place, aside);
    await expect.poll(() => middleOf(page, '躺平')).toEqual(aside);
    await page.getByRole('heading', { name: '睡觉音乐包' }).waitFor();

    await moveFinger(page, aside, figure);
    await page.getByRole('heading', { name: '躺平音乐包' }).waitFor();
    await shown(page, '睡觉').waitFor();
    await hearMusic(page);

    await shown(page, '下一首').tap();
    await expect.poll(async () => (await player(page)).index).toBe(1);

    const silent = page.getByRole('heading', { name: '岚栖小柘苓' });
    await moveFinger(page, figure, figure, { until: () => silent.waitFor() });
    await expect.poll(() => middleOf(page, '躺平')).toEqual(place);
    await expect.poll(() => player(page)).toMatchObject({ length: 0 });
  });

  test('pulling brings labels that were not seen yet; the next start shows the first ones', async () => {
    const page = await openApp({ os: 'ios' });
    await shown(page, '睡觉').waitFor();
    await moveFinger(page, { x: 195, y: 480 }, { x: 195, y: 760 });
    await shown(page, '清晨').waitFor();
    await gone(shown(page, '睡觉'));
    const [, pulled] = await server.requests(labels);
    expect(pulled?.query).toMatch(/&exclude_ids=1,2,3,4$/);

    await server.clearRequests();
    await page.reload();
    await shown(page, '睡觉').waitFor();
    expect(await server.requests(labels)).toEqual([]);
  });

  test('without the server it offers another try', async () => {
    await server.rule({ path: labels, drop: true });
    const page = await openApp({ locale: 'en-US' });
    await shown(page, 'Load failed, click here to retry.').waitFor();
    await server.clearRules();
    await shown(page, 'Load failed, click here to retry.').tap();
    await shown(page, 'Sleep').waitFor();
  });

  test('a label that was kept plays from its latest addresses, or as it was on a dead line', async () => {
    const { objects } = await (await fetch(server.url + labels)).json();
    const [sleep, ...others] = objects;
    const gone = { ...sleep.audios[0], mp3_url: `${server.url}/media/audio/run-out.wav` };
    await server.rule({
      path: labels,
      body: { objects: [{ ...sleep, audios: [gone] }, ...others], meta: {} },
    });
    const page = await openApp();
    await shown(page, '睡觉').waitFor();
    await decide(page, { now: new Date(Date.now() + 600_000).toISOString() });
    await shown(page, '睡觉').tap();
    await hearMusic(page);
    expect((await player(page)).length).toBe(sleep.audios.length);

    await server.rule({ path: `${labels}*`, delay_ms: 60_000 });
    await shown(page, '躺平').tap();
    await page.getByRole('heading', { name: '躺平音乐包' }).waitFor();
    await hearMusic(page);
  });

  test('a new member hears in full what was kept as previews', async () => {
    const page = await openApp({ user: 'listener' });
    // The labels were asked for twice: while nobody was signed in, and for the listener.
    await expect.poll(() => server.requests(labels)).toHaveLength(2);
    await shown(page, '早起').waitFor();
    await server.changeUser('listener', { is_vip: true });
    await page.reload();
    await expect.poll(() => server.requests('/api/v1/user/login_status')).not.toEqual([]);
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('root') ?? ''))
      .toContain('"is_vip":true');
    await shown(page, '早起').tap();
    await hearMusic(page);
    expect(await server.requests(`${labels}4/`)).toHaveLength(1);
  });

  test('a label that came for a music member plays at once, though it holds more than they may hear', async () => {
    const page = await openApp({ user: 'musicvip' });
    await shown(page, '躺平').tap();
    await hearMusic(page);
    expect(await server.requests(`${labels}3/`)).toEqual([]);
  });
});

test('the smart list plays from the pressed row and marks it; a locked row asks to subscribe', async () => {
  const objects = await firstRows(['free', 'locked', 'free']);
  await server.rule({ path: '/api/v1/smart_list/', body: { objects, meta: { next: null } } });
  const page = await openApp({ path: '/app/WorkTopTabs' });
  const row = (index: number) =>
    page.getByRole('button', { name: objects[index]!.audio.filename_without_suffix }).first();
  await row(2).tap();
  await hearMusic(page);
  expect(await player(page)).toMatchObject({ length: 2, index: 1, id: '2' });
  await expect.poll(() => row(2).getAttribute('aria-current')).toBe('true');
  await row(0).tap();
  await expect.poll(() => row(0).getAttribute('aria-current')).toBe('true');
  await row(1).tap();
  await expect.poll(() => page.url()).toContain('SubscribeVip');
  await expect.poll(() => player(page)).toMatchObject({ length: 2, index: 0 });
});

/** Rows of the server's own list that this listener may hear, or not at all. */
async function firstRows(rights: ('free' | 'locked')[]) {
  const { objects } = await (await fetch(`${server.url}/api/v1/smart_list/?limit=50`)).json();
  const free = objects.filter(({ audio }: { audio: { can_listen: boolean } }) => audio.can_listen);
  return rights.map((right, index) => {
    const row = free[index];
    if (right === 'free') return row;
    return { ...row, audio: { ...row.audio, can_listen: false, has_audition_audio: false } };
  });
}

describe('on the tablet', () => {
  test('a section of the home brings another batch, and keeps its own when none comes', async () => {
    const page = await openApp({ device: 'tablet' });
    const soundtracks = '/api/v1/recommend_content/ost_album/';
    const another = shown(page, '换一批 原声带');
    await shown(page, '山海快递').first().waitFor();
    await another.dblclick();
    await gone(shown(page, '山海快递'));
    expect(await server.requests(soundtracks)).toHaveLength(1);

    const titles = () => page.locator('body').innerText();
    const before = await titles();
    await server.rule({ path: soundtracks, body: 'no list', times: 1 });
    // While the batches still change places, a press does nothing.
    const askAgain = (requests: number) =>
      expect
        .poll(async () => {
          await another.click();
          return (await server.requests(soundtracks)).length;
        })
        .toBeGreaterThanOrEqual(requests);
    await askAgain(2);
    await expect.poll(titles).toBe(before);
    await askAgain(3);
    await expect.poll(titles).not.toBe(before);
  });

  test('the works hub plays its list and leads to the works', async () => {
    const page = await openApp({ device: 'tablet', path: '/app/Work' });
    await press(page, '播放全部');
    await hearMusic(page);
    await press(page, 'Smartlist');
    await expect.poll(() => page.url()).toContain('WorksSmartList');
    await press(page, '返回');
    await press(page, '音乐包');
    await page.getByRole('button', { name: '© 岚栖音乐' }).first().click();
    await press(page, /^播放全部/);
    await expect.poll(async () => (await player(page)).index).toBe(0);
    await hearMusic(page);

    // The end of the list was never reached, so no further page was asked for.
    const pages = await server.requests('/api/v1/smart_list/');
    expect(pages.filter(({ query }) => query.includes('offset='))).toEqual([]);
  });
});
