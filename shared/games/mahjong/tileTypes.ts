import { chance, shuffled } from '@/core/device/chance';

/**
 * A tile of the set. Types 0 to 8 are characters, 9 to 17 dots, 18 to 26 bamboo, each from one to
 * nine; then come the honours.
 */
export interface MahjongTile {
  id: number;
  type: number;
}

const TYPES = 34;
export const HONOURS = [...'东南西北中发白'];
const SUITS = [...'万筒条'];

export const isHonour = (type: number) => type >= 27;

/** A tile's name in texts, such as "5筒". */
export const labelForType = (type: number) =>
  isHonour(type) ? HONOURS[type - 27]! : `${(type % 9) + 1}${SUITS[Math.floor(type / 9)]}`;

/** All 136 tiles, shuffled. */
export const buildDeck = (random = chance): MahjongTile[] =>
  shuffled(
    Array.from({ length: TYPES * 4 }, (_, index) => ({ id: index + 1, type: index >> 2 })),
    random,
  );

export const sortTiles = (tiles: readonly MahjongTile[]) =>
  [...tiles].sort((one, other) => one.type - other.type || one.id - other.id);

export function tilesToCounts(tiles: readonly MahjongTile[]): number[] {
  const counts = Array.from({ length: TYPES }, () => 0);
  for (const { type } of tiles) counts[type]!++;
  return counts;
}

export const typeCountInHand = (hand: readonly MahjongTile[], type: number) =>
  hand.filter((tile) => tile.type === type).length;

/** The tiles without the first few of a type. */
export function removeByType(tiles: readonly MahjongTile[], type: number, count: number) {
  let left = count;
  return tiles.filter((tile) => tile.type !== type || left-- <= 0);
}

/** Whether counted tiles split into threes of a kind and runs. The counts end as they began. */
export function canMeldAll(counts: number[], memo: Map<string, boolean>): boolean {
  const key = counts.join();
  const known = memo.get(key);
  if (known !== undefined) return known;
  const type = counts.findIndex((count) => count > 0);
  const without = (types: readonly number[]) => {
    for (const one of types) counts[one]!--;
    const isSplit = canMeldAll(counts, memo);
    for (const one of types) counts[one]!++;
    return isSplit;
  };
  const startsRun =
    !isHonour(type) && type % 9 <= 6 && counts[type + 1]! > 0 && counts[type + 2]! > 0;
  const answer =
    type < 0 ||
    (counts[type]! >= 3 && without([type, type, type])) ||
    (startsRun && without([type, type + 1, type + 2]));
  memo.set(key, answer);
  return answer;
}

/** Whether a hand wins: it is a pair, and all else threes of a kind and runs. */
export function canHu(tiles: readonly MahjongTile[]): boolean {
  if (tiles.length % 3 !== 2) return false;
  const counts = tilesToCounts(tiles);
  return counts.some((count, type) => {
    if (count < 2) return false;
    counts[type]! -= 2;
    const isWhole = canMeldAll(counts, new Map());
    counts[type]! += 2;
    return isWhole;
  });
}

export type ChiPair = readonly [number, number];

/** The pairs of a hand that make a run with a discarded tile. */
export function getChiOptions(hand: readonly MahjongTile[], type: number): ChiPair[] {
  if (isHonour(type)) return [];
  const rank = type % 9;
  const holds = (one: number) => hand.some((tile) => tile.type === one);
  const pairs: [boolean, ChiPair][] = [
    [rank >= 2, [type - 2, type - 1]],
    [rank >= 1 && rank <= 7, [type - 1, type + 1]],
    [rank <= 6, [type + 1, type + 2]],
  ];
  return pairs.flatMap(([isInSuit, pair]) => (isInSuit && pair.every(holds) ? [pair] : []));
}
