import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { gone, keeps, placeOf, shown } from './walk';

const further = async (path: string) =>
  (await server.requests(path)).filter(({ query }) => query.includes('offset=')).length;

test('a list goes on by itself also on the next visit, which first shows what the last one kept', async () => {
  const path = '/api/v1/album/';
  const viewport = { width: 1024, height: 1900 };
  const page = await openApp({ device: 'tablet', path: '/app/WorksAlbums', viewport });
  await expect.poll(() => further(path)).toBe(1);
  await keeps(page, 'album');
  await server.clearRequests();
  await server.rule({ path, delay_ms: 1000 });
  await page.reload();
  await expect.poll(() => further(path)).toBe(1);
});

test('a list goes on by itself when its window grows', async () => {
  const path = '/api/v1/update/';
  // So low that the first page fills it before its pictures have their heights.
  const viewport = { width: 1024, height: 500 };
  const page = await openApp({ device: 'tablet', path: '/app/Updates', viewport });
  await page.getByText('岚栖小编').first().waitFor();
  expect(await further(path)).toBe(0);
  await page.setViewportSize({ width: 1024, height: 3600 });
  await expect.poll(() => further(path)).toBe(1);
});

test('a list that is left while it scrolls reports nothing more', async () => {
  const viewport = { width: 1024, height: 500 };
  const page = await openApp({ device: 'tablet', path: '/app/Scores', viewport, hasClock: true });
  const scores = shown(page, /钢琴|单簧管/);
  const back = await shown(page, '返回').elementHandle();
  await scores.last().evaluate(async (score, button) => {
    score.scrollIntoView();
    await new Promise(requestAnimationFrame);
    (button as HTMLElement).click();
  }, back);
  await gone(scores);
  // The last event of its scrolling comes a moment later.
  await page.clock.runFor(1000);
});

const aside = { width: 1180, height: 820 };
const upright = { width: 820, height: 1180 };

test.each([
  { name: /^深夜电台的最后一首歌/, before: aside, turned: upright },
  // As many rows stand above it as the whole grid has on its side.
  { name: /^唱不准也没关系/, before: upright, turned: aside },
])('the top of a grid stays there when a tablet is turned, and back: $name', async (grid) => {
  const { name, before, turned } = grid;
  // All of it comes at once, as the top of a grid can't stay there until enough has loaded below.
  const path = '/api/v1/article/';
  const body = await (await fetch(`${server.url}${path}?limit=100`)).json();
  await server.rule({ path, body });
  const page = await openApp({ device: 'tablet', path: '/app/ReadingRoom', viewport: before });
  const first = shown(page, name);
  await page.mouse.move(400, 400);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 300);
      return first.count();
    })
    .toBe(1);
  await first.evaluate((card) => card.scrollIntoView());
  const { y, width } = await placeOf(first);
  for (const size of [turned, before]) {
    await page.setViewportSize(size);
    // The cards have another width as soon as they stand in other columns.
    await expect
      .poll(async () => (await first.boundingBox())?.width === width)
      .toBe(size === before);
    await expect.poll(async () => (await first.boundingBox())?.y).toBeCloseTo(y, 0);
  }
});
