import { expect, test } from 'vitest';
import { openApp, server } from './harness';

test('a track sounds, can be sought and leads on to the next', async () => {
  const page = await openApp();
  const album = await (await fetch(`${server.url}/api/v1/album/1/`)).json();
  const urls = album.audios
    .map((audio: { mp3_url: string }) => audio.mp3_url)
    .filter(Boolean)
    .slice(0, 2);
  expect(urls).toHaveLength(2);

  await page.waitForFunction(() => globalThis.corvalaDevice?.player);
  // Browsers stay silent until the page has been touched.
  await page.mouse.click(5, 5);
  await page.evaluate(async (sounds: string[]) => {
    const player = globalThis.corvalaDevice!.player!;
    const rest = { title: '', artist: '', album: '', artwork: '', duration: 0 };
    await player.setUp();
    await player.setQueue(sounds.map((url, index) => ({ id: String(index), url, ...rest })));
    await player.play();
  }, urls);
  const progress = () => page.evaluate(() => globalThis.corvalaDevice!.player!.getProgress());
  await expect.poll(async () => (await progress()).position).toBeGreaterThan(0.3);

  const { duration } = await progress();
  await page.evaluate((to) => globalThis.corvalaDevice!.player!.seek(to), duration - 0.7);
  await expect.poll(async () => (await progress()).position).toBeGreaterThan(duration - 0.6);
  await expect
    .poll(() => page.evaluate(() => globalThis.corvalaDevice!.player!.getActiveIndex()))
    .toBe(1);
  await expect.poll(async () => (await progress()).position).toBeGreaterThan(0.1);
});
