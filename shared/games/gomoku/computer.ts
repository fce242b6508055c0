import {
  checkWinnerOnBoard,
  DIRECTIONS,
  emptyPoints,
  getLineInfo,
  otherPlayer,
  type GomokuBoard,
  type Player,
  type Point,
} from './rules';

/** What a line is worth by its stones, with one open end and with two. */
const patterns: Readonly<Record<number, readonly [one: number, two: number]>> = {
  1: [0, 18],
  2: [90, 280],
  3: [1000, 3200],
  4: [9000, 22000],
};

function scoreLine(total: number, openEnds: number) {
  const pattern = total >= 5 ? 200000 : openEnds > 0 ? patterns[total]![openEnds - 1]! : 0;
  return pattern + 12 * openEnds;
}

const scorePointForPlayer = (board: GomokuBoard, { row, col }: Point, player: Player) =>
  DIRECTIONS.reduce((sum, [rowStep, colStep]) => {
    const { total, openEnds } = getLineInfo(board, row, col, rowStep, colStep, player);
    return sum + scoreLine(total, openEnds);
  }, 0);

function countNeighbours(board: GomokuBoard, { row, col }: Point) {
  const around = [-1, 0, 1].flatMap((down) =>
    [-1, 0, 1].map((right) => board[row + down]?.[col + right]),
  );
  return around.filter(Boolean).length;
}

const distToCenter = ({ row, col }: Point) => Math.abs(row - 7) + Math.abs(col - 7);

/** What an empty point is worth to a player. */
export const scorePoint = (board: GomokuBoard, point: Point, player: Player) =>
  scorePointForPlayer(board, point, player) +
  scorePointForPlayer(board, point, otherPlayer(player)) * 0.95 +
  (30 - distToCenter(point)) * 4 +
  countNeighbours(board, point) * 22;

/** Wins if it can, else keeps the other from winning, else takes the point that is worth most. */
export function findBestAIMove(board: GomokuBoard, player: Player = 'white'): Point | undefined {
  const points = emptyPoints(board);
  const winsFor = (one: Player) =>
    points.find(({ row, col }) => checkWinnerOnBoard(board, row, col, one));
  const decisive = winsFor(player) ?? winsFor(otherPlayer(player));
  if (decisive) return decisive;
  let best: Point | undefined;
  let bestScore = -Infinity;
  for (const point of points) {
    const score = scorePoint(board, point, player);
    if (score > bestScore) [best, bestScore] = [point, score];
  }
  return best;
}
