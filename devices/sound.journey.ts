import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

interface MusicPackage {
  audios: { filename_without_suffix: string; can_listen: boolean }[];
}

onBothSystems(({ open }) => {
  test.each(['phone', 'tablet'] as const)('a %s plays', async (layout) => {
    const { play } = await open({ layout, path: 'album/15' });
    const sound = await play('播放 邮戳');
    expect(sound.lockScreen.title).toContain('邮戳');
  });

  test('the sleep timer stops the music while the phone is locked', async () => {
    const { see, tap, play, adjust, hide, pass } = await open({ path: 'album/15' });
    const sound = await play('播放 邮戳');
    await tap('播放列表');
    adjust(await see('分钟'), 'increment');
    hide();
    pass(30);
    expect(sound.playing).toBe(true);
    pass(32);
    expect(sound.playing).toBe(false);
  });

  test('two hours of music play on while the phone is locked, whatever happens to the line', async () => {
    const { play, hide, pass, connect } = await open({ path: 'album/15' });
    const sound = await play('播放 邮戳');
    const awaitSound = () => expect.poll(() => sound.isHeard, { interval: 5 }).toBe(true);
    const heard: string[] = [];
    hide();
    for (let track = 0; track < 40; track += 1) {
      await awaitSound();
      heard.push(sound.lockScreen.title);
      pass(180);
      if (track % 8 === 3) {
        sound.currentTime = 30;
        connect('NONE');
        sound.breakOff();
        pass(600);
        connect('CELLULAR');
        await awaitSound();
        expect([sound.currentTime, sound.lockScreen.title]).toEqual([30, heard.at(-1)]);
      }
      if (track % 8 === 6) connect('NONE');
      sound.finish();
      if (track % 8 === 6) {
        pass(600);
        connect('WIFI');
      }
    }
    const album = heard.slice(0, heard.indexOf(heard[0]!, 1));
    expect(album.length).toBeGreaterThan(5);
    expect(heard).toEqual(heard.map((_, track) => album[track % album.length]));
  });

  test('music comes back by itself after a line that is dead but called connected', async () => {
    const { play, hide, pass, setLine, pressOnLockScreen } = await open({ path: 'album/15' });
    const sound = await play('播放 邮戳');
    const first = sound.lockScreen.title;
    hide();
    pressOnLockScreen('onNext');
    await expect.poll(() => sound.isHeard && sound.lockScreen.title !== first).toBe(true);
    const due = sound.lockScreen.title;
    pressOnLockScreen('onPrevious');
    await expect.poll(() => sound.isHeard && sound.lockScreen.title).toBe(first);

    setLine('dead');
    sound.finish();
    await expect.poll(() => sound.isAwaited).toBe(true);
    pass(60);
    await expect.poll(() => sound.isSilence).toBe(true);
    for (const seconds of [5, 10, 20, 30, 30]) {
      pass(seconds);
      expect([sound.isSilence, sound.lockScreen.title]).toEqual([true, due]);
    }
    setLine('good');
    await expect.poll(() => sound.isHeard && sound.lockScreen.title).toBe(due);

    setLine('dead');
    sound.currentTime = 30;
    sound.breakOff();
    await expect.poll(() => sound.isSilence).toBe(true);
    pressOnLockScreen('onPause');
    await expect.poll(() => sound.playing).toBe(false);
    setLine('good');
    pass(60);
    sound.play();
    await expect.poll(() => sound.isHeard && sound.currentTime).toBe(30);
  });

  test('a pause holds whenever it comes on a bad line', async () => {
    // Else the next tracks would soon be on the device, and need no line.
    await server.rule({ path: '/media/audio/*', status: 404 });
    const device = await open({ path: 'album/15' });
    const { see, play, hide, show, pass, setLine, pressOnLockScreen } = device;
    const sound = await play('播放 邮戳');
    const awaits = () => expect.poll(() => sound.isAwaited).toBe(true);
    async function fail() {
      pass(60);
      await expect.poll(() => sound.isSilence).toBe(true);
    }
    const moments = {
      'during the first try': async () => {},
      'between two': fail,
      async 'during a later one'() {
        await fail();
        setLine('weak');
        await awaits();
      },
    };
    for (const [moment, come] of Object.entries(moments)) {
      for (const pause of [() => pressOnLockScreen('onPause'), device.pullHeadphones]) {
        hide();
        setLine('dead');
        pressOnLockScreen('onNext');
        await awaits();
        await come();
        pause();
        pass(60);
        setLine('good');
        pass(60);
        show();
        await see('播放');
        expect(sound.playing, moment).toBe(false);
        await play('播放');
        await expect.poll(() => sound.isHeard).toBe(true);
      }
    }
  });

  test('the lock screen changes tracks, but plays none that is for members', async () => {
    const path = '/api/v1/music_package/1/';
    const record = await server.read<MusicPackage>(path);
    const [first, second] = record.audios.filter(({ can_listen }) => can_listen);
    const locked = { ...second, is_vip_audio: true, has_audition_audio: false };
    await server.rule({ path, body: { ...record, audios: [first, locked] } });

    const device = await open({ path: 'music_package/1', user: 'listener' });
    const sound = await device.play(`播放 ${first!.filename_without_suffix}`);
    const address = sound.source.uri;
    const heard = new Set<string>();
    sound.addListener('playbackStatusUpdate', ({ playing }: { playing: boolean }) => {
      if (playing) heard.add(sound.source.uri);
    });
    device.hide();
    device.pressOnLockScreen('onNext');
    const title = second!.filename_without_suffix;
    await expect.poll(() => sound.isLoaded && sound.lockScreen.title).toContain(title);
    device.pressOnLockScreen('onPrevious');
    await expect.poll(() => sound.playing).toBe(true);
    expect([...heard]).toEqual([address]);
  });

  test('a repeated track begins again, and after a call the lock screen goes on to the next', async () => {
    const { see, tap, play, hide, show, pressOnLockScreen } = await open({ path: 'album/15' });
    const sound = await play('播放 邮戳');
    await tap('播放列表');
    await tap('列表循环');
    await see('单曲循环');
    hide();
    const address = sound.source.uri;
    sound.finish();
    await expect.poll(() => sound.playing && sound.currentTime).toBe(0);
    expect(sound.source.uri).toBe(address);

    sound.pause();
    await see('播放');
    pressOnLockScreen('onNext');
    await expect.poll(() => sound.playing && sound.source.uri !== address).toBe(true);

    show();
    await tap('清空列表');
    await see('没有正在播放的音乐');
    // A headset's button starts whatever sound there is.
    sound.play();
    expect(sound.playing).toBe(false);
  });

  test('a track that broke off goes on there, without a scrap of its start', async () => {
    const { play } = await open({ path: 'album/15' });
    const sound = await play('播放 邮戳');
    const heard: number[] = [];
    sound.addListener('playbackStatusUpdate', () => {
      if (sound.isHeard) heard.push(sound.currentTime);
    });
    sound.currentTime = 30;
    sound.breakOff();
    await expect.poll(() => sound.isHeard).toBe(true);
    sound.tell();
    expect(new Set(heard)).toEqual(new Set([30]));
  });

  test('a track that waits for more of itself stays silent once it is paused', async () => {
    const device = await open({ path: 'album/15' });
    const sound = await device.play('播放 邮戳');
    for (const pause of [() => device.pressOnLockScreen('onPause'), device.pullHeadphones]) {
      device.hide();
      sound.runDry();
      pause();
      device.show();
      await device.see('播放');
      expect(sound.playing).toBe(false);
      await device.play('播放');
    }
  });

  test('a short sound leaves other apps alone while our music is paused', async () => {
    const { tap, play, follow, sounds, speaker } = await open({ path: 'album/15' });
    const sound = await play('播放 邮戳');
    await tap('暂停');
    await expect.poll(() => sound.playing).toBe(false);
    speaker.isOtherAppPlaying = true;
    follow('corvala://app/Discover');
    await tap('渡口来信');
    await expect.poll(() => sounds[1]?.isReleased).toBe(true);
    expect(speaker.mode.interruptionMode).toBe('mixWithOthers');
    await tap('播放');
    await expect.poll(() => sound.playing).toBe(true);
    expect(speaker.mode.interruptionMode).toBe('doNotMixPersistent');
  });

  test('a short sound leaves nothing behind with the ringer off', async () => {
    const { tap, sounds, speaker } = await open({ path: 'Discover' });
    speaker.isRingerOff = true;
    await tap('渡口来信');
    await expect.poll(() => sounds[1]?.isReleased).toBe(true);
  });

  test('a kept song can be cleared whatever its name', async () => {
    const { home, says, texts, tap, follow } = await open({ path: 'MyPage' });
    const folder = join(home, 'documents/cache/music');
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, '夜曲 99%.mp3'), new Uint8Array(1024 * 1024));
    await says('半山灯火');
    follow('corvala://app/ClearCache?in=MyPageTab');
    await says('1.00MB');
    await tap('清理 音乐缓存');
    await expect.poll(texts).not.toContain('1.00MB');
    expect(readdirSync(folder)).toEqual([]);
  });
});
