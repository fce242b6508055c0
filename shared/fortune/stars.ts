import { branches, pillarsOf, stems, textOf, type Chart } from './symbols';

/*
 * Tables give a star's sign for each stem (甲 to 癸) or each branch (子 to 亥), in their order; a dot
 * stands where there is none.
 */
const forStem = (table: string, stem: string) => table.charAt(stems.indexOf(stem));
const forBranch = (table: string, branch: string) => table.charAt(branches.indexOf(branch));

/** Branches that lie four apart belong together, and so share their star. */
const inThrees = (table: string) => table.repeat(3);

const EMPTY = '【空亡】';
const labels = ['年支', '月支', '日支', '时支'];

/** The special stars of a chart, each as a text that tells where it stands and what of it is void. */
export function findStars(chart: Chart, emptyBranches: string): string[] {
  const { year, month, day } = chart;
  const isEmpty = (branch: string) => emptyBranches.includes(branch);

  function onBranches(name: string, starBranches: string, isAllEmpty = false) {
    const places = pillarsOf(chart).flatMap(({ branch }, index) =>
      starBranches.includes(branch)
        ? [`${labels[index]}${isAllEmpty || isEmpty(branch) ? EMPTY : ''}`]
        : [],
    );
    return places.length > 0 && `${name}（${places.join('、')}）`;
  }
  const byDay = (name: string, table: string) =>
    onBranches(name, forBranch(table, day.branch), isEmpty(day.branch));
  const byYear = (name: string, table: string) =>
    onBranches(name, forBranch(table, year.branch), isEmpty(year.branch));
  const whole = (name: string, isThere: boolean, isVoid: boolean) =>
    isThere && `${name}${isVoid ? EMPTY : ''}`;

  const virtueMonths = monthVirtue[day.stem] ?? '';
  const stars = [
    onBranches('天乙贵人', nobleBranches[day.stem] ?? ''),
    whole('月德贵人', virtueMonths.includes(month.branch), [...virtueMonths].some(isEmpty)),
    whole(
      '天德贵人',
      forBranch('.庚丁.壬辛.甲癸.丙乙', month.branch) === day.stem,
      isEmpty(month.branch),
    ),
    whole('天赦星', textOf(day) === pardonDays[seasonOf(month.branch)], isEmpty(day.branch)),
    onBranches('文昌星', forStem('巳午申酉申酉亥子寅卯', day.stem)),
    findWonder(chart),
    findChiefs(chart),
    byDay('将星', inThrees('子酉午卯')),
    whole('金神', ['乙丑', '己巳', '癸酉'].includes(textOf(day)), isEmpty(day.branch)),
    byDay('华盖', inThrees('辰丑戌未')),
    byDay('桃花', inThrees('酉午卯子')),
    byDay('驿马', inThrees('寅亥申巳')),
    byYear('孤辰', '寅寅巳巳巳申申申亥亥亥寅'),
    byYear('寡宿', '戌戌丑丑丑辰辰辰未未未戌'),
  ];
  return stars.filter((star) => star !== false);
}

/** Branches of the noble star by the day's stem. */
const nobleBranches: Readonly<Record<string, string>> = {
  甲: '丑未',
  戊: '丑未',
  庚: '丑未',
  乙: '子申',
  己: '子申',
  丙: '亥酉',
  丁: '亥酉',
  壬: '巳卯',
  癸: '巳卯',
  辛: '寅午',
};

/** Months that have the virtue star, by the day's stem. */
const monthVirtue: Readonly<Record<string, string>> = {
  丙: '寅午戌',
  壬: '申子辰',
  甲: '亥卯未',
  庚: '巳酉丑',
};

/** Number of a month's season, from spring on, which begins with 寅. */
const seasonOf = (branch: string) => Math.floor(((branches.indexOf(branch) + 10) % 12) / 3);
const pardonDays = ['戊寅', '甲午', '戊申', '甲子'];

const wonders = [
  ['甲戊庚', '天上三奇'],
  ['壬癸辛', '地下三奇'],
  ['乙丙丁', '人中三奇'],
] as const;

/** Three stems in a row that are a wonder together. */
function findWonder(chart: Chart) {
  const row = pillarsOf(chart)
    .map(({ stem }) => stem)
    .join('');
  const wonder = wonders.find(([three]) => row.includes(three));
  return wonder !== undefined && `三奇星（${wonder[1]}）`;
}

function findChiefs({ day, month }: Chart) {
  const places = [
    ['日柱', textOf(day)],
    ['月柱', textOf(month)],
  ] as const;
  const chiefs = [
    ['天罡', ['戊戌', '庚戌']],
    ['地罡', ['庚辰', '壬辰']],
  ] as const;
  const found = chiefs.flatMap(([kind, pairs]) =>
    places.filter(([, pair]) => pairs.some((one) => one === pair)).map(([place]) => place + kind),
  );
  return found.length > 0 && `魁罡（${found.join('、')}）`;
}
