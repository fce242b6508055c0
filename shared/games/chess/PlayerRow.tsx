/*
 * Draws the row of one player beside the board, and the menu of the computer's levels, which is a
 * component of its own that a row can take as its child. A side and a level are first turned into
 * a name, a colour and initials; the row then reads from the game whether that side is to move or
 * has won. Neither component holds state: whether the menu is open and which level applies come in
 * as props, and presses go out through callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { given } from '@/core/kit/given';
import { marked } from '@/core/kit/marked';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels } from '@/core/kit/theme';
import { AI_LEVELS, type AiLevel } from './computer';
import type { ChessGame } from './game';
import type { Side } from './rules';

interface PlayerInfo {
  name: string;
  sub: string;
  color: string;
  initial: string;
  side: Side;
}

/**
 * Black is the computer and red the listener, whatever the level. The level shows in black's name
 * alone, so '难' gives AI·难 and leaves red's entry as it was.
 */
export const playerOf = (side: Side, aiLevel: AiLevel): PlayerInfo =>
  side === 'black'
    ? { name: `AI·${aiLevel}`, sub: '黑方（AI）', color: given('#111'), initial: 'AI', side }
    : { name: '我方昵称', sub: '红方', color: given('#C0392B'), initial: '我', side };

/**
 * The end of the game is asked first, since whose turn it is no longer matters then. Each row
 * compares the winner with its own side: if red wins, red's row says 胜利 and black's 失败.
 */
function statusOf({ gameOver, winner }: ChessGame, side: Side, isActive: boolean) {
  if (gameOver) return winner === side ? '胜利' : '失败';
  return isActive ? '行动中' : '等待';
}

interface PlayerRowProps {
  label: string;
  player: PlayerInfo;
  game: ChessGame;
  isTablet: boolean;
  onPress: () => void;
  /** Stands behind the line below the name. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A player beside the board: who it is, and whether it is their turn. */
export function PlayerRow(props: PlayerRowProps) {
  const { label, player, game, isTablet, onPress, children, style } = props;
  const { name, sub, color, initial, side } = player;
  // `turn` may still name a side after the last move, so `gameOver` is asked too; otherwise a row
  // could stay lit in a finished game.
  const isActive = !game.gameOver && game.turn === side;
  const sizes = isTablet ? tablet : phone;
  // `accessible={false}` keeps a screen reader from taking the row as one element, so the texts
  // and the level button inside are reached one by one. In the style list later entries win: the
  // active look overrides the plain row, and the caller's `style` overrides both.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.row, sizes.row, isActive && { ...styles.active, borderColor: color }, style]}
    >
      <Text ink="soft" style={sizes.label}>
        {label}
      </Text>
      <View style={[styles.avatar, sizes.avatar, { borderColor: color }]}>
        <Text style={[sizes.initial, { color }]}>{initial}</Text>
      </View>
      <View style={styles.names}>
        <Text numberOfLines={1} style={sizes.name}>
          {name}
        </Text>
        <View style={styles.subLine}>
          <Text ink="soft" style={sizes.sub}>
            {sub}
          </Text>
          {children}
        </View>
      </View>
      <View style={styles.state}>
        {isActive && (
          <Text aria-hidden style={[styles.arrow, { color }]}>
            {ARROW}
          </Text>
        )}
        <View style={[styles.dot, isActive && { backgroundColor: dots[side] }]} />
        <Text ink="soft" style={sizes.status}>
          {statusOf(game, side, isActive)}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Looked up for the active row alone; the other keeps the pale dot of the styles. Colour and arrow
 * are no more than extras, as the status beside them says the same in words, which is why the
 * arrow is hidden from screen readers.
 */
const dots = given({ red: 'rgba(192,57,43,0.92)', black: 'rgba(0,0,0,0.70)' });

/** With the mark that asks for a letter; iPhones would draw a blue picture. */
const ARROW = '▶\uFE0E';

interface LevelMenuProps {
  level: AiLevel;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Also called with the level that already applies, so the caller decides what choosing it again
   * means.
   */
  onSelect: (level: AiLevel) => void;
}

/**
 * Used by the button and the list alike, so the chosen level reads the same in both: '中等' becomes
 * AI（中等）.
 */
const nameOf = (level: AiLevel) => `AI（${level}）`;

/** How well the computer plays. */
export const LevelMenu = ({ level, isOpen, onToggle, onSelect }: LevelMenuProps) => (
  <View>
    <Pressable role="button" aria-expanded={isOpen} hitSlop={12} onPress={onToggle}>
      <Text ink="leaf" style={styles.levelText}>
        {nameOf(level)}▾
      </Text>
    </Pressable>
    {isOpen && (
      <View style={styles.menu}>
        {AI_LEVELS.map((one) => (
          <Pressable
            key={one}
            role="button"
            {...marked(one === level)}
            onPress={() => onSelect(one)}
            style={[styles.item, one === level && styles.chosen]}
          >
            <Text ink={one === level ? 'leaf' : 'ink'} style={styles.levelText}>
              {nameOf(one)}
            </Text>
          </Pressable>
        ))}
      </View>
    )}
  </View>
);

/**
 * Must have the same keys as `tablet`, because the row reads its sizes from one or the other
 * without asking which it holds.
 */
const phone = StyleSheet.create({
  row: { minHeight: 60, paddingHorizontal: 12, paddingVertical: 9 },
  label: { width: 34, ...given({ fontSize: 12 }) },
  avatar: { width: 34, height: 34 },
  initial: given({ fontSize: 13, fontWeight: 'bold' }),
  name: given({ fontSize: 14, fontWeight: 'bold', color: colors.ink }),
  sub: given({ fontSize: 12 }),
  status: given({ fontSize: 12 }),
});

/**
 * Every size here is at least that of `phone`: a row is 72 high at the least instead of 60, and an
 * avatar 40 instead of 34.
 */
const tablet = StyleSheet.create({
  row: { minHeight: 72, paddingHorizontal: 16, paddingVertical: 13 },
  label: { width: 38, textAlign: 'center', ...given({ fontSize: 13 }) },
  avatar: { width: 40, height: 40 },
  initial: given({ fontSize: 14, fontWeight: 'bold' }),
  name: given({ fontSize: 15, fontWeight: 'bold', color: colors.ink }),
  sub: given({ fontSize: 13 }),
  status: given({ fontSize: 13 }),
});

/**
 * The menu is positioned absolutely, so opening it covers what lies below instead of pushing the
 * board down. `top: 22` sets it below the button's line, and `right: 0` makes it grow to the left.
 * `state` has a fixed width, so the names beside it don't shift as the arrow and the status words
 * change with each turn.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: corners.card,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.mist,
  },
  active: { backgroundColor: colors.paper },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    borderWidth: 2,
    backgroundColor: colors.paper,
  },
  names: { flex: 1 },
  subLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  state: { width: 82, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  arrow: given({ fontSize: 10, marginRight: 5 }),
  dot: {
    width: 8,
    height: 8,
    marginRight: 5,
    borderRadius: 4,
    backgroundColor: given('rgba(0,0,0,0.16)'),
  },
  levelText: given({ fontSize: 12, fontWeight: '600' }),
  menu: {
    position: 'absolute',
    top: 22,
    right: 0,
    minWidth: 92,
    paddingVertical: 4,
    ...levels.floating,
    borderRadius: corners.card,
  },
  item: { minHeight: 44, paddingHorizontal: 14, justifyContent: 'center' },
  chosen: { backgroundColor: colors.leafMist },
});
