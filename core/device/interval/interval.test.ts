import { afterEach, beforeEach, expect, it, vi } from 'vitest';

import { interval } from '.';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('ticks each second, makes up for a sleep and stops at once', () => {
  let ticks = 0;
  const stop = interval.everySecond(() => {
    ticks += 1;
    if (ticks === 8) stop();
  });
  vi.advanceTimersByTime(3500);
  expect(ticks).toBe(3);

  // The system held the app back for a while: the clock went on, but no timer fired.
  vi.setSystemTime(Date.now() + 3000);
  vi.advanceTimersByTime(500);
  expect(ticks).toBe(7);

  vi.setSystemTime(Date.now() + 60_000);
  vi.advanceTimersByTime(60_000);
  expect(ticks).toBe(8);
});

it('brings what is due when something else still runs', () => {
  let ticks = 0;
  const stop = interval.everySecond(() => (ticks += 1));
  vi.setSystemTime(Date.now() + 2500);
  interval.catchUp();
  interval.catchUp();
  expect(ticks).toBe(2);
  vi.advanceTimersByTime(500);
  expect(ticks).toBe(3);
  stop();
  interval.catchUp();
  expect(vi.getTimerCount()).toBe(0);
});

it('goes on when the clock is put back', () => {
  let ticks = 0;
  const stop = interval.everySecond(() => (ticks += 1));
  vi.setSystemTime(Date.now() - 3_600_000);
  vi.advanceTimersByTime(5000);
  expect(ticks).toBe(4);
  stop();
});
