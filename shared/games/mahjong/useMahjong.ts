import { useEffect, useState } from 'react';
import {
  answerClaim,
  discardTile,
  isComputersTurn,
  onPlayerHu,
  passClaim,
  playComputerTurn,
  pressTile,
  setDiscardCap,
  startNewGame,
} from './engine';
import type { ClaimKind, Seat } from './seats';

/** How long a computer seat waits before it discards, in ms. */
const PAUSE_MS = 520;

/** One game against three computer seats, for as long as the page is open. */
export function useMahjong() {
  const [table, setTable] = useState(() => startNewGame());

  // Whatever changes on the table begins the pause anew.
  useEffect(() => {
    if (!isComputersTurn(table)) return;
    const timer = setTimeout(() => setTable((now) => playComputerTurn(now)), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [table]);

  return {
    table,
    restart: () => setTable(({ discardCaps }) => startNewGame(discardCaps)),
    pressTile: (id: number) => setTable((now) => pressTile(now, id)),
    discardSelected: () => setTable((now) => discardTile(now, 0, now.selectedTileId)),
    declare: () => setTable(onPlayerHu),
    claim: (kind: ClaimKind) => setTable((now) => answerClaim(now, kind)),
    pass: () => setTable(passClaim),
    setRoom: (seat: Seat, cap: number) => setTable((now) => setDiscardCap(now, seat, cap)),
    hideResult: () => setTable((now) => ({ ...now, resultVisible: false })),
  };
}
