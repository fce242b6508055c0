import { expect, test } from 'vitest';
import { daysUntilRenaming, sexOf } from './rules';

const now = Date.parse('2026-12-25T12:00:00Z');
const hour = 3600 * 1000;

test.each<[string | number | undefined, number | undefined]>([
  [now - 100 * 24 * hour - 5 * hour, 265],
  [String(now - 364.5 * 24 * hour), 1],
  [now - 365 * 24 * hour - hour, 0],
  [now - 900 * 24 * hour, 0],
  ['2026-12-25T11:00:00', 365],
  ['2026-12-15 07:00:00', 355],
  ['2026-12-15T15:00:00+08:00', 355],
  ['', undefined],
  [undefined, undefined],
  ['last year', undefined],
])('an account ID changed at %s can change again in %s days', (time, days) => {
  expect(daysUntilRenaming(time, now)).toBe(days);
});

test('an unknown sex counts as undisclosed', () => {
  expect(['女性', '', 'male'].map((stored) => sexOf(stored).value)).toEqual([
    '女性',
    '保密',
    '保密',
  ]);
});
