import { chance, oneOf } from '@/core/device/chance';
import { isHonour, tilesToCounts, type MahjongTile } from './tileTypes';

/** How lonely a type is among the tiles of a hand; the loneliest goes first. */
function scoreType(counts: readonly number[], type: number): number {
  const count = counts[type]!;
  if (isHonour(type)) return count === 1 ? 1.4 : count === 2 ? -1 : -2.2;
  const rank = type % 9;
  const has = (step: number) =>
    rank + step >= 0 && rank + step <= 8 && counts[type + step]! > 0 ? 1 : 0;
  return (
    (count >= 2 ? -2.2 : 0) +
    (count >= 3 ? -2.6 : 0) -
    1.1 * (has(-1) + has(1)) -
    0.5 * (has(-2) + has(2)) +
    (rank === 0 || rank === 8 ? 0.35 : 0)
  );
}

/** The tile that a computer seat discards. It looks at nothing but its own hand. */
export function pickAIDiscardTileId(hand: readonly MahjongTile[], random = chance): number {
  const counts = tilesToCounts(hand);
  let best = -1;
  let bestScore = -Infinity;
  counts.forEach((count, type) => {
    const score = count > 0 ? scoreType(counts, type) : -Infinity;
    if (score > bestScore) [best, bestScore] = [type, score];
  });
  return oneOf(
    hand.filter(({ type }) => type === best),
    random,
  )!.id;
}
