import { expect, test } from 'vitest';
import { findStrays } from './strays.mjs';
import { onBothSystems } from './walk';

onBothSystems(({ os, open }) => {
  test('the clock is light over films and pictures, and gone while a film fills the window', async () => {
    const device = await open({ layout: 'tablet', path: 'album/15', user: 'vip' });
    const expectBar = (content: 'dark' | 'light', isHidden = false) =>
      expect.poll(() => device.statusBar).toEqual({ content, isHidden });
    await device.says('邮戳');
    await expectBar('dark');
    device.follow('corvala://app/short_video_comp/3/landscape/0');
    await device.see('全屏');
    await expectBar('light');
    await device.tap('全屏');
    await expectBar('light', true);
    device.follow('corvala://app/short_video_comp/1/landscape/0');
    await expectBar('light');
    device.follow('corvala://app/AnimationImages?id=1');
    await expectBar('dark');
    await device.tap('作品静止画 1');
    await expectBar('light');
    await device.tap('关闭图片');
    await expectBar('dark');
  });

  test.runIf(os === 'android')('the system’s buttons are light over all that is dark', async () => {
    const device = await open({ layout: 'tablet', path: 'short_video/1' });
    const expectButtons = (look: string) => expect.poll(() => device.buttons).toBe(look);
    await expectButtons('light');
    device.follow('corvala://app/short_video_comp/3/landscape/0');
    await device.see('全屏');
    await expectButtons('dark');
    await device.tap('全屏');
    await expectButtons('light');
    device.follow('corvala://app/album/15');
    await expectButtons('dark');
  });

  test('a page above one that has the window to itself has a way back', async () => {
    const { follow, tap, says, texts } = await open({ layout: 'tablet', path: 'MusicCards' });
    const score = '渡口来信（钢琴独奏）';
    await says('音乐贺卡');
    follow('corvala://app/Scores?in=Discover');
    await says(score);
    await tap('返回');
    await expect.poll(texts).not.toContain(score);
    await expect.poll(texts).toContain('音乐贺卡');
  });

  test('prices in English are whole', async () => {
    const device = await open({ path: 'SubscribeVip', user: 'listener', language: 'ENG' });
    await device.says('168');
    await expect.poll(() => findStrays(device)).toEqual([]);
  });

  test('tabs keep their words whole when the system’s letters are large', async () => {
    const device = await open({ path: 'WorkTopTabs', fontScale: 1.6 });
    await device.says('原声带');
    await expect.poll(() => findStrays(device)).toEqual([]);
  });
});
