import { useEffect, useState } from 'react';
import { REPLY_DELAYS, startThinking, type AiLevel, type Thinking } from './computer';
import { handlePointPress, playMove, restartGame, selectLevel, startGame } from './game';
import type { ChessMove } from './rules';

/** How long the place shows that the computer's piece came from, in ms. */
const HINT_MS = 1100;

/** The computer thinks this long at a stretch, in ms, and then lets the screen draw. */
const SLICE_MS = 8;

/** Has the computer answer after its pause; nothing comes any more once this was called off. */
function think(thinking: Thinking, delay: number, answer: (move: ChessMove) => void) {
  function work() {
    const end = performance.now() + SLICE_MS;
    let step = thinking.next();
    while (!step.done && performance.now() < end) step = thinking.next();
    if (!step.done) timer = setTimeout(work);
    else if (step.value) answer(step.value);
  }
  let timer = setTimeout(work, delay);
  return () => clearTimeout(timer);
}

/** One game against the computer, for as long as the page is open. */
export function useChessGame() {
  const [game, setGame] = useState(() => startGame());
  const { board, turn, gameOver, aiLevel, aiMoveHint } = game;

  useEffect(() => {
    if (gameOver || turn !== 'black') return;
    return think(startThinking(aiLevel, board), REPLY_DELAYS[aiLevel], (move) =>
      setGame((before) => playMove(before, move)),
    );
  }, [board, turn, gameOver, aiLevel]);

  useEffect(() => {
    if (!aiMoveHint) return;
    const hide = () => setGame((before) => ({ ...before, aiMoveHint: undefined }));
    const timer = setTimeout(hide, HINT_MS);
    return () => clearTimeout(timer);
  }, [aiMoveHint]);

  return {
    game,
    pressPoint: (row: number, col: number) =>
      setGame((before) => handlePointPress(before, row, col)),
    restart: () => setGame(restartGame),
    selectLevel: (level: AiLevel) => setGame((before) => selectLevel(before, level)),
    showLevels: (levelMenuOpen: boolean) => setGame((before) => ({ ...before, levelMenuOpen })),
    hideResult: () => setGame((before) => ({ ...before, resultVisible: false })),
  };
}
