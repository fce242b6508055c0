import { chance, oneOf, shuffled } from '@/core/device/chance';
import {
  applyMove,
  checkGameOverOnBoard,
  getAllLegalMoves,
  isOf,
  PIECE_VALUES,
  pieceAt,
  type ChessBoard,
  type ChessMove,
  type Side,
} from './rules';

export const AI_LEVELS = ['简单', '中等', '难'] as const;
export type AiLevel = (typeof AI_LEVELS)[number];

/** How long the computer seems to think before it moves, in ms. */
export const REPLY_DELAYS: Readonly<Record<AiLevel, number>> = { 简单: 240, 中等: 320, 难: 430 };

/** A computer player at work: it pauses after each move it has weighed, and answers in the end. */
export type Thinking = Generator<void, ChessMove | undefined>;

const valueOf = (code: string) => PIECE_VALUES[code.toLowerCase()] ?? 0;

/** How near a column is to the middle, from 0 to 4. */
const centreOf = (col: number) => 4 - Math.abs(col - 4);

const capturedBy = (board: ChessBoard, { toRow, toCol }: ChessMove) => pieceAt(board, toRow, toCol);

export function evaluateMoveMedium(
  board: ChessBoard,
  move: ChessMove,
  side: Side,
  random = chance,
): number {
  const piece = pieceAt(board, move.fromRow, move.fromCol);
  const advance = side === 'black' ? move.toRow - move.fromRow : move.fromRow - move.toRow;
  const bonus = piece.toLowerCase() === 'p' ? advance * 6 : centreOf(move.toCol) * 1.5;
  const after = applyMove(board, move);
  const answers = getAllLegalMoves(after, side === 'black' ? 'red' : 'black');
  const threat = Math.max(0, ...answers.map((answer) => valueOf(capturedBy(after, answer))));
  const noise = random() - 0.5;
  return valueOf(capturedBy(board, move)) * 1.25 + bonus - threat * 0.85 + noise * 8;
}

/** What a position is worth to a side. */
export function evaluateBoardForAI(board: ChessBoard, side: Side): number {
  let total = 0;
  board.forEach((cells, row) =>
    cells.forEach((code, col) => {
      if (!code) return;
      const advance = code === 'p' ? 9 - row : row;
      const place =
        code.toLowerCase() === 'p' ? advance * 5 + centreOf(col) * 1.2 : centreOf(col) * 0.8;
      total += (valueOf(code) + place) * (isOf(side, code) ? 1 : -1);
    }),
  );
  return total;
}

/** Takes something if it can, whatever it is. */
export function pickAIMoveEasy(board: ChessBoard, random = chance): ChessMove | undefined {
  const moves = getAllLegalMoves(board, 'black');
  const captures = moves.filter((move) => capturedBy(board, move));
  return oneOf(captures.length > 0 ? captures : moves, random);
}

/** Looks one move ahead. */
export function pickAIMoveMedium(board: ChessBoard, random = chance): ChessMove | undefined {
  let best: ChessMove | undefined;
  let bestScore = -Infinity;
  for (const move of shuffled(getAllLegalMoves(board, 'black'), random)) {
    const score = evaluateMoveMedium(board, move, 'black', random);
    if (score > bestScore) [best, bestScore] = [move, score];
  }
  return best;
}

/** The worst that red can make of a position, weighed only until it is no better than `enough`. */
function worstAnswer(after: ChessBoard, enough: number): number {
  const answers = getAllLegalMoves(after, 'red');
  if (answers.length === 0) return evaluateBoardForAI(after, 'black');
  let worst = Infinity;
  for (const answer of answers) {
    const next = applyMove(after, answer);
    const { blackKingAlive } = checkGameOverOnBoard(next);
    worst = Math.min(worst, blackKingAlive ? evaluateBoardForAI(next, 'black') : -999999);
    if (worst <= enough) break;
  }
  return worst;
}

/**
 * Looks two moves ahead. A move whose worst answer falls to the best total so far is weighed no
 * further, but still scored with what was found: that is how this level plays, not only a short cut.
 */
export function* thinkHard(board: ChessBoard, random = chance): Thinking {
  const moves = getAllLegalMoves(board, 'black');
  let best = moves[0];
  let bestScore = -Infinity;
  for (const move of moves) {
    const after = applyMove(board, move);
    if (!checkGameOverOnBoard(after).redKingAlive) return move;
    const total =
      worstAnswer(after, bestScore) + evaluateMoveMedium(board, move, 'black', random) * 0.35;
    if (total > bestScore) [best, bestScore] = [move, total];
    yield;
  }
  return best;
}

/** Starts a level's player on a position. */
export function* startThinking(level: AiLevel, board: ChessBoard): Thinking {
  if (level === '难') return yield* thinkHard(board);
  return level === '简单' ? pickAIMoveEasy(board) : pickAIMoveMedium(board);
}
