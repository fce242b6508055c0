import { existsSync } from 'node:fs';
import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest';
import { rowFor } from '@/core/navigation/table';
import { table as tablet } from '@/pad/routes/table';
import { table as phone } from '@/phone/routes/table';
import { createServer } from '@/server';
import { addressOf, headerTitle, pagesByStack } from '../journeys/walk';
import { openDevice } from './device.mjs';
import { findStrays } from './strays.mjs';

const first = { phone: '听曲', tablet: '音乐包' };
const tables = { phone, tablet };

interface MusicPackage {
  audios: { filename_without_suffix: string; can_listen: boolean }[];
}

type Device = Awaited<ReturnType<typeof openDevice>>;
let server: Awaited<ReturnType<typeof createServer>>;
let device: Device | undefined;

beforeAll(async () => {
  server = await createServer({ port: 0, hasPlainSound: true });
});
afterEach(async () => {
  device?.close();
  await fetch(`${server.url}/__dev/rules`, { method: 'DELETE' });
  expect(device?.problems).toEqual([]);
});
afterAll(() => server.close());

describe.each(['android', 'ios'] as const)('%s', (os) => {
  async function open(options: { layout?: 'phone' | 'tablet'; path?: string; user?: string } = {}) {
    const { layout, path, user = 'musicvip' } = options;
    device = await openDevice({
      bundle: process.env[`CORVALA_${os.toUpperCase()}_BUNDLE`]!,
      os,
      layout,
      platform: server.url,
      user,
      link: path && `corvala://app/${path}`,
    });
    return device;
  }

  async function play({ find, press }: Device, name: string) {
    await expect.poll(() => find(name)).toBeDefined();
    press(find(name)!);
    await expect.poll(() => device!.sound?.playing).toBe(true);
  }

  test.each(['phone', 'tablet'] as const)(
    'a %s starts, knows its user, opens every page and plays',
    async (layout) => {
      const { texts, follow } = await open({ layout });
      await expect.poll(texts).toContain(first[layout]);
      // The server gave the profile only to the owner of the session's cookie.
      follow('corvala://app/MyPage');
      await expect.poll(texts).toContain('半山灯火');
      for (const { name, stack, routes } of pagesByStack(tables[layout])) {
        for (const route of routes) {
          const row = rowFor(tables[layout], stack, route);
          if (row.handedBy) continue;
          const before = texts();
          follow(`corvala://app/${addressOf(row, route, name)}`);
          const title = headerTitle(row);
          const shown = expect.poll(texts, { message: `${name}: ${route}` });
          if (typeof title === 'string') await shown.toContain(title);
          else if (title) await shown.not.toEqual(before);
          expect(findStrays(device!), `${name}: ${route}`).toEqual([]);
        }
      }
      follow('corvala://app/album/15');
      await play(device!, '播放 邮戳');
      expect(device!.sound!.lockScreen.title).toContain('邮戳');
    },
  );

  // Scroll views on iOS keep clear of the keyboard by themselves.
  test.runIf(os === 'android')('the keyboard covers nothing of a form under a header', async () => {
    const { find, showKeyboard, visible } = await open({ path: 'FullScreenLogin' });
    await expect.poll(() => find('密码')).toBeDefined();
    showKeyboard(500);
    const covered = 844 - 500;
    const room = ({ props }: { props: { paddingBottom?: number } }) =>
      props.paddingBottom === covered;
    await expect.poll(() => visible(room)).not.toEqual([]);
  });

  test('the keyboard covers nothing of what one writes below a list', async () => {
    const { find, press, showKeyboard, visible } = await open({ path: 'PortraitMusicVideosFlat' });
    await expect.poll(() => find('留言 1')).toBeDefined();
    press(find('留言 1')!);
    await expect.poll(() => find('记录下您的心情、感悟')).toBeDefined();
    showKeyboard(500);
    // The line to write in keeps clear of the window's edge by itself.
    const covered = 844 - 500 - 24;
    const room = ({ props }: { props: { paddingBottom?: number } }) =>
      props.paddingBottom === covered;
    await expect.poll(() => visible(room)).not.toEqual([]);
  });

  test('a screen reader stays in the window in front', async () => {
    const { find, press, readTexts } = await open({ path: 'album/15' });
    await expect.poll(readTexts).toContain('邮戳');
    press(find('播放列表')!);
    await expect.poll(readTexts).not.toContain('邮戳');
    expect(readTexts()).not.toEqual([]);
  });

  test('a second tap on the way back, or a second press of its key, closes no second page', async () => {
    const { find, press, follow, goBack, texts } = await open({ path: 'album/15' });
    const pass = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    await expect.poll(texts).toContain('邮戳');
    const tap = () => press(find('返回')!);
    for (const close of os === 'android' ? [tap, goBack] : [tap]) {
      follow('corvala://app/album/19');
      await expect.poll(texts).toContain('薄荷说');
      await pass(600);
      close();
      await pass(120);
      close();
      await expect.poll(texts).not.toContain('薄荷说');
      await pass(600);
      expect(texts()).toContain('邮戳');
    }
  });

  test('a skin shows its pictures whatever their names', async () => {
    const path = '/api/v1/app_theme/';
    const reply = await (await fetch(server.url + path)).text();
    const body = reply.replaceAll('/home_sky.svg', '/home%5Fsky.svg');
    expect(body).not.toBe(reply);
    await fetch(`${server.url}/__dev/rules`, {
      method: 'POST',
      body: JSON.stringify({ path, body: JSON.parse(body) }),
    });
    const { texts, follow, press, visible } = await open({ path: 'MyPage', user: 'vip' });
    await expect.poll(texts).toContain('远航的信');
    follow('corvala://app/AppThemes');
    const skins = () =>
      visible(({ props }: { props: { role?: string } }) => props.role === 'radio');
    await expect.poll(skins).not.toEqual([]);
    press(skins()[1]!);
    await expect.poll(texts).toContain('应用主题成功');
    follow('corvala://app');
    const kept = () =>
      visible(({ props }: { props: { source?: unknown } }) =>
        JSON.stringify(props.source ?? '').includes('app_themes'),
      ).map(({ props }: { props: { source: { uri: string }[] } }) => props.source[0]!.uri);
    await expect.poll(kept).toContainEqual(expect.stringContaining('sky.svg'));
    for (const uri of kept()) expect(existsSync(new URL(uri))).toBe(true);
  });

  test('the sleep timer stops the music while the phone is locked', async () => {
    const { find, press, adjust, hide, pass } = await open({ path: 'album/15' });
    await play(device!, '播放 邮戳');
    press(find('播放列表')!);
    await expect.poll(() => find('分钟')).toBeDefined();
    adjust(find('分钟')!, 'increment');
    hide();
    pass(30);
    expect(device!.sound!.playing).toBe(true);
    pass(32);
    expect(device!.sound!.playing).toBe(false);
  });

  test('two hours of music play on while the phone is locked, whatever happens to the line', async () => {
    await play(await open({ path: 'album/15' }), '播放 邮戳');
    const { sound, hide, pass, connect } = device!;
    const awaitSound = () => expect.poll(() => sound.playing, { interval: 5 }).toBe(true);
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

  test('the lock screen changes tracks, but plays none that is for members', async () => {
    const path = '/api/v1/music_package/1/';
    const record = (await (await fetch(server.url + path)).json()) as MusicPackage;
    const [first, second] = record.audios.filter(({ can_listen }) => can_listen);
    const locked = { ...second, is_vip_audio: true, has_audition_audio: false };
    const body = { ...record, audios: [first, locked] };
    const rule = { method: 'POST', body: JSON.stringify({ path, body }) };
    await fetch(`${server.url}/__dev/rules`, rule);

    await open({ path: 'music_package/1', user: 'listener' });
    await play(device!, `播放 ${first!.filename_without_suffix}`);
    const sound = device!.sound!;
    const address = sound.source.uri;
    const heard = new Set<string>();
    sound.addListener('playbackStatusUpdate', ({ playing }: { playing: boolean }) => {
      if (playing) heard.add(sound.source.uri);
    });
    device!.hide();
    device!.pressOnLockScreen('onNext');
    const title = second!.filename_without_suffix;
    await expect.poll(() => sound.isLoaded && sound.lockScreen.title).toContain(title);
    device!.pressOnLockScreen('onPrevious');
    await expect.poll(() => sound.playing).toBe(true);
    expect([...heard]).toEqual([address]);
  });

  test('a repeated track begins again, and after a call the lock screen goes on to the next', async () => {
    const { find, press, hide, pressOnLockScreen } = await open({ path: 'album/15' });
    await play(device!, '播放 邮戳');
    press(find('播放列表')!);
    await expect.poll(() => find('列表循环')).toBeDefined();
    press(find('列表循环')!);
    await expect.poll(() => find('单曲循环')).toBeDefined();
    hide();
    const sound = device!.sound!;
    const address = sound.source.uri;
    sound.finish();
    await expect.poll(() => sound.playing && sound.currentTime).toBe(0);
    expect(sound.source.uri).toBe(address);

    sound.pause();
    await expect.poll(() => find('播放')).toBeDefined();
    pressOnLockScreen('onNext');
    await expect.poll(() => sound.playing && sound.source.uri !== address).toBe(true);
  });
});
