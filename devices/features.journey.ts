import { describe, expect, test } from 'vitest';
import { findStrays } from './strays.mjs';
import { onBothSystems, server } from './walk';

onBothSystems(({ open }) => {
  test('a phone scans the code of an album, and opens its page', async () => {
    const { fire, see, says } = await open({ path: 'Scan' });
    fire(await see('扫描二维码'), 'topBarcodeScanned', {
      data: 'https://corvala.example/our_works/original_albums/15',
    });
    await says('播放专辑');
  });

  test('a skin is put on, whatever signs the addresses of its pictures have', async () => {
    const path = '/api/v1/app_theme/';
    const skins = JSON.stringify(await server.read(path));
    const written = skins.replace(
      /\/media\/[^"?]*(\/[^"?/]+)/g,
      '/media/荷 塘$1?cut=300x300>|100% wide',
    );
    await server.rule({ path, body: JSON.parse(written) });
    await server.rule({ path: encodeURI('/media/荷 塘/*'), body: '<svg/>' });
    const { tap, says } = await open({ path: 'AppThemes', user: 'vip' });
    await tap('荷塘小暑');
    await says('应用主题成功');
  });

  describe.each(['phone', 'tablet'] as const)('on a %s', (layout) => {
    test.each([
      { path: 'GameHall', press: ['五子棋'], shows: '黑走' },
      { path: 'Temple', press: ['算五行'], shows: '五行图生成' },
      { path: 'DogHome', press: ['茵茵'], shows: 'z..' },
      {
        path: 'MyWorld',
        press: ['种种花 · 0/12', '波斯菊', '种在这里', '浇一点水'],
        shows: '今天的照料收到了。花会慢慢长大。',
      },
    ])('$path answers fingers', async ({ path, press, shows }) => {
      const device = await open({ layout, path });
      for (const name of press) await device.tap(name);
      await device.says(shows);
      await expect.poll(() => findStrays(device)).toEqual([]);
    });

    test.each([
      {
        path: 'MyWorld',
        press: ['种种花 · 0/12', '波斯菊'],
        button: '种在这里',
        upcoming: '换种一朵花',
      },
      {
        path: 'PortraitMusicVideosFlat',
        press: ['留言 1'],
        button: '关闭',
        upcoming: '暂停',
      },
    ])('$path passes over a double tap', async ({ path, press, button, upcoming }) => {
      const { tap, tapTwice } = await open({ layout, path });
      for (const name of press) await tap(name);
      await tapTwice(button, upcoming);
      // It is still there, and can be pressed at leisure.
      await tap(upcoming);
    });

    test('the companion chooses music, and answers a question', async () => {
      const device = await open({ layout, path: 'ChatYinyin' });
      const { see, tap, play, drag, keyboard, texts } = device;
      keyboard.write(await see('说说你的处境、心情，或想听什么…'), '下雨的晚上，一个人看书');
      await tap('帮我选曲');
      await play('播放全部');
      drag(await see('暂停歌单'), { x: -200 });
      keyboard.write(await see('想说什么，都可以…'), '睡不着，怎么办？');
      await tap('发送');
      await expect.poll(() => texts().join('')).toContain('把手机屏幕调暗，放远一点');
      await expect.poll(() => findStrays(device)).toEqual([]);
    });
  });
});
