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

  test('a preview stays at its end, also in another clarity', async () => {
    const { films, tap, see } = await open({ path: 'zivra_movie/8/0', user: 'listener' });
    await expect.poll(() => films.find(({ playing }) => playing)).toBeDefined();
    const film = films.find(({ playing }) => playing)!;
    film.finish();
    await see('此集会员可解锁');
    await expect.poll(() => film.playing).toBe(false);
    const told: string[] = [];
    for (const name of ['sourceLoad', 'playingChange'])
      film.addListener(name, () => told.push(name));
    await tap('清晰度');
    await tap('480P');
    await expect.poll(() => told).toContain('sourceLoad');
    await see('播放');
    expect(told).toEqual(['sourceLoad']);
  });

  test('a link to another episode of the upright series that shows turns to it', async () => {
    const { readTexts, follow } = await open({ path: 'short_video_comp/1/portrait/5' });
    await expect.poll(readTexts).toContain('剧集：第6集');
    follow('corvala://app/short_video_comp/1/portrait/8');
    await expect.poll(readTexts).toContain('剧集：第9集');
  });

  test('the point of a wide short video’s line stays under the finger', async () => {
    const path = 'short_video_comp/31/portrait/0';
    const { tap, touch, films, places, size, ...device } = await open({ layout: 'tablet', path });
    const isPlaying = () => films.some(({ playing }) => playing);
    await expect.poll(isPlaying).toBe(true);
    await tap('暂停');
    await expect.poll(isPlaying).toBe(false);
    const isLine = ({ props }: { props: { accessibilityLabel?: string } }) =>
      props.accessibilityLabel === '播放进度';
    // The next video has a line too.
    const lineNow = () => device.visible(isLine, device.isUnread)[0]!;
    const finger = { pageX: size.width * 0.2, pageY: 0 };
    touch(lineNow(), finger);
    const distance = () => {
      const line = lineNow();
      const { x, width } = places.placeOf(line);
      const { now, max } = line.props.accessibilityValue;
      return Math.abs(x + (width * now) / max - finger.pageX);
    };
    // Screen readers are told whole seconds.
    await expect.poll(distance).toBeLessThan(size.width / 60);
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
