import { beforeEach, expect, it, vi } from 'vitest';

beforeEach(() => {
  vi.resetModules();
  globalThis.corvalaDevice = undefined;
});

it('notes calls and gives the answers set for them, but lets no one in by itself', async () => {
  vi.stubEnv('EXPO_PUBLIC_CORVALA_DEVTOOLS', '1');
  const { wechat } = await import('./wechat');
  const tools = globalThis.corvalaDevice!;
  expect(await wechat.signIn('userinfo', '7')).toBeNull();
  tools.answer('wechat', 'signIn', { code: 'c', state: '7' });
  expect(await wechat.signIn('userinfo', '7')).toEqual({ code: 'c', state: '7' });
  expect(await wechat.signIn('userinfo', '7')).toBeNull();
  expect(tools.calls[0]).toEqual({
    service: 'wechat',
    operation: 'signIn',
    args: ['userinfo', '7'],
  });

  tools.answer('wechat', 'isInstalled', true);
  expect([await wechat.isInstalled(), await wechat.isInstalled()]).toEqual([true, true]);
});

it('waits only a moment for an app that never says whether it is there', async () => {
  vi.stubEnv('EXPO_PUBLIC_CORVALA_DEVTOOLS', '1');
  vi.useFakeTimers();
  const [{ wechat }, { qq }] = await Promise.all([import('./wechat'), import('./qq')]);
  for (const service of ['wechat', 'qq'])
    globalThis.corvalaDevice!.answer(service, 'isInstalled', new Promise(() => {}));
  const answers = Promise.all([wechat.isInstalled(), qq.isInstalled()]);
  await vi.advanceTimersByTimeAsync(1000);
  vi.useRealTimers();
  expect(await answers).toEqual([true, false]);
});

it('keeps no record in a build for listeners', async () => {
  vi.stubEnv('EXPO_PUBLIC_CORVALA_DEVTOOLS', '');
  const { wechat } = await import('./wechat');
  expect(await wechat.isInstalled()).toBe(false);
  expect(globalThis.corvalaDevice).toBeUndefined();
});
