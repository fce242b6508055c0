import { expect, test } from 'vitest';
import { onBothSystems } from './walk';

onBothSystems(({ open }) => {
  test('a video that plays again and again never looks paused', async () => {
    const { see, tap, films } = await open({ path: 'PortraitMusicVideosFlat' });
    await see('暂停');
    await expect.poll(() => films.find(({ playing }) => playing)).toBeDefined();
    const film = films.find(({ playing }) => playing)!;
    film.finish();
    await tap('暂停');
    await expect.poll(() => film.playing).toBe(false);
  });
});
