import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, decide, holdAnswers, pathOf, press, says, shown } from './walk';

const switches = '/api/app/has_new_version/';

/** Opens a game from the hall. */
async function play(device: 'phone' | 'tablet', name: string, more = {}) {
  const page = await openApp({ device, path: '/app/GameHall', ...more });
  await press(page, new RegExp(`^${name}`));
  return page;
}

/** What stands on a point of a board, by the words of a screen reader. */
const point = (page: Page, row: number, col: number) =>
  page.getByRole('button', { name: `第${row + 1}行第${col + 1}列` });

const stands = (page: Page, row: number, col: number, what: string) =>
  expect.poll(() => point(page, row, col).getAttribute('aria-label')).toContain(what);

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  test('chess is played against the level that was chosen, and music goes on after it', async () => {
    const page = await play(device, '中国象棋', { hasClock: true });
    await press(page, /^AI（中等）/);
    await press(page, 'AI（简单）');
    await point(page, 7, 7).click();
    await point(page, 7, 4).click();
    await stands(page, 7, 4, '红炮');
    await page.clock.runFor(300);
    // The only piece that the computer can take.
    await stands(page, 9, 1, '黑砲');
    const live = page.locator('[aria-live]');
    await live.getByText('黑砲，第3行第2列到第10行第2列').waitFor({ state: 'attached' });

    // A move that is due after a restart never comes.
    await press(page, '重新开始');
    await point(page, 7, 7).click();
    await point(page, 7, 4).click();
    await press(page, /^AI（简单）/);
    await press(page, 'AI（难）');
    await page.clock.runFor(2000);
    await stands(page, 7, 7, '红炮');
    await stands(page, 9, 1, '红马');

    await press(page, '今日份象棋BGM');
    const plays = () => server.requests('/api/v1/audio/add_play_count/');
    await expect.poll(async () => (await plays()).length).toBe(1);
    await press(page, '返回');
    await press(page, /^中国象棋/);
    await stands(page, 7, 7, '红炮');
  });
});

test('music of the day that only members hear leads tablets straight to the membership', async () => {
  const audios = [{ audio_id: 1, filename_without_suffix: '落子' }];
  const body = { game_today_bgm_id: 1, audios };
  await server.rule({ path: '/api/v1/game_today_bgm/ChineseChess/', body });
  const page = await play('tablet', '中国象棋');

  // An answer that comes late opens nothing over the page that the listener has gone on to.
  const release = await holdAnswers(page, '/api/v1/game_today_bgm/');
  await press(page, '今日份象棋BGM');
  await press(page, '返回');
  const answered = page.waitForResponse(/game_today_bgm/);
  release();
  await answered;
  await press(page, /^中国象棋/);

  await press(page, '今日份象棋BGM');
  await expect.poll(() => pathOf(page)).toContain('SubscribeVip');
});

test('an address finds its game again, or leads to the hall', async () => {
  const page = await play('phone', '中国象棋');
  await says(page, '我方昵称');
  await page.reload();
  await says(page, '我方昵称');
  await page.goto('/app/GameContainer?game=Snooker');
  await says(page, '岚游厅');
  expect(pathOf(page)).toContain('GameHall');
});

test('games that the server takes away close, and the hall says so', async () => {
  const body = { has_new_version: false, zivra_game_visible: false };
  const page = await play('tablet', '中国象棋');
  await says(page, '我方昵称');
  await server.rule({ path: switches, body });
  const release = await holdAnswers(page, switches);
  await page.reload();
  await says(page, '我方昵称');
  release();
  await expect.poll(() => pathOf(page)).not.toContain('GameContainer');
  await page.goto('/app/GameHall');
  await says(page, '暂无内容，敬请期待');
});

test('gomoku is won, taken back and won again', async () => {
  const page = await play('tablet', '五子棋', { hasClock: true });
  const places = [
    [7, 7],
    [7, 8],
    [8, 8],
    [6, 8],
    [8, 5],
    [3, 10],
    [8, 6],
    [9, 5],
  ] as const;
  for (const [row, col] of places) {
    await point(page, row, col).click();
    await page.clock.runFor(500);
  }
  await point(page, 10, 4).click();
  await answer(page, '黑棋获胜，判断很稳', '确定');
  await says(page, '黑胜');
  await press(page, '撤销（剩3次）');
  await page.clock.runFor(500);
  await point(page, 10, 4).click();
  await answer(page, '黑棋获胜，判断很稳', '再来一局');
  await shown(page, '撤销（剩3次）').waitFor();
  await says(page, '黑走');
});

test('gomoku goes on when a stone comes before the answer to the last one is drawn', async () => {
  const page = await play('phone', '五子棋');
  await point(page, 7, 7).waitFor();
  await page.evaluate(() => {
    const corner = document.querySelector<HTMLElement>('[aria-label^="第1行第1列"]')!;
    const hasBegun = () => document.querySelector('[aria-label$="黑子"]') !== null;
    const later = setTimeout;
    const followed = (run: (...given: unknown[]) => void, ms: number, ...given: unknown[]) =>
      later(() => {
        run(...given);
        if (hasBegun()) corner.click();
      }, ms);
    window.setTimeout = followed as typeof setTimeout;
  });
  await point(page, 7, 7).click();
  await expect.poll(() => page.getByRole('button', { name: /白子$/ }).count()).toBe(2);
});

test.each(['phone', 'tablet'] as const)(
  'mahjong is won on a %s by what was offered',
  async (device) => {
    const page = await play(device, '麻将', { hasClock: true });
    await says(page, '我的手牌');
    await decide(page, { chance: 0.755 });
    await press(page, '重新开始');
    for (const tile of ['8条', '9条']) {
      await shown(page, tile).last().click();
      await shown(page, tile).last().click();
      for (let turn = 0; turn < 5; turn++) await page.clock.runFor(600);
    }
    await says(page, '东家打出1条，你可胡牌（也可吃/碰/杠）。');
    if (device === 'phone') await says(page, '牌墙剩余 79 张');
    await press(page, '胡');
    await answer(page, '你胡牌，东家点炮。', '确定');
    await says(page, '你胡了1条，东家点炮。');
  },
);
