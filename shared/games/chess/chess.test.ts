/*
 * Checks the rules of chess, the computer's choices, the steps of a game and the measures of the
 * board, all without drawing anything. Positions are written as short strings and moves are turned
 * back into strings, so a case fits on one line. Small letters are red pieces and capitals black
 * ones; row 0 is black's end and row 9 red's. Where a test needs the computer's choice to be
 * repeatable, it passes in the draw as a function.
 */
import { expect, it, test } from 'vitest';
import {
  evaluateMoveMedium,
  pickAIMoveEasy,
  pickAIMoveMedium,
  thinkHard,
  type Thinking,
} from './computer';
import { handlePointPress, playMove, restartGame, selectLevel, startGame } from './game';
import { computeBoardMetrics } from './measures';
import {
  applyMove,
  getAllLegalMoves,
  INITIAL_BOARD,
  isValidMoveForBoard,
  PIECE_VALUES,
  pieceAt,
  type ChessBoard,
  type ChessMove,
} from './rules';

/** A board with these pieces alone, each written as its code, row and column: "k94". */
function boardOf(pieces: string): ChessBoard {
  // The starting board lends only its rows and columns. `map` builds new arrays, so filling them
  // leaves the shared constant alone.
  const board = INITIAL_BOARD.map((row) => row.map(() => ''));
  // Each word is taken apart by character, which is enough because rows and columns have one
  // digit: "k94" puts k on row 9, column 4.
  for (const [code, row, col] of pieces.split(' ')) board[Number(row)]![Number(col)] = code!;
  return board;
}

const written = ({ fromRow, fromCol, toRow, toCol }: ChessMove) =>
  `${fromRow}${fromCol} ${toRow}${toCol}`;

/** Where the piece on a point may go. */
function targets(board: ChessBoard, row: number, col: number) {
  // Capitals sort before 'a', so they count as black. The point should hold a piece: an empty one
  // counts as black too and simply yields no goals.
  const side = pieceAt(board, row, col) < 'a' ? 'black' : 'red';
  return getAllLegalMoves(board, side)
    .filter(({ fromRow, fromCol }) => fromRow === row && fromCol === col)
    .map(({ toRow, toCol }) => `${toRow}${toCol}`)
    .join(' ');
}

// The 44 are 5 moves by pawns, 24 by cannons, 4 each by chariots, horses and elephants, 2 by
// advisors and 1 by the king.
it('gives each side 44 first moves, in their fixed order', () => {
  const black = getAllLegalMoves(INITIAL_BOARD, 'black');
  expect(black.slice(0, 5).map(written)).toEqual(['00 10', '00 20', '01 20', '01 22', '02 20']);
  expect([black.length, getAllLegalMoves(INITIAL_BOARD, 'red').length]).toEqual([44, 44]);
});

// Each case has a name, the pieces and the expected goals. The piece under test must be written
// first, as its row and column are read from the second and third characters. The goals must stand
// in the order in which the moves are generated.
test.each([
  ['a pawn before the river', 'p64', '54'],
  ['a pawn beyond it', 'p44', '34 43 45'],
  ['a pawn on its last row', 'p04', '03 05'],
  ['a black pawn beyond the river', 'P54', '53 55 64'],
  ['an elephant at the river, one eye held', 'e52 P63', '70'],
  ['a black elephant at the river', 'E42', '20 24'],
  ['a horse with a leg held', 'h94 p84', '82 86'],
  ['a king that sees the other', 'k74 K04', '04 73 75 84'],
  ['a king whose view is held', 'k74 K04 P34', '73 75 84'],
  ['an advisor on the edge of its palace', 'a93', '84'],
  ['a cannon before one screen and two', 'c90 p70 R50 R30 p91 p92 R93', '50 80'],
  ['a chariot between pieces', 'r90 p70 P92', '80 91 92'],
])('%s goes where it may', (_, pieces, expected) => {
  // Take the cannon on 90. Up the column it slides to 80, then jumps the pawn on 70 and takes the
  // chariot on 50; the one on 30 lies behind a second screen. Along the row, the pawn on 91 is its
  // screen, but the next piece is its own, so nothing can be taken there.
  const board = boardOf(pieces);
  expect(targets(board, Number(pieces[1]), Number(pieces[2]))).toBe(expected);
});

it('lets kings face each other, and leaves a board as it was', () => {
  const board = boardOf('k94 r54 K04');
  // The chariot leaves the column between the two kings, and the move still counts as valid.
  expect(isValidMoveForBoard(board, 'red', 5, 4, 5, 0)).toBe(true);
  // The result is dropped on purpose: what counts is that the board passed in still equals a fresh
  // one.
  applyMove(board, { fromRow: 5, fromCol: 4, toRow: 5, toCol: 0 });
  expect(board).toEqual(boardOf('k94 r54 K04'));
});

/**
 * `thinkHard` works in steps, and this runs them all at once. What the steps yield is ignored; the
 * chosen move is the generator's return value, which comes with `done`.
 */
function finish(thinking: Thinking) {
  let step = thinking.next();
  while (!step.done) step = thinking.next();
  return step.value;
}

const middle = () => 0.5;

