import { SolarTime, type SixtyCycle } from 'tyme4ts';
import type { CalendarDay } from '@/core/dates';
import type { Chart, Pillar } from './symbols';

/** Years for which the moments of the solar terms were compared with published tables. */
export const FIRST_YEAR = 1900;
export const LAST_YEAR = 2100;

/* Hours are read as those of a clock in China, whatever the device's time zone. */
const momentOf = ({ year, month, day }: CalendarDay, hour: number) =>
  SolarTime.fromYmdHms(year, month, day, hour, 0, 0);

const pillar = (pair: SixtyCycle): Pillar => ({
  stem: pair.getHeavenStem().getName(),
  branch: pair.getEarthBranch().getName(),
});

export function chartOf(day: CalendarDay, hour: number): Chart {
  const chart = momentOf(day, hour).getLunarHour().getEightChar();
  return {
    year: pillar(chart.getYear()),
    month: pillar(chart.getMonth()),
    day: pillar(chart.getDay()),
    hour: pillar(chart.getHour()),
  };
}

const DAY_SECONDS = 86_400;

/**
 * The term that begins the month before a birth (-1) or after it (1), and how many whole days lie
 * between it and the midnight at which the day of birth began.
 */
export function nearestTerm(day: CalendarDay, hour: number, direction: 1 | -1) {
  const present = momentOf(day, hour).getTerm();
  const last = present.isJie() ? present : present.next(-1);
  const term = direction > 0 ? last.next(2) : last;
  const seconds = term.getJulianDay().getSolarTime().subtract(momentOf(day, 0));
  return { name: term.getName(), days: Math.floor(Math.abs(seconds) / DAY_SECONDS) };
}
