import { useEffect, useState } from 'react';
import { findBestAIMove } from './computer';
import {
  applyMove,
  handlePressPoint,
  initGame,
  isThinking,
  undoMove,
  type GomokuGame,
} from './game';

/** Durations in ms: the computer's pause, and how long its stone carries a ring. */
const REPLY_MS = 420;
const HINT_MS = 1000;

function answer(game: GomokuGame): GomokuGame {
  const point = findBestAIMove(game.board);
  return point ? { ...applyMove(game, point.row, point.col, 'white'), aiHint: point } : game;
}

/** One game against the computer, for as long as the page is open. */
export function useGomoku() {
  const [game, setGame] = useState(initGame);
  const { board, aiHint } = game;
  const thinks = isThinking(game);

  // Follows the board too: the listener's next stone may come before the answer has been drawn.
  useEffect(() => {
    if (!thinks) return;
    const timer = setTimeout(() => setGame(answer), REPLY_MS);
    return () => clearTimeout(timer);
  }, [thinks, board]);

  useEffect(() => {
    if (!aiHint) return;
    const hide = () => setGame((before) => ({ ...before, aiHint: undefined }));
    const timer = setTimeout(hide, HINT_MS);
    return () => clearTimeout(timer);
  }, [aiHint]);

  return {
    game,
    pressPoint: (row: number, col: number) =>
      setGame((before) => handlePressPoint(before, row, col)),
    undo: () => setGame(undoMove),
    restart: () => setGame(initGame),
    hideResult: () => setGame((before) => ({ ...before, resultVisible: false })),
  };
}
