/*
 * Checks the calculation with worked births and charts. Some tests go through calcBazi and so
 * cover the path from a day and slot to the finished texts; others call a single rule, with charts
 * written out as text. The expected texts are literal, so a change of wording, order or
 * punctuation fails here just as a wrong result does.
 */
import { describe, expect, it, test } from 'vitest';
import { calcBazi, readElements } from './baziReading';
import { compareAttrs } from './fatePeriods';
import { getBaziDiagramScale } from './diagram';
import { findStars } from './stars';
import { branches, getBranchRelation, getEmptyBranch, getStemAttr, type Chart } from './symbols';
import { firstReading, getElementsPosition } from './tallies';

/**
 * Months count from 1, unlike those of Date: 5 is May.
 */
const day = (year: number, month: number, date: number) => ({ year, month, day: date });

/** A chart written as its four pairs: 丁亥 壬寅 丁丑 己酉. */
function chart(text: string): Chart {
  // Each pair is taken apart by character, so 丁亥 gives the stem 丁 and the branch 亥. A missing
  // character becomes an empty string.
  const [year, month, date, hour] = text
    .split(' ')
    .map(([stem = '', branch = '']) => ({ stem, branch }));
  // Needs four pairs. With three the hour would be undefined, and the error would appear only
  // where it is used.
  return { year: year!, month: month!, day: date!, hour: hour! };
}
/**
 * The void branches come from the same chart, as in calcBazi, because they decide which stars are
 * marked 【空亡】.
 */
const starsOf = (text: string) => findStars(chart(text), getEmptyBranch(chart(text)));

describe('a man born on 15 May 1990 between nine and eleven', () => {
  // Worked out once while the tests are collected and shared by all three, so none of them may
  // change it.
  const reading = calcBazi(day(1990, 5, 15), 5, 'male');

  // The first counts add up to 8, one for each stem and branch: 庚辛庚辛 are the 4 of metal, 午巳巳 the 3
  // of fire, 辰 the 1 of earth. The list starts with the element of the day and goes on in the
  // order in which the elements generate each other.
  test('has this report', () => {
    expect(reading.dayMasterText).toBe('庚金');
    expect(reading.reportText.split('\n')).toEqual([
      '八字：庚午 辛巳 庚辰 辛巳',
      '本命：阳金',
      '本气：4个金、0个水、0个木、3个火、1个土',
      '杂气：2个金、1个水、1个木、0个火、3个土',
      '冲合：无',
      '空亡：申酉',
      '神煞：月德贵人【空亡】、魁罡（日柱地罡）、华盖（日支）、寡宿（日支）',
    ]);
  });

  // Three days to the term stand for one year, so 22 days give the age 7. The year of birth counts
  // as age 1, which puts age 7 in 1996.
  test('has these periods', () => {
    expect(reading.fateDirectionText.split('\n')).toEqual([
      '排运方向：阳年生男命，顺排',
      '从生日顺排数到节气芒种，共22天，起运岁数是虚7岁',
    ]);
    expect(reading.fatePeriods).toHaveLength(9);
    const [first, second, third] = reading.fatePeriods;
    // Only the fields named here are compared. The halves must meet without a gap: one ends on 3
    // February 2001, the other begins on the 4th.
    expect(first).toMatchObject({
      startAge: 7,
      endAge: 16,
      startFateDate: day(1996, 2, 4),
      endFateDate: day(2006, 2, 3),
      pillarsText: '壬午',
      fateZodiac: '沐浴',
      fateIsDropEmpty: false,
      fateBranchRelations: [],
      frontHalfFate: {
        endAge: 11,
        endFateDate: day(2001, 2, 3),
        relationText: '阳水被阳金生',
        relationFulltext: '同性我生',
        fateName: '食神运',
      },
      backHalfFate: {
        startAge: 12,
        startFateDate: day(2001, 2, 4),
        relationText: '阴火克阳金',
        relationFulltext: '异性克我',
        fateName: '正官运',
      },
    });
    expect(second).toMatchObject({
      fateZodiac: '冠带',
      fateBranchRelations: ['与年支六合'],
      frontHalfFate: { fateName: '伤官运' },
      backHalfFate: { fateName: '正印运' },
    });
    // 申 is one of the void branches 申酉. It pairs with 巳, which stands in both month and hour,
    // hence two relations.
    expect(third).toMatchObject({
      pillarsText: '甲申',
      fateIsDropEmpty: true,
      fateBranchRelations: ['与月支六合', '与时支六合'],
      frontHalfFate: { fateName: '偏财运' },
      backHalfFate: { relationFulltext: '同性同我', fateName: '比肩运' },
    });
  });

  test('has a diagram that is made smaller to fit', () => {
    // Three decimals mean a difference below 0.0005. The tallies shown before any reading leave
    // room enough for the full scale, on a narrow width and on a wide one.
    expect(getBaziDiagramScale(reading.elementTallies, 390)).toBeCloseTo(0.792, 3);
    expect(getBaziDiagramScale(firstReading.elementTallies, 390)).toBe(1.08);
    expect(getBaziDiagramScale(firstReading.elementTallies, 668, 1, 1.1)).toBe(1.1);
  });
});

