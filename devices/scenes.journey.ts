import { expect, test } from 'vitest';
import { findStrays } from './strays.mjs';
import { onBothSystems, server } from './walk';

onBothSystems(({ open }) => {
  test.each([
    { path: 'Bazi', press: ['公历日期：'], shows: '选择公历日期' },
    { path: 'album/15', press: ['播放列表'], shows: '分钟' },
    { path: 'Handcraft', press: ['贝莫'], shows: '不要打扰我！我要专注研发柘苓！' },
    { path: 'JingCafe', press: ['巧芸'], shows: '你好呀~我是巧芸，欢迎来到栖息站~' },
    { path: 'ShenCafe', press: ['动画'], shows: '去看看' },
    // The next room is there once the pictures of this one are.
    { path: 'Studio', press: ['去绍兴', 'Kobi'], shows: '这个混音有点意思，待我来听听' },
  ])('$path shows whole words after a press', async ({ path, press, shows }) => {
    // The figures keep the words that the app brings.
    await server.rule({ path: '/api/space/*', body: {} });
    const device = await open({ path });
    for (const name of press) await device.tap(name);
    await device.says(shows);
    await expect.poll(() => findStrays(device)).toEqual([]);
  });
});
