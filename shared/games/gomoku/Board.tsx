/*
 * Draws the board in layers: wood, lines, touch targets for all points, stones, and the edge on
 * top. Targets come from the board's cells and stones from the history, and both are placed by the
 * same reckoning from row and column to pixels. A tap goes from a target through onPress to the
 * owner of the game, which hands back a new game to draw. Targets and stones are memoised, so a
 * turn redraws only those whose props changed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { gomokuLines, stone } from '@/assets/drawings/draw/gamePieces.mjs';
import wood from '@/assets/pictures/games/gomoku-board.webp';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { Pressable } from '@/core/kit/Pressable';
import { Drawing, type Shape } from '../Drawing';
import { mayPlace, type GomokuGame } from './game';
import type { GomokuLayout } from './measures';
import type { Player, Point } from './rules';

interface BoardProps {
  game: GomokuGame;
  layout: GomokuLayout;
  /**
   * Reaches the memoised targets as it is, so it has to stay the same function between renders. A
   * new one each time would draw all the points again.
   */
  onPress: (row: number, col: number) => void;
}

/** The wooden board with its stones. */
export function Board({ game, layout, onPress }: BoardProps) {
  const { board, history, aiHint } = game;
  const { boardPixel: size, CELL: cell, PADDING: padding, TOUCH, PIECE } = layout;
  const lines = gomokuLines({ cell, padding }) as Shape[];
  // Padding is the distance from the board's side to the first line, so place 0 lies at padding
  // and place 7 at padding plus seven cells. It serves rows and columns alike, as the board is
  // square.
  const middle = (place: number) => padding + place * cell;
  return (
    <View style={[styles.board, { width: size, height: size }]}>
      <Image
        source={wood}
        style={{ position: 'absolute', width: size, height: size, borderRadius: 20 }}
      />
      <Drawing shapes={lines} width={size} height={size} style={styles.lines} />
      {/* Stays a view of its own on phones, or each turn moves all points into another one. */}
      <View
        collapsable={false}
        style={[StyleSheet.absoluteFill, !mayPlace(game) && styles.waiting]}
      >
        {board.map((cells, row) =>
          cells.map((player, col) => (
            <Target
              key={`${row} ${col}`}
              row={row}
              col={col}
              player={player}
              x={middle(col)}
              y={middle(row)}
              size={TOUCH}
              onPress={onPress}
            />
          )),
        )}
      </View>
      {history.map(({ row, col, player }) => (
        <Stone
          key={`${row} ${col}`}
          player={player}
          x={middle(col)}
          y={middle(row)}
          size={PIECE}
          isHinted={player === 'white' && aiHint?.row === row && aiHint.col === col}
        />
      ))}
      <View style={styles.edge} />
    </View>
  );
}

/**
 * Turns a middle point into the box that absolute placing needs: x 100 with size 40 gives left 80.
 * Targets and stones differ in size but share their middles this way.
 */
const around = (x: number, y: number, size: number) => ({
  left: x - size / 2,
  top: y - size / 2,
  width: size,
  height: size,
});

interface TargetProps {
  row: number;
  col: number;
  player?: Player;
  x: number;
  y: number;
  size: number;
  onPress: (row: number, col: number) => void;
}

const names: Readonly<Record<Player, string>> = { black: '黑子', white: '白子' };

/** A point and what lies there, for those who don't see it. */
export const pointName = ({ row, col }: Point, player?: Player) =>
  `第${row + 1}行第${col + 1}列，${player ? names[player] : '空'}`;

/** One of 225 points, so a stone must not draw all of them again. */
const Target = memo(function Target(props: TargetProps) {
  const { row, col, player, x, y, size, onPress } = props;
  // A point with a stone is disabled but keeps its label, so it can still be read out. The arrow
  // functions are made in here, not by the board, since as props they would differ at each render
  // and defeat the memo.
  return (
    <Pressable
      role="button"
      aria-label={pointName({ row, col }, player)}
      disabled={player !== undefined}
      onPress={() => onPress(row, col)}
      style={({ pressed }) => [styles.target, around(x, y, size), pressed && styles.pressed]}
    />
  );
});

interface StoneProps {
  player: Player;
  x: number;
  y: number;
  size: number;
  /** The computer has just placed it. */
  isHinted: boolean;
}

/**
 * Keyed by its point, a stone stays mounted while it is in the history, so it fades in and shrinks
 * from 1.3 only once. When the hint moves on, just the stones whose isHinted changed are drawn
 * again.
 */
const Stone = memo(function Stone({ player, x, y, size, isHinted }: StoneProps) {
  const shapes = stone(player, size, { last: isHinted }) as Shape[];
  return (
    <Motion
      from={{ opacity: 0, scale: 1.3 }}
      to={{}}
      ms={160}
      style={[styles.stone, around(x, y, size)]}
    >
      <Drawing shapes={shapes} width={size} height={size} room={size * 0.2} isCentred />
    </Motion>
  );
});

/**
 * Stones and edge lie above the targets, so they have to let touches through. Otherwise a stone
 * could cover part of a neighbouring free point, and the edge, which fills the board, would catch
 * every tap.
 */
const styles = StyleSheet.create({
  board: {
    borderRadius: 20,
    ...given({ backgroundColor: '#D8B07A', boxShadow: '0 6px 18px rgba(58,34,16,0.22)' }),
  },
  lines: { position: 'absolute' },
  /** Keeps touches from all points at once, so that none has to be drawn anew for it. */
  waiting: { pointerEvents: 'none' },
  target: { position: 'absolute', borderRadius: 999 },
  pressed: given({ backgroundColor: 'rgba(20,18,16,0.2)' }),
  stone: { position: 'absolute', pointerEvents: 'none' },
  edge: {
    ...StyleSheet.absoluteFill,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: given('#a97c4c'),
    pointerEvents: 'none',
  },
});
