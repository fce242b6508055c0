import { afterEach, expect, it, vi } from 'vitest';

import { interval } from '../interval';
import { ask } from './ask';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('calls a server silent that keeps a locked device waiting, and asks only where there is one', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', (_url: string, { signal }: RequestInit) => {
    return new Promise((_resolve, reject) => signal!.addEventListener('abort', reject));
  });
  const question = ask('https://corvala.example/a');
  // The timers of a locked device stand still, but its clock goes on.
  vi.setSystemTime(Date.now() + 5000);
  interval.catchUp();
  expect(await question).toBeUndefined();
  for (const address of ['file:///documents/a', '']) {
    expect(await ask(address)).toBeLessThan(300);
  }
});
