import type { CalendarDay } from '@/core/dates';
import { nearestTerm } from './calendar';
import {
  cycleIndex,
  cyclePillar,
  formatAttr,
  formatPolarity,
  getBranchAttr,
  getBranchRelation,
  getStemAttr,
  modulo,
  pillarsOf,
  stageOf,
  textOf,
  type Chart,
  type ElementAttr,
} from './symbols';

export type Sex = 'male' | 'female';

interface Years {
  /** First and last age, counted in the Chinese way: a child is born at the age of 1. */
  startAge: number;
  endAge: number;
  startFateDate: CalendarDay;
  endFateDate: CalendarDay;
}

/** The five years that a period's stem or its branch rules. */
export interface FateHalf extends Years {
  pillarsText: string;
  attr: ElementAttr;
  /** How its element and that of the day's stem get on, who is meant, and the name of such a time. */
  relationText: string;
  relationFulltext: string;
  fateName: string;
}

/** Ten years of a life. */
export interface FatePeriod extends Years {
  pillarsText: string;
  fateZodiac: string;
  fateIsDropEmpty: boolean;
  fateBranchRelations: readonly string[];
  frontHalfFate: FateHalf;
  backHalfFate: FateHalf;
}

/** Whether the periods follow the months after the birth (1) or go back before it (-1). */
export const getFateDirection = (sex: Sex, yearStem: string) =>
  getStemAttr(yearStem).polarity === (sex === 'male' ? 1 : -1) ? 1 : -1;

/**
 * How an element gets on with that of oneself: "{1}" is the element, "{2}" oneself. The names of
 * such a time are for the opposite polarity and for the same one.
 */
const relations = [
  { text: '{1}同{2}', whom: '同我', fates: ['劫财运', '比肩运'] },
  { text: '{1}生{2}', whom: '生我', fates: ['正印运', '偏印运'] },
  { text: '{1}克{2}', whom: '克我', fates: ['正官运', '七煞运'] },
  { text: '{1}被{2}克', whom: '我克', fates: ['正财运', '偏财运'] },
  { text: '{1}被{2}生', whom: '我生', fates: ['伤官运', '食神运'] },
] as const;

export function compareAttrs(attr: ElementAttr, self: ElementAttr) {
  const { text, whom, fates } = relations[modulo(self.element - attr.element, 5)]!;
  const isSame = attr.polarity === self.polarity;
  return {
    relationText: text.replace('{1}', formatAttr(attr)).replace('{2}', formatAttr(self)),
    relationFulltext: `${isSame ? '同性' : '异性'}${whom}`,
    fateName: fates[isSame ? 1 : 0],
  };
}

const PERIODS = 9;
const places = ['与年支', '与月支', '与日支', '与时支'];

/** The ten-year periods of a life, and in words how they are counted. */
export function countFate(
  birth: CalendarDay,
  hour: number,
  sex: Sex,
  chart: Chart,
  emptyBranches: string,
) {
  const direction = getFateDirection(sex, chart.year.stem);
  const way = direction > 0 ? '顺' : '逆';
  const term = nearestTerm(birth, hour, direction);
  const firstAge = Math.round(term.days / 3);
  const year = formatPolarity(getStemAttr(chart.year.stem).polarity);
  const fateDirectionText = [
    `排运方向：${year}年生${sex === 'male' ? '男' : '女'}命，${way}排`,
    `从生日${way}排数到节气${term.name}，共${term.days}天，起运岁数是虚${firstAge}岁`,
  ].join('\n');

  // A year of life begins on 4 February, about when spring does.
  const isBeforeSpring = birth.month === 1 || (birth.month === 2 && birth.day < 4);
  const firstYear = birth.year - (isBeforeSpring ? 1 : 0);
  const years = (startAge: number, endAge: number): Years => ({
    startAge,
    endAge,
    startFateDate: startAge === 1 ? birth : { year: firstYear + startAge - 1, month: 2, day: 4 },
    endFateDate: { year: firstYear + endAge, month: 2, day: 3 },
  });

  const self = getStemAttr(chart.day.stem);
  const half = (startAge: number, pillarsText: string, attr: ElementAttr): FateHalf => ({
    ...years(startAge, startAge + 4),
    pillarsText,
    attr,
    ...compareAttrs(attr, self),
  });

  const fatePeriods = Array.from({ length: PERIODS }, (_, index): FatePeriod => {
    const startAge = firstAge + 10 * index;
    const pillar = cyclePillar(cycleIndex(chart.month) + (index + 1) * direction);
    const { stem, branch } = pillar;
    return {
      ...years(startAge, startAge + 9),
      pillarsText: textOf(pillar),
      fateZodiac: stageOf(chart.day.stem, branch),
      fateIsDropEmpty: emptyBranches.includes(branch),
      fateBranchRelations: pillarsOf(chart).flatMap((own, place) => {
        const relation = getBranchRelation(own.branch, branch);
        return relation ? [`${places[place]}${relation}`] : [];
      }),
      frontHalfFate: half(startAge, stem, getStemAttr(stem)),
      backHalfFate: half(startAge + 5, branch, getBranchAttr(branch)),
    };
  });
  return { fateDirectionText, fatePeriods };
}
