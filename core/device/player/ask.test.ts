import { afterEach, expect, it, vi } from 'vitest';

import { interval } from '../interval';
import { ask } from './ask';
import { deviceSound } from './fakeSounds';
import { createPlayer } from './queue';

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
  vi.setSystemTime(Date.now() + 10_000);
  interval.catchUp();
  expect(await question).toBeUndefined();
  for (const address of ['file:///documents/a', '']) {
    expect(await ask(address)).toBeLessThan(300);
  }
});

it('has a broken-off track go on though its server takes eight seconds to answer', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', (_url: string, { signal }: RequestInit) => {
    return new Promise((resolve, reject) => {
      signal!.addEventListener('abort', reject);
      setTimeout(() => resolve(new Response()), 8000);
    });
  });
  const sound = await deviceSound();
  const player = createPlayer(sound.openOutput, { listen: () => () => {} }, ask);
  const url = 'https://corvala.example/a';
  await player.setUp();
  await player.setQueue([
    { id: '', url, title: '', artist: '', album: '', artwork: '', duration: 9 },
  ]);
  await player.play();
  await vi.advanceTimersByTimeAsync(50);
  sound.playTo(42);
  sound.breakOff();
  await vi.advanceTimersByTimeAsync(30_000);
  expect([sound.heard(), sound.position()]).toEqual([url, 42]);
});
