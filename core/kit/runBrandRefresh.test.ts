import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { runBrandRefresh } from './runBrandRefresh';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const after = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
const failAtOnce = () => {
  throw new Error('no network');
};

test.each([
  ['is done at once', () => undefined, 280],
  ['takes 100 ms', () => after(100), 280],
  ['takes 500 ms', () => after(500), 500],
  ['takes 1000 ms', () => after(1000), 720],
  ['fails when it starts', failAtOnce, 280],
  ['fails after 400 ms', () => after(400).then(() => Promise.reject(new Error())), 400],
])('a load that %s', async (_, load, duration) => {
  const startedAt = Date.now();
  let endedAt = 0;
  const pullArmedRef = { current: true };
  const distances: number[] = [];
  const hasStarted = runBrandRefresh({
    refreshing: false,
    setRefreshing(refreshing) {
      if (!refreshing) endedAt = Date.now();
    },
    setPullDistance: (distance) => distances.push(distance),
    pullArmedRef,
    load,
  });
  await vi.advanceTimersByTimeAsync(2000);

  expect(hasStarted).toBe(true);
  expect(endedAt - startedAt).toBe(duration);
  expect(distances).toEqual([0, 0]);
  expect(pullArmedRef.current).toBe(false);
});

test('a list that refreshes already starts nothing', () => {
  const load = vi.fn();
  expect(runBrandRefresh({ refreshing: true, setRefreshing: load, load })).toBe(false);
  vi.runAllTimers();
  expect(load).not.toHaveBeenCalled();
});
