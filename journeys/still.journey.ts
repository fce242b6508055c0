import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp } from './harness';
import { holdAnswers, says } from './walk';

/** Has the browser note what moves in the window without the listener's doing. */
const watchMoves = (page: Page) =>
  page.evaluate(() => {
    const moves: string[] = [];
    Object.assign(globalThis, { moves });
    new PerformanceObserver((list) => {
      for (const { value, sources } of list.getEntries() as unknown as LayoutShift[]) {
        // Ignores small moves, as of a title that replaces a shorter one.
        if (value < 0.005) continue;
        for (const { node, previousRect: from, currentRect: to } of sources)
          moves.push(`${node?.textContent?.slice(0, 20)}: ${from.y} > ${to.y}`);
      }
    }).observe({ type: 'layout-shift' });
  });

interface LayoutShift {
  value: number;
  sources: { node?: Node; previousRect: DOMRect; currentRect: DOMRect }[];
}

const favorites = {
  path: 'MyPage',
  answer: 'favorite',
  waits: '我喜欢的专辑',
  comes: '天台广播站',
};
const membership = {
  device: 'phone',
  path: 'SubscribeVip',
  answer: 'vip_content/vipaudio',
  comes: '会员音乐',
} as const;
const film = { device: 'tablet', waits: '正在载入…' } as const;
const series = 'short_video_comp/1/landscape/0';

test.each([
  { device: 'phone', ...favorites },
  { device: 'tablet', ...favorites },
  { ...membership, waits: '会员权益' },
  // The other examples don't wait for a slow one.
  { ...membership, waits: '探索板块' },
  { ...film, path: 'music_video/1', answer: 'music_video/', comes: '配乐原声带' },
  { ...film, path: series, answer: 'short_video_comp/', comes: '选集' },
] as const)(
  'nothing moves on a $device’s $path when its content comes',
  async ({ device, path, answer, waits, comes }) => {
    const page = await openApp({ device, user: 'listener' });
    const release = await holdAnswers(page, `/api/v1/${answer}`);
    await page.goto(`/app/${path}?device=${device}`);
    await watchMoves(page);
    await says(page, waits);
    release();
    await says(page, comes);
    await page.waitForLoadState('networkidle');
    expect(await page.evaluate(() => (globalThis as unknown as { moves: string[] }).moves)).toEqual(
      [],
    );
  },
);
