/*
 * Puts the chess screen together from the game's state, which `useChessGame` keeps, and the
 * board's measures, which are worked out from the window. Presses on points, levels and buttons go
 * to that hook, and the game it returns is drawn again by the rows and the board. While the screen
 * is mounted, the page's header also offers a restart. The result card lies over all of this once
 * the game has a winner and wants it shown.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { SpokenText } from '@/core/kit/LiveText';
import { Pressable } from '@/core/kit/Pressable';
import { useBackKey } from '@/core/kit/useBackKey';
import { useOwnPageShows } from '@/core/navigation/belonging';
import type { GameProps } from '../hallGames';
import { ResultCard, type ResultInfo } from '../ResultCard';
import { Room } from '../Room';
import { useGameWindow } from '../window';
import { Board, moveName } from './Board';
import { computeBoardMetrics } from './measures';
import { LevelMenu, playerOf, PlayerRow } from './PlayerRow';
import type { Side } from './rules';
import { useChessGame } from './useChessGame';

/**
 * Keyed by the winner but worded for the listener, who plays red: black's entry consoles, as the
 * computer has won.
 */
const results: Readonly<Record<Side, ResultInfo>> = given({
  red: { title: '旗开得胜', subTitle: '你已将军制胜，棋路漂亮。', accent: '#B85E42' },
  black: { title: '再接再厉', subTitle: '本局惜败，下一局可反制。', accent: '#6F5A44' },
});

/** Height of the opponent's row, without which the whole board fits into small windows. */
const OPPONENT = 76;

/** Chinese chess against the computer. The listener has the red pieces and begins. */
export default function ChineseChess({ onRegisterHeaderAction }: GameProps) {
  const { game, pressPoint, restart, selectLevel, showLevels, hideResult } = useChessGame();
  const { width, height, isTablet } = useGameWindow();
  const metrics = computeBoardMetrics(width, height, isTablet);
  const { aiLevel, levelMenuOpen, winner, board, aiMoveHint, lastMove } = game;
  // The hook has to stand left of `&&`. The other way round it would be skipped while the menu is
  // closed, and hooks must run on every render.
  useBackKey(useOwnPageShows() && levelMenuOpen, () => showLevels(false));

  // Lets the header's button call the latest `restart` without being a dependency of the effect,
  // so the action isn't registered again each time that function changes.
  const startAnew = useEffectEvent(restart);
  useEffect(() => {
    onRegisterHeaderAction?.({ label: '重新开始', onPress: () => startAnew() });
    // Takes the action back on unmount, or the header would go on offering a restart for a game
    // that is gone.
    return () => onRegisterHeaderAction?.(undefined);
  }, [onRegisterHeaderAction]);

  // Shared by both rows, so a press on either of them closes the menu of levels.
  const row = { game, isTablet, onPress: () => showLevels(false) };
  const rowWidth = { width: metrics.boardW - (isTablet ? 0 : 2 * metrics.outerMargin) };
  return (
    <View style={styles.screen}>
      <Room above={OPPONENT}>
        <View style={styles.game}>
          {levelMenuOpen && (
            <Pressable
              accessible={false}
              tabIndex={-1}
              aria-hidden
              onPress={() => showLevels(false)}
              style={styles.closing}
            />
          )}
          <PlayerRow
            {...row}
            label="对手"
            player={playerOf('black', aiLevel)}
            style={[styles.opponent, rowWidth]}
          >
            <LevelMenu
              level={aiLevel}
              isOpen={levelMenuOpen}
              onToggle={() => showLevels(!levelMenuOpen)}
              onSelect={selectLevel}
            />
          </PlayerRow>
          <Board game={game} metrics={metrics} onPress={pressPoint} />
          <PlayerRow
            {...row}
            label="我方"
            player={playerOf('red', aiLevel)}
            style={[styles.own, rowWidth]}
          />
        </View>
      </Room>
      <SpokenText>{aiMoveHint && lastMove && moveName(board, lastMove)}</SpokenText>
      {game.resultVisible && winner && (
        <ResultCard result={results[winner]} onClose={hideResult} onRestart={restart} />
      )}
    </View>
  );
}

/**
 * The order of `zIndex` matters while the menu is open. The closing layer, 1, lies over the board,
 * so a tap there shuts the menu and moves nothing. The opponent's row, 2, lies above that layer,
 * so the menu hanging from it can still be pressed.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  game: { flexGrow: 1, alignItems: 'center', paddingTop: info.os === 'ios' ? 6 : 8 },
  closing: { ...StyleSheet.absoluteFill, zIndex: 1 },
  opponent: { marginBottom: 10, zIndex: 2 },
  own: { marginTop: 10 },
});
