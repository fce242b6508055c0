export type Side = 'red' | 'black';

/**
 * Ten rows from black's back rank down to red's, nine columns from left to right. A cell holds the
 * code of its piece, "" without one: lower case is red, upper case black.
 */
export type ChessBoard = readonly (readonly string[])[];

export interface Point {
  row: number;
  col: number;
}

export interface ChessMove {
  fromRow: number;
  fromCol: number;
  toRow: number;
  toCol: number;
}

export const PIECE_GLYPHS: Readonly<Record<string, string>> = {
  ...{ k: '帅', a: '仕', e: '相', h: '马', r: '车', c: '炮', p: '兵' },
  ...{ K: '将', A: '士', E: '象', H: '馬', R: '車', C: '砲', P: '卒' },
};

export const PIECE_VALUES: Readonly<Record<string, number>> = {
  k: 10000,
  a: 110,
  e: 110,
  h: 300,
  r: 600,
  c: 350,
  p: 70,
};

const ROWS = 10;
const COLUMNS = 9;

export const INITIAL_BOARD: ChessBoard = [
  'RHEAKAEHR',
  '.........',
  '.C.....C.',
  'P.P.P.P.P',
  '.........',
  '.........',
  'p.p.p.p.p',
  '.c.....c.',
  '.........',
  'rheakaehr',
].map((row) => [...row].map((code) => (code === '.' ? '' : code)));

export const isRedPiece = (code: string) => code !== '' && code === code.toLowerCase();
export const isBlackPiece = (code: string) => code !== '' && code === code.toUpperCase();
export const isOf = (side: Side, code: string) =>
  side === 'red' ? isRedPiece(code) : isBlackPiece(code);

export const pieceAt = (board: ChessBoard, row: number, col: number) => board[row]?.[col] ?? '';

export const cloneBoard = (board: ChessBoard) => board.map((row) => [...row]);

export const isValidPosition = (row: number, col: number) =>
  row >= 0 && row < ROWS && col >= 0 && col < COLUMNS;

export const isInPalace = (row: number, col: number, isRed: boolean) =>
  col >= 3 && col <= 5 && (isRed ? row >= 7 && row <= 9 : row >= 0 && row <= 2);

export const isCrossedRiver = (row: number, isRed: boolean) => (isRed ? row < 5 : row >= 5);

/** The pieces strictly between two points of one row or one column. */
export function getPathPieces(
  board: ChessBoard,
  fromRow: number,
  fromCol: number,
  toRow: number,
  toCol: number,
): string[] {
  const rowStep = Math.sign(toRow - fromRow);
  const colStep = Math.sign(toCol - fromCol);
  const pieces: string[] = [];
  let row = fromRow + rowStep;
  let col = fromCol + colStep;
  while (row !== toRow || col !== toCol) {
    const piece = pieceAt(board, row, col);
    if (piece) pieces.push(piece);
    row += rowStep;
    col += colStep;
  }
  return pieces;
}

/** What each kind of piece may do. The target is on the board and holds no piece of the same side. */
type KindRule = (board: ChessBoard, move: ChessMove, isRed: boolean) => boolean;

const between = (board: ChessBoard, { fromRow, fromCol, toRow, toCol }: ChessMove) =>
  getPathPieces(board, fromRow, fromCol, toRow, toCol).length;

const isStraight = ({ fromRow, fromCol, toRow, toCol }: ChessMove) =>
  fromRow === toRow || fromCol === toCol;

const isValidKingMove: KindRule = (board, move, isRed) => {
  const { fromRow, fromCol, toRow, toCol } = move;
  const isStep = Math.abs(toRow - fromRow) + Math.abs(toCol - fromCol) === 1;
  if (isStep && isInPalace(toRow, toCol, isRed)) return true;
  // Across an open column, a king takes the other one from any distance.
  const facesKing = pieceAt(board, toRow, toCol) === (isRed ? 'K' : 'k');
  return facesKing && fromCol === toCol && between(board, move) === 0;
};

