import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { listen } from '@/core/events';
import { chooseTime, getCountDown, minutesShown } from './countdown';

it.each([
  [3600, 60],
  [3599, 60],
  [3540, 59],
  [59, 1],
  [0, 0],
  [-1, 0],
])('shows %i seconds as %i started minutes', (seconds, minutes) => {
  expect(minutesShown(seconds)).toBe(minutes);
});

let events: [name: string, detail: number][];
const stops: (() => void)[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  events = [];
  stops.push(
    listen('timerRun', ({ countDown }) => events.push(['run', countDown])),
    listen('timerReach', ({ countDownInitValue }) => events.push(['reach', countDownInitValue])),
  );
});

afterEach(() => {
  chooseTime('hour', 0, 0);
  for (const stop of stops.splice(0)) stop();
  vi.useRealTimers();
});

it('counts down to 0 and then says with what it began', () => {
  chooseTime('minute', 0, 1);
  vi.advanceTimersByTime(60_000);
  expect(events).toHaveLength(60);
  expect(events.at(-1)).toEqual(['run', 0]);
  vi.advanceTimersByTime(10_000);
  expect(events).toHaveLength(61);
  expect(events.at(-1)).toEqual(['reach', 60]);
});

it('starts anew with each choice, and a choice of nothing ends it', () => {
  chooseTime('hour', 1, 30);
  vi.advanceTimersByTime(2000);
  chooseTime('minute', 0, 5);
  vi.advanceTimersByTime(1000);
  expect(events.map(([, left]) => left)).toEqual([5399, 5398, 299]);
  chooseTime('minute', 0, 0);
  vi.advanceTimersByTime(600_000);
  expect(events).toHaveLength(3);
  expect(getCountDown()).toBe(0);
});
