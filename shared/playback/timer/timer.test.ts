import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { listen } from '@/core/events';
import { chooseTime, getCountDown } from './countdown';
import { minutesShown, nearestValue, rowOffset, wheelRows, wrapOffset } from './wheel';

it('repeats the ends of a wheel beyond them', () => {
  const rows = wheelRows(60, 2);
  expect([rows.length, rows[0], rows[1], rows[60], rows[61]]).toEqual([62, '59', '00', '59', '00']);
});

it.each([
  { rows: 0, from: 3, shows: 3 },
  { rows: 0.5, from: 3, shows: 3 },
  { rows: 0.51, from: 3, shows: 2 },
  { rows: 0.6, from: 0, shows: 9 },
  { rows: -0.6, from: 9, shows: 0 },
  { rows: 1.4, from: 0, shows: 9 },
  { rows: 27, from: 0, shows: 3 },
  { rows: -27, from: 0, shows: 7 },
])('lands on $shows when $from is dragged by $rows rows', ({ rows, from, shows }) => {
  expect(nearestValue(wrapOffset(rowOffset(from) + rows, 10))).toBe(shows);
});

it('always lands on a value, wherever the finger lets go', () => {
  for (let offset = -200; offset < 200; offset += 0.125) {
    const value = nearestValue(wrapOffset(offset, 60));
    expect(value).toBeGreaterThanOrEqual(0);
    expect(value).toBeLessThan(60);
  }
});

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
