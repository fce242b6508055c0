import type { TodayCardRecord } from './records';

/** The edition's day, such as 12月1日; nothing when it has none. */
export function dateOf(date: string | undefined, template: string): string {
  const [, month, day] = date?.match(/^\d+\D(\d{1,2})\D(\d{1,2})/) ?? [];
  if (!month || !day) return '';
  return template.replace('{month}', String(+month)).replace('{day}', String(+day));
}

/**
 * What stands above a card: its words on the left of a row, and as much room on the right, so that
 * both pictures begin at the same height.
 */
export function headingOf(cards: readonly TodayCardRecord[], index: number) {
  const isLeft = index % 2 === 0;
  const { outside_title: title, outside_slogan: slogan } = cards[isLeft ? index : index - 1]!;
  if (!title) return undefined;
  return isLeft ? { title, slogan } : { title: '', slogan: '' };
}