const isValidAdvisorMove: KindRule = (_, { fromRow, fromCol, toRow, toCol }, isRed) =>
  isInPalace(toRow, toCol, isRed) &&
  Math.abs(toRow - fromRow) === 1 &&
  Math.abs(toCol - fromCol) === 1;

const isValidElephantMove: KindRule = (board, { fromRow, fromCol, toRow, toCol }, isRed) =>
  !isCrossedRiver(toRow, isRed) &&
  Math.abs(toRow - fromRow) === 2 &&
  Math.abs(toCol - fromCol) === 2 &&
  !pieceAt(board, (fromRow + toRow) / 2, (fromCol + toCol) / 2);

const isValidHorseMove: KindRule = (board, { fromRow, fromCol, toRow, toCol }) => {
  const [down, right] = [toRow - fromRow, toCol - fromCol];
  if (Math.abs(down) === 2 && Math.abs(right) === 1)
    return !pieceAt(board, fromRow + down / 2, fromCol);
  return Math.abs(down) === 1 && Math.abs(right) === 2
    ? !pieceAt(board, fromRow, fromCol + right / 2)
    : false;
};

const isValidRookMove: KindRule = (board, move) => isStraight(move) && between(board, move) === 0;

/** A cannon takes over exactly one piece, of either side. */
const isValidCannonMove: KindRule = (board, move) =>
  isStraight(move) && between(board, move) === (pieceAt(board, move.toRow, move.toCol) ? 1 : 0);

const isValidPawnMove: KindRule = (_, { fromRow, fromCol, toRow, toCol }, isRed) => {
  const ahead = isRed ? fromRow - toRow : toRow - fromRow;
  if (ahead === 1) return toCol === fromCol;
  return ahead === 0 && Math.abs(toCol - fromCol) === 1 && isCrossedRiver(fromRow, isRed);
};

const kindRules: Readonly<Record<string, KindRule>> = {
  k: isValidKingMove,
  a: isValidAdvisorMove,
  e: isValidElephantMove,
  h: isValidHorseMove,
  r: isValidRookMove,
  c: isValidCannonMove,
  p: isValidPawnMove,
};

/**
 * Whether a side may play a move now. There is no check: a king may be left to be taken, which alone
 * ends a game.
 */
export function isValidMoveForBoard(
  board: ChessBoard,
  side: Side,
  fromRow: number,
  fromCol: number,
  toRow: number,
  toCol: number,
): boolean {
  const piece = pieceAt(board, fromRow, fromCol);
  if (!isValidPosition(toRow, toCol) || !isOf(side, piece)) return false;
  if (isOf(side, pieceAt(board, toRow, toCol))) return false;
  const move = { fromRow, fromCol, toRow, toCol };
  return kindRules[piece.toLowerCase()]?.(board, move, side === 'red') ?? false;
}

const allPoints: readonly Point[] = Array.from({ length: ROWS * COLUMNS }, (_, index) => ({
  row: Math.floor(index / COLUMNS),
  col: index % COLUMNS,
}));

/** Every move of a side, by source and then by target, row by row: the computer counts on the order. */
export function getAllLegalMoves(board: ChessBoard, side: Side): ChessMove[] {
  const moves: ChessMove[] = [];
  for (const { row: fromRow, col: fromCol } of allPoints) {
    if (!isOf(side, pieceAt(board, fromRow, fromCol))) continue;
    for (const { row: toRow, col: toCol } of allPoints) {
      if (isValidMoveForBoard(board, side, fromRow, fromCol, toRow, toCol))
        moves.push({ fromRow, fromCol, toRow, toCol });
    }
  }
  return moves;
}

export function applyMove(board: ChessBoard, move: ChessMove): ChessBoard {
  const next = cloneBoard(board);
  next[move.toRow]![move.toCol] = pieceAt(board, move.fromRow, move.fromCol);
  next[move.fromRow]![move.fromCol] = '';
  return next;
}

const holds = (board: ChessBoard, code: string) => board.some((row) => row.includes(code));

export const checkGameOverOnBoard = (board: ChessBoard) => ({
  redKingAlive: holds(board, 'k'),
  blackKingAlive: holds(board, 'K'),
});
