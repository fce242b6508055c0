import { afterEach, expect, it, vi } from 'vitest';
import { chance, oneOf, shuffled } from '../chance';
import { dayOf, now, today } from '.';

afterEach(() => vi.useRealTimers());

it('names the day where the device is', () => {
  vi.useFakeTimers({ now: new Date(2025, 2, 7, 23, 59) });
  expect(today()).toBe('2025-03-07');
  vi.advanceTimersByTime(60_000);
  expect(today()).toBe('2025-03-08');
  expect(dayOf(NaN)).toBe('');
});

it('leaves time and chance to a test that decides them', () => {
  const draws = [0.99, 0, 0.5];
  globalThis.corvalaDevice = { now: () => 5, random: () => draws.shift()! } as never;
  expect(now()).toBe(5);
  expect(shuffled(['a', 'b', 'c'])).toEqual(['b', 'a', 'c']);
  expect(oneOf(['a', 'b', 'c'])).toBe('b');
  globalThis.corvalaDevice = undefined;
  expect(chance()).toBeLessThan(1);
});
