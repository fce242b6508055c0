import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { press, shown } from './walk';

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
  expect(duration).toBeGreaterThan(30);
  await page.evaluate((to) => globalThis.corvalaDevice!.player!.seek(to), duration - 0.7);
  await expect
    .poll(() => page.evaluate(() => globalThis.corvalaDevice!.player!.getActiveIndex()))
    .toBe(1);
  await expect.poll(async () => (await progress()).position).toBeGreaterThan(0.1);
});

test('a track that is long in coming says so, and a press stops it', async () => {
  const page = await openApp({ path: '/app/album/12' });
  await page.route('**/media/audio/12/01.wav*', () => {});
  await press(page, '播放 扫院子的人');
  await shown(page, '停止载入').waitFor();
  await page.getByText('正在载入', { exact: true }).waitFor();
  await press(page, '停止载入 扫院子的人');
  await shown(page, '播放 扫院子的人').waitFor();
  await shown(page, '播放').waitFor();
  const state = () => page.evaluate(() => globalThis.corvalaDevice!.player!.getState());
  await expect.poll(state).toBe('paused');
});

test('an album plays on once its addresses have run out', async () => {
  const page = await openApp({ path: '/app/album/12' });
  const hears = (index: number) =>
    expect
      .poll(() =>
        page.evaluate(() => {
          const { getActiveIndex, getProgress, getState } = globalThis.corvalaDevice!.player!;
          return getState() === 'playing' && getProgress().position > 0.3 && getActiveIndex();
        }),
      )
      .toBe(index);
  const asks = async () => (await server.requests('/api/v1/album/12/')).length;
  await press(page, '播放专辑');
  await hears(0);
  await press(page, /^打开播放器/);
  await server.endSignatures();
  await press(page, '下一首');
  await hears(1);
  await press(page, '下一首');
  await hears(2);
  expect(await asks()).toBe(2);
});

test.each([
  ['a disc', '/app/album/12', '播放 篇章1', 'listener'],
  ['a piece of one’s own', '/app/ZivraMuse', /^播放 雨停了/, 'listener'],
  ['a master tape', '/app/album/15', /^播放 臻享母带/, 'vip'],
  ['the music of an article', '/app/article/1', '播放 麻雀会议', 'listener'],
  ['the recording of a score', '/app/score/1', '播放 渡口来信', 'vip'],
  ['a reply to a theme', '/app/theme/1', '播放 灯转一圈 · 钢琴动机', 'listener'],
  ['a radio play', '/app/audio_drama_comp/1', '第4集 请不要挂断 未解锁', 'listener'],
  ['a track of an update', '/app/Updates', '播放 渡口，天亮以前', 'listener'],
] as const)('%s plays though its addresses have run out', async (_what, path, name, user) => {
  const page = await openApp({ path, user });
  if (path.includes('Muse')) await page.getByRole('tab', { name: '我的创作' }).click();
  await shown(page, name).waitFor();
  await server.endSignatures();
  await press(page, name);
  await expect
    .poll(() => page.evaluate(() => globalThis.corvalaDevice!.player!.getProgress().position))
    .toBeGreaterThan(0.3);
});
