import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { createServer } from '@/server';
import { openDevice } from './device.mjs';

let server: Awaited<ReturnType<typeof createServer>>;
let device: Awaited<ReturnType<typeof openDevice>> | undefined;

beforeAll(async () => {
  server = await createServer({ port: 0, hasPlainSound: true });
});
afterEach(() => {
  device?.close();
  expect(device?.problems).toEqual([]);
});
afterAll(() => server.close());

test.each(['android', 'ios'] as const)(
  'on %s the clock is light over a film, and gone while the film fills the window',
  async (os) => {
    device = await openDevice({
      bundle: process.env[`CORVALA_${os.toUpperCase()}_BUNDLE`]!,
      os,
      layout: 'tablet',
      platform: server.url,
      user: 'vip',
      link: 'corvala://app/album/15',
    });
    const { texts, find, press, follow } = device;
    const bar = () => device!.statusBar;
    await expect.poll(texts).toContain('邮戳');
    expect(bar()).toEqual({ content: 'dark', isHidden: false });
    follow('corvala://app/short_video_comp/3/landscape/0');
    await expect.poll(() => find('全屏')).toBeDefined();
    expect(bar()).toEqual({ content: 'light', isHidden: false });
    press(find('全屏')!);
    await expect.poll(bar).toEqual({ content: 'light', isHidden: true });
    follow('corvala://app/album/15');
    await expect.poll(bar).toEqual({ content: 'dark', isHidden: false });
  },
);
