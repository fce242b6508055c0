export const BOARD_SIZE = 15;

export type Player = 'black' | 'white';

/** Rows from the top, each from left to right. */
export type GomokuBoard = readonly (readonly (Player | undefined)[])[];

export interface Point {
  row: number;
  col: number;
}

export interface GomokuMove extends Point {
  player: Player;
}

export const otherPlayer = (player: Player): Player => (player === 'black' ? 'white' : 'black');

export const createEmptyBoard = (): GomokuBoard =>
  Array.from({ length: BOARD_SIZE }, () => Array.from({ length: BOARD_SIZE }, () => undefined));

export const placeStone = (board: GomokuBoard, { row, col, player }: GomokuMove): GomokuBoard =>
  board.map((cells, at) =>
    at === row ? cells.map((stone, place) => (place === col ? player : stone)) : cells,
  );

export const inBounds = (row: number, col: number) =>
  row >= 0 && row < BOARD_SIZE && col >= 0 && col < BOARD_SIZE;

/** The lines through a point, as steps of row and column; each is followed both ways. */
export const DIRECTIONS = [
  [0, 1],
  [1, 0],
  [1, 1],
  [1, -1],
] as const;

/** A player's stones in a row from a point on, without the point, and whether something ends them. */
export function countOneSide(
  board: GomokuBoard,
  row: number,
  col: number,
  rowStep: number,
  colStep: number,
  player: Player,
) {
  let count = 0;
  let [nextRow, nextCol] = [row + rowStep, col + colStep];
  while (board[nextRow]?.[nextCol] === player) {
    count++;
    nextRow += rowStep;
    nextCol += colStep;
  }
  const blocked = !inBounds(nextRow, nextCol) || board[nextRow]![nextCol] !== undefined;
  return { count, blocked };
}

/** The line that a player's stone on this point is part of, or would be. */
export function getLineInfo(
  board: GomokuBoard,
  row: number,
  col: number,
  rowStep: number,
  colStep: number,
  player: Player,
) {
  const sides = [
    countOneSide(board, row, col, rowStep, colStep, player),
    countOneSide(board, row, col, -rowStep, -colStep, player),
  ];
  return {
    total: sides.reduce((sum, { count }) => sum + count, 1),
    openEnds: sides.filter(({ blocked }) => !blocked).length,
  };
}

/** Whether a player's stone on this point wins, or would. */
export const checkWinnerOnBoard = (board: GomokuBoard, row: number, col: number, player: Player) =>
  DIRECTIONS.some(
    ([rowStep, colStep]) => getLineInfo(board, row, col, rowStep, colStep, player).total >= 5,
  );

const allPoints: readonly Point[] = Array.from({ length: BOARD_SIZE ** 2 }, (_, index) => ({
  row: Math.floor(index / BOARD_SIZE),
  col: index % BOARD_SIZE,
}));

export const emptyPoints = (board: GomokuBoard) =>
  allPoints.filter(({ row, col }) => !board[row]![col]);

export const isBoardFull = (board: GomokuBoard) => board.every((cells) => cells.every(Boolean));
