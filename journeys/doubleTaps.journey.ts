import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { openApp } from './harness';
import { decide, pathOf, press, pressable, shown, tapTwice } from './walk';

interface DoubleTap {
  path: string;
  /** Where only one layout has something new beneath the finger. */
  on?: 'phone' | 'tablet';
  /** Leads to the button. */
  before?: (page: Page) => Promise<unknown>;
  button: string | RegExp;
  /** What is there after the first tap, and must still be there after the second. */
  upcoming: string | RegExp;
}

const doubleTaps: Record<string, DoubleTap> = {
  'letting a tile of mahjong pass deals no new game': {
    path: 'GameContainer?game=Mahjong',
    async before(page) {
      await decide(page, { chance: 0.755 });
      await press(page, '重新开始');
      for (const tile of ['8条', '9条']) {
        await page.getByTestId('mahjong-hand-count-0').and(page.getByText('14')).waitFor();
        await shown(page, tile).last().click();
        await shown(page, tile).last().click();
      }
      // A new game would begin without the tile 4条.
      await decide(page, { chance: 0.4 });
    },
    button: '过',
    upcoming: '4条',
  },
  'leaving fullscreen leaves the film open': {
    path: 'short_video_comp/3/landscape/0',
    before: (page) => press(page, '全屏'),
    button: '返回',
    upcoming: '全屏',
  },
  'a fish is seen before it is let go': {
    path: 'MyWorld',
    async before(page) {
      await press(page, /^钓钓鱼/);
      await press(page, '抛下鱼线');
    },
    button: '收竿看看',
    upcoming: /^(放回池塘|再坐一会儿)/,
  },
  'a planted flower is not replaced': {
    path: 'MyWorld',
    before: (page) => press(page, /^种种花/),
    button: '种在这里',
    upcoming: '换种一朵花',
  },
  'closing its comments leaves a video playing': {
    path: 'PortraitMusicVideosFlat',
    before: (page) => press(page, /^留言/),
    button: '关闭',
    upcoming: '暂停',
  },
  'choosing an episode leaves the video playing': {
    path: 'short_video_comp/14/portrait/3',
    async before(page) {
      // While it plays, its buttons disappear on tablets.
      await press(page, '暂停');
      await press(page, /^剧集/);
    },
    button: /^第5集/,
    upcoming: '暂停',
  },
  'a film begins to play as it opens': {
    path: 'ShortVideoComps',
    button: '山海便当铺',
    upcoming: '暂停',
  },
  'removing a thing from the cart keeps the next one': {
    path: 'ShopCar',
    before: (page) => press(page, '管理'),
    button: /^删除/,
    upcoming: '删除 听松唱机',
  },
  'a door of the studio leads into the next room alone': {
    path: 'Studio',
    on: 'phone',
    button: '去杭州',
    upcoming: '电视机',
  },
  'the stone that wins at gomoku leaves the victory in sight': {
    path: 'GameContainer?game=Gomoku',
    on: 'phone',
    async before(page) {
      // The board takes the next stone once the computer has answered.
      const stones = ['8行第8', '9行第7', '7行第7', '10行第6', '9行第6', '9行第9', '6行第6'];
      for (const stone of stones) await shown(page, `第${stone}列，空`).click();
      await pressable(shown(page, '第10行第10列，空'));
    },
    button: '第10行第10列，空',
    upcoming: '再来一局',
  },
};

describe.each(['phone', 'tablet'] as const)('on a %s', (device) => {
  const rows = Object.entries(doubleTaps).filter(([, { on = device }]) => on === device);
  test.each(rows)('%s', async (_, { path, before, button, upcoming }) => {
    const page = await openApp({ device, path: `/app/${path}`, user: 'vip' });
    await before?.(page);
    const found = shown(page, upcoming).first();
    await tapTwice(shown(page, button).first(), 330, found);
    // A press that counts has done its work by the time that the next one is answered.
    await page.evaluate(() => new Promise(requestAnimationFrame));
    await found.click({ trial: true, timeout: 5000 });
  });
});

test('on a tablet one goes back and on at once', async () => {
  const page = await openApp({ device: 'tablet' });
  await press(page, /^睡觉/);
  const next = shown(page, /^早起/).last();
  await tapTwice(shown(page, '返回').last(), 100, next, next);
  await expect.poll(() => pathOf(page)).not.toBe('/app');
});

describe('a quick second press of a switch counts', () => {
  test.each<[string, string, string, string, ((page: Page) => Promise<void>)?]>([
    ['the player', 'album/15', '暂停', '播放', (page) => press(page, '播放全部')],
    ['a film', 'short_video_comp/3/landscape/0', '暂停', '播放'],
    ['an upright video', 'PortraitMusicVideosFlat', '暂停', '播放'],
  ])('%s', async (_, path, name, other, before) => {
    const page = await openApp({ device: 'tablet', path: `/app/${path}`, user: 'listener' });
    await before?.(page);
    const button = shown(page, name).last();
    await tapTwice(button, 200, shown(page, other).last());
    await button.waitFor();
  });
});

test('a key after another one counts at once', async () => {
  const page = await openApp({ path: '/app/album/15' });
  const share = shown(page, '分享').last();
  await pressable(share);
  await share.focus();
  // All keys are felt at the same moment.
  await page.evaluate(() => Object.defineProperty(Event.prototype, 'timeStamp', { value: 1e6 }));
  const dialog = page.getByRole('dialog');
  await page.keyboard.press('Enter');
  await dialog.waitFor();
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  await page.keyboard.press('Enter');
  await dialog.waitFor();
});
