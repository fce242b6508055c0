import type { AiLevel } from './computer';
import {
  applyMove,
  checkGameOverOnBoard,
  INITIAL_BOARD,
  isOf,
  isValidMoveForBoard,
  pieceAt,
  type ChessBoard,
  type ChessMove,
  type Point,
  type Side,
} from './rules';

export interface ChessGame {
  board: ChessBoard;
  selected?: Point;
  /** Where the piece came from that the computer has just moved. */
  aiMoveHint?: Point;
  /** The latest move, whose piece glides to its place. */
  lastMove?: ChessMove;
  aiLevel: AiLevel;
  levelMenuOpen: boolean;
  turn: Side;
  gameOver: boolean;
  winner?: Side;
  resultVisible: boolean;
}

/** A new game; the listener is red and begins. */
export const startGame = (aiLevel: AiLevel = '中等', levelMenuOpen = false): ChessGame => ({
  board: INITIAL_BOARD,
  aiLevel,
  levelMenuOpen,
  turn: 'red',
  gameOver: false,
  resultVisible: false,
});

export const restartGame = ({ aiLevel, levelMenuOpen }: ChessGame) =>
  startGame(aiLevel, levelMenuOpen);

/** Another level begins a new game. */
export const selectLevel = (game: ChessGame, level: AiLevel) =>
  level === game.aiLevel ? game : startGame(level);

/** Plays a move of the side whose turn it is. The game ends when a king was taken. */
export function playMove(game: ChessGame, move: ChessMove): ChessGame {
  const board = applyMove(game.board, move);
  const { redKingAlive, blackKingAlive } = checkGameOverOnBoard(board);
  const winner = !redKingAlive ? 'black' : !blackKingAlive ? 'red' : undefined;
  const played = {
    ...game,
    board,
    selected: undefined,
    lastMove: move,
    aiMoveHint: game.turn === 'black' ? { row: move.fromRow, col: move.fromCol } : undefined,
  };
  if (winner) return { ...played, winner, gameOver: true, resultVisible: true };
  return { ...played, turn: game.turn === 'red' ? 'black' : 'red' };
}

/** What a tap on a point of the board does. */
export function handlePointPress(before: ChessGame, row: number, col: number): ChessGame {
  if (before.gameOver) return before;
  const game = before.levelMenuOpen ? { ...before, levelMenuOpen: false } : before;
  const { board, selected, turn } = game;
  if (turn === 'black') return game;
  const isOwn = isOf(turn, pieceAt(board, row, col));
  if (!selected) return isOwn ? { ...game, selected: { row, col } } : game;
  if (selected.row === row && selected.col === col) return { ...game, selected: undefined };
  if (!isValidMoveForBoard(board, turn, selected.row, selected.col, row, col))
    return { ...game, selected: isOwn ? { row, col } : undefined };
  return playMove(game, { fromRow: selected.row, fromCol: selected.col, toRow: row, toCol: col });
}
