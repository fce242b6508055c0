import {
  checkWinnerOnBoard,
  createEmptyBoard,
  isBoardFull,
  otherPlayer,
  placeStone,
  type GomokuBoard,
  type GomokuMove,
  type Player,
  type Point,
} from './rules';

export const MOST_UNDOS = 3;

export interface GomokuGame {
  board: GomokuBoard;
  turn: Player;
  gameOver: boolean;
  /** Missing at the end of a game that nobody won. */
  winner?: Player;
  /** The stones in the order they were placed. */
  history: readonly GomokuMove[];
  /** The computer's latest stone, for a moment. */
  aiHint?: Point;
  undoCount: number;
  resultVisible: boolean;
}

/** An empty board; the listener has black and begins. */
export const initGame = (): GomokuGame => ({
  board: createEmptyBoard(),
  turn: 'black',
  gameOver: false,
  history: [],
  undoCount: 0,
  resultVisible: false,
});

/** The computer thinks for as long as it is its turn. */
export const isThinking = ({ turn, gameOver }: GomokuGame) => !gameOver && turn === 'white';

export function applyMove(game: GomokuGame, row: number, col: number, player: Player): GomokuGame {
  if (game.board[row]?.[col]) return game;
  const move = { row, col, player };
  const board = placeStone(game.board, move);
  const played = { ...game, board, history: [...game.history, move] };
  if (checkWinnerOnBoard(board, row, col, player))
    return { ...played, gameOver: true, winner: player, resultVisible: true };
  if (isBoardFull(board)) return { ...played, gameOver: true, resultVisible: true };
  return { ...played, turn: otherPlayer(player) };
}

export const mayPlace = (game: GomokuGame) => !game.gameOver && game.turn === 'black';

/** The listener's tap on a point. */
export const handlePressPoint = (game: GomokuGame, row: number, col: number) =>
  mayPlace(game) && !game.board[row]?.[col]
    ? applyMove({ ...game, aiHint: undefined }, row, col, 'black')
    : game;

export const mayUndo = (game: GomokuGame) =>
  !isThinking(game) && game.history.length > 0 && game.undoCount < MOST_UNDOS;

/** Takes back the last two stones, also those that ended the game. */
export function undoMove(game: GomokuGame): GomokuGame {
  if (!mayUndo(game)) return game;
  if (game.history.length < 2) return initGame();
  const history = game.history.slice(0, -2);
  return {
    ...initGame(),
    board: history.reduce(placeStone, createEmptyBoard()),
    turn: history.length % 2 === 0 ? 'black' : 'white',
    history,
    undoCount: game.undoCount + 1,
  };
}
