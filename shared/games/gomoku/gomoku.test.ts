/*
 * Plays the rules, the computer and the listener's moves together, without a screen or a timer.
 * Boards are either laid out at once by boardOf or grown by play, which works out each reply on
 * the spot. The computer's choice follows from board and player alone, so a fixed list of presses
 * gives the same game on each run. The last cases pin the board's measures.
 */
import { expect, it, test } from 'vitest';
import { findBestAIMove, scorePoint } from './computer';
import {
  applyMove,
  handlePressPoint,
  initGame,
  isThinking,
  mayUndo,
  undoMove,
  type GomokuGame,
} from './game';
import { computeGomokuLayout } from './measures';
import { createEmptyBoard, placeStone, type GomokuBoard, type Player } from './rules';

type Place = readonly [row: number, col: number];

const boardOf = (stones: Partial<Record<Player, readonly Place[]>>) =>
  (['black', 'white'] as const).reduce<GomokuBoard>(
    (board, player) =>
      (stones[player] ?? []).reduce(
        (before, [row, col]) => placeStone(before, { row, col, player }),
        board,
      ),
    createEmptyBoard(),
  );

test.each([
  ['beside a stone in the middle', boardOf({ black: [[7, 7]] }), { row: 6, col: 7 }, 684.5],
  ['towards the middle from a corner', boardOf({ black: [[0, 0]] }), { row: 1, col: 1 }, 448.6],
])('the computer places its first stone %s', (_, board, point, score) => {
  // The four points straight beside 7, 7 tie at 684.5. Only a higher score replaces the best, so
  // the first in row order, 6, 7, stays.
  expect(findBestAIMove(board)).toEqual(point);
  expect(scorePoint(board, point, 'white')).toBeCloseTo(score);
});

it('wins before it keeps the other from winning', () => {
  const four = (row: number): Place[] => [3, 4, 5, 6].map((col) => [row, col]);
  // Columns 2 and 7 would both complete the row; the search runs from the left.
  expect(findBestAIMove(boardOf({ black: four(2) }))).toEqual({ row: 2, col: 2 });
  expect(findBestAIMove(boardOf({ black: four(2), white: four(9) }))).toEqual({ row: 9, col: 2 });
});

/** Each of the listener's stones is answered as the computer does. */
const play = (game: GomokuGame, ...points: Place[]) =>
  points.reduce((before, [row, col]) => {
    const pressed = handlePressPoint(before, row, col);
    const reply = isThinking(pressed) && findBestAIMove(pressed.board);
    return reply ? applyMove(pressed, reply.row, reply.col, 'white') : pressed;
  }, game);

const winning: Place[] = [
  ...([
    [7, 7],
    [7, 8],
    [8, 8],
    [6, 8],
    [8, 5],
  ] as const),
  ...([
    [3, 10],
    [8, 6],
    [9, 5],
    [10, 4],
  ] as const),
];

it('is won by five in a row, and goes on after the win was taken back', () => {
  const won = play(initGame(), ...winning);
  expect(won).toMatchObject({ gameOver: true, winner: 'black', resultVisible: true });
  expect(handlePressPoint(won, 0, 0)).toBe(won);

  const back = undoMove(won);
  // Of 17 stones 15 are left. An odd number means that white is to move, which also bars another
  // undo until it has answered.
  expect(back).toMatchObject({ gameOver: false, turn: 'white', undoCount: 1 });
  expect(back.winner).toBeUndefined();
  expect(mayUndo(back)).toBe(false);
  const reply = findBestAIMove(back.board)!;
  const answered = applyMove(back, reply.row, reply.col, 'white');
  // The same board brings the same reply as before, so 10, 4 is still open.
  expect(play(answered, [10, 4])).toMatchObject({ winner: 'black' });
});

it('takes back three times a game, and a single stone by starting anew', () => {
  let game = play(initGame(), ...winning.slice(0, 5));
  for (const left of [4, 3, 2]) {
    game = undoMove(game);
    expect(game.history).toHaveLength(left * 2);
  }
  expect(undoMove(game)).toBe(game);
  const first = applyMove(initGame(), 7, 7, 'black');
  // The end is set by hand: after a single stone white would be thinking, and the undo would be
  // refused. The count goes back to 0 too.
  expect(undoMove({ ...first, gameOver: true, undoCount: 2 })).toEqual(initGame());
});

it('ends without a winner on a full board, and is also won by six in a row', () => {
  // Colours come in pairs along a row and flip from row to row, so no line gets longer than two.
  // Only 0, 0 is left open.
  const rows = Array.from({ length: 15 }, (_, row) =>
    Array.from({ length: 15 }, (_, col): Player | undefined =>
      row + col === 0 ? undefined : (Math.floor(col / 2) + row) % 2 ? 'white' : 'black',
    ),
  );
  const drawn = applyMove({ ...initGame(), board: rows }, 0, 0, 'black');
  expect(drawn).toMatchObject({ gameOver: true, resultVisible: true });
  expect(drawn.winner).toBeUndefined();
  const six = boardOf({
    black: [
      [4, 0],
      [4, 1],
      [4, 2],
      [4, 4],
      [4, 5],
    ],
  });
  expect(applyMove({ ...initGame(), board: six }, 4, 3, 'black').winner).toBe('black');
});

test.each([
  [390, 844, false, [24, 18, 372, 26, 18, 12]],
  [1024, 768, true, [34, 25, 526, 32, 24, 28]],
  [768, 1024, true, [47, 35, 728, 44, 33, 28]],
  [600, 960, false, [38, 28, 588, 36, 29, 12]],
  [320, 1024, true, [18, 13, 278, 24, 12, 28]],
])('a window of %i by %i has its measures', (width, height, isTablet, expected) => {
  const { tablet, ...sizes } = computeGomokuLayout(width, height, isTablet);
  // Object.values follows the order in which the layout's properties are written, so reordering
  // them there breaks these lists.
  expect([tablet, ...Object.values(sizes)]).toEqual([isTablet, ...expected]);
});
