import { expect, test } from 'vitest';
import { onBothSystems } from './walk';

onBothSystems(({ os, open }) => {
  test('a video that plays again and again never looks paused', async () => {
    const { see, tap, films } = await open({ path: 'PortraitMusicVideosFlat' });
    await see('暂停');
    await expect.poll(() => films.find(({ playing }) => playing)).toBeDefined();
    const film = films.find(({ playing }) => playing)!;
    film.finish();
    await tap('暂停');
    await expect.poll(() => film.playing).toBe(false);
  });

  test('a link to another episode of the upright series that shows turns to it', async () => {
    const { readTexts, follow } = await open({ path: 'short_video_comp/1/portrait/5' });
    await expect.poll(readTexts).toContain('剧集：第6集');
    follow('corvala://app/short_video_comp/1/portrait/8');
    await expect.poll(readTexts).toContain('剧集：第9集');
  });

  // There a video lets other apps in as it stops, and the lock screen then shows no controls.
  test.runIf(os === 'ios')('music that takes over from a video has the speaker alone', async () => {
    const { play, follow, pass, films, speaker } = await open({ path: 'album/15' });
    const sound = await play('播放 邮戳');
    let isPaused = false;
    sound.addListener('playbackStatusUpdate', ({ playing }: { playing: boolean }) => {
      isPaused = !playing;
    });
    follow('corvala://app/PortraitMusicVideosFlat');
    await expect.poll(() => isPaused && films.some(({ playing }) => playing)).toBe(true);
    // As the lock screen's button does.
    sound.play();
    const mode = () => speaker.mode.interruptionMode;
    await expect.poll(mode).toBe('mixWithOthers');
    pass(2);
    await expect.poll(mode).toBe('doNotMixPersistent');
  });
});