// Slots 12 and 0 have to agree in the whole reading, so the late hour must not move the birth to
// the next day's pillar.
it('reads the last hour of a day as its first, and the elements as the report has them', () => {
  const birth = day(2001, 1, 3);
  expect(calcBazi(birth, 12, 'female')).toEqual(calcBazi(birth, 0, 'female'));
  expect(calcBazi(birth, 4, 'male')).toMatchObject(readElements(birth, 4));
});

// Each row holds the day, slot, sex, term, days and starting age. Slot 7 lies after 10:14, in the
// new yang year, where a man counts forwards and a woman backwards. Slot 2 still belongs to the
// old yin year, where a woman counts forwards and meets the term on the same day.
test.each([
  // Spring began on 4 February 1990 at 10:14.
  ['a few hours after a term, forwards', day(1990, 2, 4), 7, 'male', '惊蛰', 30, 10],
  ['a few hours after a term, backwards', day(1990, 2, 4), 7, 'female', '立春', 0, 0],
  ['a few hours before a term, forwards', day(1990, 2, 4), 2, 'female', '立春', 0, 0],
  ['a few days before a term', day(1990, 2, 1), 2, 'female', '立春', 3, 1],
] as const)('counts the days to a term: %s', (_, birth, slot, sex, term, days, age) => {
  const { fateDirectionText, fatePeriods } = calcBazi(birth, slot, sex);
  expect(fateDirectionText).toContain(`数到节气${term}，共${days}天，起运岁数是虚${age}岁`);
  expect(fatePeriods[0]!.startAge).toBe(age);
});

// Age 1 would have begun on 4 February 1989, before this birth, so the birthday takes its place.
// The end is not moved: ages 1 to 10 still close on 3 February 1999.
it('begins a life on its birthday, and every other year of life on 4 February', () => {
  const early = calcBazi(day(1990, 2, 1), 2, 'female').fatePeriods[0]!;
  expect(early.startFateDate).toEqual(day(1990, 2, 1));
  expect(early.frontHalfFate.startFateDate).toEqual(day(1990, 2, 1));
  expect(early.endFateDate).toEqual(day(1999, 2, 3));
  const atTerm = calcBazi(day(1990, 2, 4), 2, 'female').fatePeriods[0]!;
  expect([atTerm.startAge, atTerm.endAge, atTerm.startFateDate]).toEqual([0, 9, day(1989, 2, 4)]);
});

it('knows how branches get on, whichever is named first', () => {
  // Keeps the second character of each relation, such as 合 from 六合, and a dot where there is none.
  // In the row of 子 this puts 合 under 丑, 冲 under 午 and 害 under 未.
  const table = [...branches].map((one) =>
    [...branches].map((other) => getBranchRelation(one, other).charAt(1) || '.').join(''),
  );
  expect(table[0]).toBe('.合....冲害....');
  expect(table[5]).toBe('..害.....合..冲');
  // Compares each cell with its mirror image, so the order of the two arguments must not matter.
  table.forEach((row, one) =>
    [...row].forEach((relation, other) => expect(table[other]![one]).toBe(relation)),
  );
});

// In the first chart the day 丁丑 leaves 申酉 void. The hour's branch is 酉, so each star found there
// carries the mark.
test.each([
  [
    '丁亥 壬寅 丁丑 己酉',
    '天乙贵人（年支、时支【空亡】）、天德贵人、文昌星（时支【空亡】）、将星（时支【空亡】）、华盖（日支）、驿马（年支）、孤辰（月支）',
  ],
  ['甲子 庚戌 庚戌 丙子', '魁罡（日柱天罡、月柱天罡）、华盖（月支、日支）、寡宿（月支、日支）'],
  ['甲子 戊辰 庚午 丙子', '三奇星（天上三奇）、将星（日支）'],
  ['庚子 戊寅 甲子 甲子', '将星（年支、日支、时支）、驿马（月支）、孤辰（月支）'],
])('finds the stars of %s', (text, stars) => {
  expect(starsOf(text).join('、')).toBe(stars);
});

// One's own side is the second argument. The stems alternate between yang and yin, so each element
// gives two names, first the one for the same polarity as 甲.
it('names the relation of two elements from one’s own side', () => {
  const name = (one: string, self: string) =>
    compareAttrs(getStemAttr(one), getStemAttr(self)).fateName;
  expect([...'甲乙丙丁戊己庚辛壬癸'].map((stem) => name(stem, '甲'))).toEqual([
    '比肩运',
    '劫财运',
    '食神运',
    '伤官运',
    '偏财运',
    '正财运',
    '七煞运',
    '正官运',
    '偏印运',
    '正印运',
  ]);
});

// Row n has n + 1 places, and a star marks a hidden counter. Six rows hold 21, so the 22nd goes to
// column 6 of the last row, one beyond its usual 0 to 5.
it('fills the rows of a pile from their middle, and goes on in the last one', () => {
  const places = (normal: number, hidden: number) =>
    getElementsPosition(normal, hidden).map(
      ({ rowIndex, colIndex, elementType }) => `${rowIndex}/${colIndex}${elementType ? '*' : ''}`,
    );
  expect(places(3, 2)).toEqual(['0/0', '1/1', '1/0', '2/1*', '2/2*']);
  expect(places(0, 0)).toEqual([]);
  expect(places(22, 0).slice(-7)).toEqual(['5/3', '5/2', '5/4', '5/1', '5/5', '5/0', '5/6']);
});
