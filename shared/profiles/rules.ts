import type { TextRow } from '@/core/state/language';

/** The sexes as they are stored, whatever the language, with their labels. */
export const sexes: readonly { value: string; label: TextRow }[] = [
  { value: '保密', label: ['保密', '保密', 'Confidential'] },
  { value: '男性', label: ['男性', '男性', 'Male'] },
  { value: '女性', label: ['女性', '女性', 'Female'] },
];

/** The entry for a stored value; anything unknown counts as the first. */
export const sexOf = (stored: string) => sexes.find(({ value }) => value === stored) ?? sexes[0]!;

const DAY_MS = 24 * 3600 * 1000;

/** Reads the server's times, which are in UTC but don't say so. */
function toMs(time: string | number): number {
  if (typeof time === 'number' || /^\d+$/.test(time)) return Number(time);
  return Date.parse(/[zZ]|[+-]\d\d:?\d\d$/.test(time) ? time : `${time.replace(' ', 'T')}Z`);
}

/** In how many days the account ID can be changed again; undefined when that isn't known. */
export function daysUntilRenaming(lastTime: string | number | undefined, now: number) {
  const passed = lastTime ? now - toMs(lastTime) : NaN;
  return Number.isNaN(passed) ? undefined : Math.max(0, 365 - Math.trunc(passed / DAY_MS));
}