it('threatens something after each of the computer’s first moves', () => {
  const threats = getAllLegalMoves(INITIAL_BOARD, 'black').map((move) => {
    const after = applyMove(INITIAL_BOARD, move);
    // These are red's answers, so each figure is the most valuable piece black could lose next.
    // Goals without a piece count as 0.
    const taken = getAllLegalMoves(after, 'red').map(({ toRow, toCol }) =>
      pieceAt(after, toRow, toCol).toLowerCase(),
    );
    return Math.max(...taken.map((code) => PIECE_VALUES[code] ?? 0));
  });
  // 42 and 2 make up all 44 first moves, so none of them leaves red without something to take.
  expect(threats.filter((threat) => threat === 300)).toHaveLength(42);
  expect(threats.filter((threat) => threat === 350)).toHaveLength(2);
});

it('plays each level by its own rule', () => {
  // A chariot can take a pawn, an advisor and the king.
  const board = boardOf('K03 R44 p40 a54 k94');
  expect(written(pickAIMoveEasy(board, () => 0)!)).toBe('44 40');
  // Without the advisor on 54, the column from the chariot down to the king is open.
  const open = boardOf('K03 R44 p40 k94');
  // Draws from low to high, to show that taking the king doesn't hang on chance.
  for (const draw of [0, 0.3, 0.99]) {
    expect(written(pickAIMoveMedium(open, () => draw)!)).toBe('44 94');
  }
  expect(written(finish(thinkHard(open, middle))!)).toBe('44 94');
  // Black has no piece here and so no move, which both levels answer with undefined.
  expect(pickAIMoveEasy(boardOf('k94'))).toBeUndefined();
  expect(finish(thinkHard(boardOf('k94')))).toBeUndefined();
});

it('weighs a move no further than the best one so far, which decides some positions', () => {
  const board = boardOf('H01 A05 E06 C12 K14 A25 R27 H28 C38 R40 E42 P44 P55 r63 P71 e74 k95 e96');
  expect(written(finish(thinkHard(board, middle))!)).toBe('71 81');
});

it('scores a quiet first move by its place and what it leaves open', () => {
  const move = { fromRow: 3, fromCol: 0, toRow: 4, toCol: 0 };
  // 300 × 0.85 is 255, so the expected score is -249. It is compared closely rather than exactly,
  // as it is a sum of fractions.
  expect(evaluateMoveMedium(INITIAL_BOARD, move, 'black', middle)).toBeCloseTo(6 - 300 * 0.85);
});

/**
 * Each tap works on the game that the tap before it returned.
 */
const press = (game: ReturnType<typeof startGame>, ...points: [number, number][]) =>
  points.reduce((before, [row, col]) => handlePointPress(before, row, col), game);

it('selects, moves the selection, and lets it go', () => {
  const game = startGame();
  // Red begins, so a tap on black's chariot selects nothing.
  expect(press(game, [0, 0]).selected).toBeUndefined();
  expect(press(game, [9, 0]).selected).toEqual({ row: 9, col: 0 });
  expect(press(game, [9, 0], [9, 0]).selected).toBeUndefined();
  expect(press(game, [9, 0], [9, 1]).selected).toEqual({ row: 9, col: 1 });
  // The chariot can't reach this empty point, so the tap lets the selection go instead of moving.
  expect(press(game, [9, 0], [5, 5]).selected).toBeUndefined();
});

it('passes the turn until a king is taken, and then takes no more taps', () => {
  const moved = press(startGame(), [7, 7], [7, 4]);
  expect(moved.turn).toBe('black');
  // `toBe` asks for the very same object: a tap during black's turn changes nothing at all.
  expect(press(moved, [9, 0])).toBe(moved);
  // The cannon jumps the one on 71 and takes the horse on 91. The hint marks where it came from,
  // not where it went.
  const replied = playMove(moved, { fromRow: 2, fromCol: 1, toRow: 9, toCol: 1 });
  expect(replied).toMatchObject({ turn: 'red', aiMoveHint: { row: 2, col: 1 } });

  const won = press({ ...startGame(), board: boardOf('k94 K04') }, [9, 4], [0, 4]);
  expect(won).toMatchObject({ gameOver: true, winner: 'red', resultVisible: true });
  expect(press(won, [0, 4])).toBe(won);
  expect(restartGame(won)).toEqual(startGame());
});

it('begins anew with another level alone', () => {
  const game = { ...press(startGame(), [7, 7], [7, 4]), levelMenuOpen: true };
  // '中等' is the level a game starts with, so choosing it again returns the same game, moves and
  // open menu included.
  expect(selectLevel(game, '中等')).toBe(game);
  expect(selectLevel(game, '难')).toEqual(startGame('难'));
});

// The seven numbers stand in the order in which the test reads the measures. In each of these
// cases the height is nine times `gapY` and twice `insetY`: 9 × 45 + 2 × 29 = 463 in the first.
test.each([
  [390, 844, false, [43, 45, 30, 22, 29, 390, 463]],
  [600, 960, false, [67, 70, 48, 31, 38, 600, 706]],
  [768, 1024, true, [79, 79, 53, 33, 41, 702, 793]],
  [1024, 768, true, [53, 53, 36, 24, 32, 476, 541]],
  [1180, 820, true, [58, 58, 39, 26, 34, 520, 590]],
  [1024, 1366, true, [111, 111, 75, 44, 52, 980, 1103]],
])('a board in a window of %i by %i has its measures', (width, height, tablet, expected) => {
  const { gap, gapY, pieceSize, insetX, insetY, boardW, boardH } = computeBoardMetrics(
    width,
    height,
    tablet,
  );
  expect([gap, gapY, pieceSize, insetX, insetY, boardW, boardH]).toEqual(expected);
});
