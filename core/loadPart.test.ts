import { afterEach, expect, test, vi } from 'vitest';
import { loadPart } from './loadPart';

const lost = Object.assign(new Error('Loading module failed.'), { name: 'AsyncRequireError' });
const fault = new TypeError('x is not a function');

afterEach(() => vi.useRealTimers());

test.each([
  [1, 0],
  [2, 1],
])('what didn’t arrive %i times comes, and is told of %i times', async (losses, told) => {
  vi.useFakeTimers();
  const load = vi.fn().mockResolvedValue('part');
  for (let loss = 0; loss < losses; loss += 1) load.mockRejectedValueOnce(lost);
  const onLost = vi.fn();
  const part = loadPart(load, onLost);
  await vi.runAllTimersAsync();
  expect(await part).toBe('part');
  expect(onLost).toHaveBeenCalledTimes(told);
});

test('what is gone for good is asked for less and less, and at once when the line is back', async () => {
  vi.useFakeTimers();
  const browser = new EventTarget();
  vi.stubGlobal('addEventListener', browser.addEventListener.bind(browser));
  const load = vi.fn().mockRejectedValue(lost);
  void loadPart(load);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(6);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(load).toHaveBeenCalledTimes(16);

  browser.dispatchEvent(new Event('online'));
  await vi.advanceTimersByTimeAsync(0);
  expect(load).toHaveBeenCalledTimes(17);
});

test('an error of the code itself comes through as it is', async () => {
  const load = vi.fn().mockRejectedValue(fault);
  await expect(loadPart(load)).rejects.toBe(fault);
  expect(load).toHaveBeenCalledOnce();
});
