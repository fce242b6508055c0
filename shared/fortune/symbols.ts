/*
 * The signs of the Chinese calendar and how they relate. Stems and branches go round in their order;
 * an element generates the next one and controls the one after that.
 */

export const elements = '木火土金水';
export const stems = '甲乙丙丁戊己庚辛壬癸';
export const branches = '子丑寅卯辰巳午未申酉戌亥';

/** One of the four pairs of a birth chart, and of the ten-year periods. */
export interface Pillar {
  stem: string;
  branch: string;
}

type PillarName = 'year' | 'month' | 'day' | 'hour';
export type Chart = Readonly<Record<PillarName, Pillar>>;

const pillarNames = ['year', 'month', 'day', 'hour'] as const;
export const pillarsOf = (chart: Chart) => pillarNames.map((name) => chart[name]);

export const textOf = ({ stem, branch }: Pillar) => stem + branch;

/** The remainder that is never negative. */
export const modulo = (value: number, size: number) => ((value % size) + size) % size;

/** The stems within each branch, the main one first. */
const hiddenStems: Readonly<Record<string, string>> = {
  子: '癸',
  丑: '己癸辛',
  寅: '甲丙戊',
  卯: '乙',
  辰: '戊乙癸',
  巳: '丙庚戊',
  午: '丁己',
  未: '己丁乙',
  申: '庚壬戊',
  酉: '辛',
  戌: '戊辛丁',
  亥: '壬甲',
};

export const hiddenStemsOf = (branch: string) => hiddenStems[branch] ?? '';

/** Yang (1) or yin (-1), with an element. */
export interface ElementAttr {
  polarity: 1 | -1;
  /** Its number in `elements`. */
  element: number;
}

export function getStemAttr(stem: string): ElementAttr {
  const index = stems.indexOf(stem);
  return { polarity: index % 2 === 0 ? 1 : -1, element: Math.floor(index / 2) };
}

/** A branch is what its main hidden stem is. */
export const getBranchAttr = (branch: string) => getStemAttr(hiddenStemsOf(branch).charAt(0));

export const formatPolarity = (polarity: number) => (polarity > 0 ? '阳' : '阴');

export const formatAttr = ({ polarity, element }: ElementAttr) =>
  formatPolarity(polarity) + elements.charAt(element);

/** Place of a pair in the cycle of sixty. */
export const cycleIndex = ({ stem, branch }: Pillar) =>
  modulo(6 * stems.indexOf(stem) - 5 * branches.indexOf(branch), 60);

export const cyclePillar = (index: number): Pillar => ({
  stem: stems.charAt(modulo(index, 10)),
  branch: branches.charAt(modulo(index, 12)),
});

/** The two branches that the ten pairs around a day's pillar don't reach. */
export function getEmptyBranch({ day }: Chart): string {
  const index = cycleIndex(day);
  const next = index - (index % 10) + 10;
  return cyclePillar(next).branch + cyclePillar(next + 1).branch;
}

/** How two branches of a chart get on; "" when they have nothing to do with each other. */
export function getBranchRelation(one: string, other: string): string {
  const [a, b] = [branches.indexOf(one), branches.indexOf(other)];
  if (Math.abs(a - b) === 6) return '六冲';
  if ((a + b) % 12 === 1) return '六合';
  return (a + b) % 12 === 7 ? '六害' : '';
}

const stages = ['长生', '沐浴', '冠带', '临官', '帝旺', '衰', '病', '死', '墓', '绝', '胎', '养'];

/** The branch at which each stem begins its twelve stages, in the order of stems. */
const birthBranches = '亥午寅酉寅酉巳子申卯';

/** The stage of its life that a stem has reached at a branch. Yin stems go backwards. */
export function stageOf(stem: string, branch: string): string {
  const start = branches.indexOf(birthBranches.charAt(stems.indexOf(stem)));
  const way = branches.indexOf(branch) - start;
  return stages[modulo(way * getStemAttr(stem).polarity, 12)] ?? '';
}
