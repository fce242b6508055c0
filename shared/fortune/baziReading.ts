import type { CalendarDay } from '@/core/dates';
import { chartOf } from './calendar';
import { countFate, type FatePeriod, type Sex } from './fatePeriods';
import { hourOfSlot } from './slots';
import { findStars } from './stars';
import {
  formatAttr,
  getBranchRelation,
  getEmptyBranch,
  getStemAttr,
  pillarsOf,
  textOf,
  type Chart,
} from './symbols';
import { countElements, type ElementReading } from './tallies';

/** All that the page shows about a birth. Its texts are in simplified Chinese. */
export interface BaziReading extends ElementReading {
  chart: Chart;
  /** The two branches that are void for the day of birth. */
  emptyBranches: string;
  reportText: string;
  fateDirectionText: string;
  fatePeriods: readonly FatePeriod[];
}

const places = ['年支', '月支', '日支', '时支'];

/** Each pair of branches that get on in some way, the year's with the month's first. */
const relationsIn = (chart: Chart) =>
  pillarsOf(chart).flatMap((one, index, all) =>
    all.slice(index + 1).flatMap((other, distance) => {
      const relation = getBranchRelation(one.branch, other.branch);
      return relation ? [`${places[index]}和${places[index + 1 + distance]}${relation}`] : [];
    }),
  );

const list = (texts: readonly string[]) => texts.join('、') || '无';

/** The reading of a birth on a day, in one of the slots of two hours. */
export function calcBazi(birthDate: CalendarDay, hourSlot: number, sex: Sex): BaziReading {
  const hour = hourOfSlot(hourSlot);
  const chart = chartOf(birthDate, hour);
  const emptyBranches = getEmptyBranch(chart);
  const counted = countElements(chart);
  const counts = (kind: 'normal' | 'hidden') =>
    list(counted.elementTallies.map((tally) => `${tally[kind]}个${tally.text}`));
  const reportText = [
    `八字：${pillarsOf(chart).map(textOf).join(' ')}`,
    `本命：${formatAttr(getStemAttr(chart.day.stem))}`,
    `本气：${counts('normal')}`,
    `杂气：${counts('hidden')}`,
    `冲合：${list(relationsIn(chart))}`,
    `空亡：${emptyBranches}`,
    `神煞：${list(findStars(chart, emptyBranches))}`,
  ].join('\n');
  return {
    ...counted,
    chart,
    emptyBranches,
    reportText,
    ...countFate(birthDate, hour, sex, chart, emptyBranches),
  };
}

/** The elements around a birth, as the same reading has them. */
export const readElements = (birthDate: CalendarDay, hourSlot: number): ElementReading =>
  countElements(chartOf(birthDate, hourOfSlot(hourSlot)));
