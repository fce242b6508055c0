import { afterEach, expect, it, vi } from 'vitest';
import { files } from '@/core/device/files';
import { upgradeAndroidApp } from './upgrade';

vi.mock('@/core/device/installer', () => ({ installer: { open: async () => true } }));
vi.mock('@/core/kit/overlay');

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('keeps no package but the latest', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.stubGlobal('fetch', async () => new Response('package'));
  for (const month of [1, 2]) {
    vi.setSystemTime(new Date(2026, month, 1));
    await upgradeAndroidApp('https://a.example/corvala.apk', 'CHS');
  }
  expect(await files.list(`${files.documents}/cache/apk`)).toHaveLength(1);
});
