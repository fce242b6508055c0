import type { TextRow } from '@/core/state/language';

const slot = (branch: string, hours: string): TextRow => [
  `${branch}时 ${hours}`,
  `${branch}時 ${hours}`,
];

/**
 * The hours of a traditional day, two by two. That of midnight is cut in half, as it belongs to two
 * days.
 */
export const hourSlots: readonly TextRow[] = [
  slot('子', '00:00 - 00:59'),
  slot('丑', '01:00 - 02:59'),
  slot('寅', '03:00 - 04:59'),
  slot('卯', '05:00 - 06:59'),
  slot('辰', '07:00 - 08:59'),
  slot('巳', '09:00 - 10:59'),
  slot('午', '11:00 - 12:59'),
  slot('未', '13:00 - 14:59'),
  slot('申', '15:00 - 16:59'),
  slot('酉', '17:00 - 18:59'),
  slot('戌', '19:00 - 20:59'),
  slot('亥', '21:00 - 22:59'),
  slot('子', '23:00 - 23:59'),
];

/** The hour at which a slot is read; the last one counts as the first hour of the same day. */
export const hourOfSlot = (index: number) => (index % 12) * 2;
