import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { answer, field, press, says, shown } from './walk';

test('a card is written, gets a song and is saved; its draft belongs to its user', async () => {
  const page = await openApp({ device: 'phone', path: '/app/music_cards', user: 'listener' });
  await press(page, '下一步');
  await page.getByRole('textbox', { name: '送给' }).fill('小满');
  await page.getByRole('textbox', { name: '想对你说' }).fill('生日快乐呀');
  await says(page, '草稿已保存');
  await press(page, '下一步');
  const song = page.getByRole('radio').filter({ visible: true }).first();
  const title = (await song.innerText()).split('\n')[0]!;
  await song.click();
  await press(page, '预览并分享');

  // Without the exporter there is no film, and the page says so.
  await press(page, '保存视频');
  await answer(page, '音乐视频功能需要安装包含此功能的新版 App。你可以先保存贺卡图片。', '好');
  const download = page.waitForEvent('download');
  await press(page, '保存图片');
  const stream = await (await download).createReadStream();
  const chunks: Buffer[] = [];
  for await (const chunk of stream) chunks.push(chunk as Buffer);
  const png = Buffer.concat(chunks);
  expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([720, 960]);
  await answer(page, '贺卡图片已保存到相册', '好');

  await page.reload();
  await page.getByText('送给 小满').first().waitFor();
  await page.getByText(`配乐 · ${title}`).first().waitFor();
  const keys = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => key.includes('music-card')));
  expect(await keys()).toEqual(['@corvala/music-card/v1/1']);
});

test('a film is made once, until the card’s words change or the system clears it away', async () => {
  const page = await openApp({ device: 'phone', path: '/app/music_cards', user: 'listener' });
  const films = ['first', 'second', 'third'].map(
    (name) => `/cache/MusicCards/NativeExports/card-${name}.mp4`,
  );
  await page.evaluate((paths) => {
    const { answer } = globalThis.corvalaDevice!;
    answer('cardExporter', 'isExporter', true);
    for (const path of paths) answer('cardExporter', 'exportVideo', path);
  }, films);
  /** Puts a film among the app's files, or clears it away. */
  const store = (path: string, content?: string) =>
    page.evaluate(
      ([at, text]) =>
        new Promise((resolve, reject) => {
          const opening = indexedDB.open('corvala');
          opening.onupgradeneeded = () => opening.result.createObjectStore('files');
          opening.onsuccess = () => {
            const change = opening.result.transaction('files', 'readwrite');
            if (text) change.objectStore('files').put(new File([text], ''), at);
            else change.objectStore('files').delete(at!);
            change.oncomplete = resolve;
            change.onerror = reject;
            opening.result.close();
          };
        }),
      [path, content] as const,
    );
  for (const film of films) await store(film, 'film');

  await page.getByRole('tab', { name: /配上音乐/ }).click();
  await page.getByRole('radio').filter({ visible: true }).first().click();
  await press(page, '预览并分享');
  const save = async () => {
    await press(page, '保存视频');
    await answer(page, '音乐贺卡已保存到相册', '好');
    return page.evaluate(
      () => globalThis.corvalaDevice!.calls.findLast(({ service }) => service === 'photos')?.args,
    );
  };
  expect(await save()).toEqual([`file://${films[0]}`]);
  await press(page, '继续编辑');
  await press(page, '预览并分享');
  expect(await save()).toEqual([`file://${films[0]}`]);

  await press(page, '继续编辑');
  await press(page, '上一步');
  await field(page, '想对你说').fill('生日快乐呀');
  await press(page, '下一步');
  await press(page, '预览并分享');
  expect(await save()).toEqual([`file://${films[1]}`]);
  await store(films[1]!);
  expect(await save()).toEqual([`file://${films[2]}`]);
});

test('a song’s beginning falls silent when another page covers the card', async () => {
  const page = await openApp({ device: 'phone', path: '/app/music_cards' });
  const sounds = await page.evaluateHandle(() => {
    const played: HTMLAudioElement[] = [];
    const { play } = HTMLAudioElement.prototype;
    HTMLAudioElement.prototype.play = function () {
      played.push(this);
      return play.call(this);
    };
    // Leaves out the timer that ends the sound anyway.
    const later = setTimeout;
    const withoutEnd = (call: () => void, ms = 0) => (ms > 10_000 ? 0 : later(call, ms));
    globalThis.setTimeout = withoutEnd as typeof setTimeout;
    return played;
  });
  const isSilent = () => sounds.evaluate((played) => played.at(-1)?.paused);
  await page.getByRole('tab', { name: /配上音乐/ }).click();
  await shown(page, /^试听/).first().click();
  await shown(page, /^停止试听/).waitFor();
  await expect.poll(isSilent).toBe(false);
  await page.getByRole('tab', { name: '我的' }).click();
  await expect.poll(isSilent).toBe(true);
});

test('a song whose address has run out sounds at the next press', async () => {
  const page = await openApp({ device: 'phone', path: '/app/music_cards' });
  await page.getByRole('tab', { name: /配上音乐/ }).click();
  const song = shown(page, /^试听/).nth(3);
  await song.waitFor();
  await server.endSignatures();
  await song.click();
  await answer(page, '音乐暂时没有载入成功，请检查网络后重试。', '好');
  await song.click();
  await shown(page, /^停止试听/).waitFor();
});

test('a preview hands the music back', async () => {
  const page = await openApp({ device: 'phone', path: '/app/Album?id=17', user: 'vip' });
  await press(page, '播放专辑');
  const state = () => page.evaluate(() => globalThis.corvalaDevice!.player!.getState());
  await expect.poll(state).toBe('playing');
  await page.evaluate(() => {
    history.pushState({}, '', '/app/music_cards');
    dispatchEvent(new PopStateEvent('popstate', { state: {} }));
  });
  await page.getByRole('tab', { name: /配上音乐/ }).click();
  await shown(page, /^试听/).first().click();
  await shown(page, /^停止试听/).waitFor();
  expect(await state()).toBe('paused');
  await press(page, '关闭音乐贺卡');
  await expect.poll(state).toBe('playing');
});
