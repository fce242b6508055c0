import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { press } from './walk';

const path = '/api/v1/music_package/1/';

interface Package {
  audios: { audio_id: number; filename_without_suffix: string; can_listen: boolean }[];
}

/**
 * Opens a package of which the server grants audios that the listener's membership doesn't cover
 * any more.
 */
async function openPackage(isLocked: boolean[]) {
  const record = (await (await fetch(server.url + path)).json()) as Package;
  const playable = record.audios.filter(({ can_listen }) => can_listen);
  const audios = isLocked.map((is_vip_audio, index) => ({
    ...playable[index],
    is_vip_audio,
    has_audition_audio: false,
  }));
  await server.rule({ path, body: { ...record, audios } });
  const page = await openApp({ path: '/app/music_package/1' });
  const play = (index: number) =>
    page.getByRole('button', { name: `播放 ${playable[index]!.filename_without_suffix}` }).click();
  return { page, play };
}

const player = (page: Page) =>
  page.evaluate(() => {
    const { getActiveIndex, getState, getQueue } = corvalaDevice!.player!;
    return {
      active: getActiveIndex(),
      isPlaying: getState() === 'playing',
      length: getQueue().length,
    };
  });
test('a track for members stops, and the next free one is offered, round the end', async () => {
  const { page, play } = await openPackage([false, true, true]);
  await play(1);
  await page.getByText('这首音乐需要开通会员才能收听').waitFor();
  await expect.poll(() => player(page)).toMatchObject({ active: 1, isPlaying: false });
  await press(page, '播下一首');
  await expect.poll(() => player(page)).toMatchObject({ active: 0, isPlaying: true });
});

test('a package for members alone is emptied, or leads to the membership', async () => {
  const { page, play } = await openPackage([true, true]);
  await play(0);
  await page.getByText('该音乐需要开通会员才能收听').waitFor();
  await press(page, '再看看');
  await expect.poll(() => player(page)).toMatchObject({ length: 0 });

  await play(1);
  await press(page, '前往开通');
  await expect.poll(() => page.url()).toContain('/app/SubscribeVip');
});
