/*
 * Lays out the gomoku page: a header with the state of play, the board, the buttons, and a result
 * card once a game has ended. The hook holds the game and its actions, the window's size gives the
 * layout, and everything below is drawn from these two. Taps and buttons call the hook's actions,
 * which lead to a new game and so to a new drawing. Phones and tablets share the structure and
 * differ in their styles.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { LiveText, SpokenText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
import { ResultCard, type ResultInfo } from '../ResultCard';
import { Room } from '../Room';
import { useGameWindow } from '../window';
import { Board, pointName } from './Board';
import { mayUndo, MOST_UNDOS, type GomokuGame as Game } from './game';
import { computeGomokuLayout } from './measures';
import { useGomoku } from './useGomoku';

/**
 * Keyed by winner, with draw for a finished game that has none. Using satisfies checks the entries
 * but keeps the three exact keys, so a lookup by winner is known to find a card.
 */
const results = given({
  black: { title: '你赢了！', subTitle: '黑棋获胜，判断很稳', accent: '#5E8E62' },
  white: { title: '再接再厉', subTitle: '白棋获胜，下一局可反制', accent: '#B26A45' },
  draw: { title: '平局', subTitle: '这盘很胶着，势均力敌', accent: '#7B6A53' },
} satisfies Record<string, ResultInfo>);

/**
 * The end of the game is asked first, because a missing winner means a draw only then; during play
 * it is missing as well.
 */
function statusOf({ gameOver, winner, turn }: Game) {
  if (!gameOver) return turn === 'black' ? '黑走' : '白走';
  if (!winner) return '平';
  return winner === 'black' ? '黑胜' : '白胜';
}

/** Height of what stands above a phone's board, without which more of it fits into small windows. */
const HEADER = 96;

/** Five in a row against the computer. The listener has the black stones and begins. */
export default function GomokuGame() {
  const { game, pressPoint, undo, restart, hideResult } = useGomoku();
  const { width, height, isTablet } = useGameWindow();
  const layout = computeGomokuLayout(width, height, isTablet);
  // Keeps the label from showing a number below 0. Whether the button works is decided by mayUndo,
  // not by this count.
  const undosLeft = Math.max(0, MOST_UNDOS - game.undoCount);
  // The column is exactly as wide as the board, so header and buttons centre on it. Closing the
  // card only clears resultVisible: the game stays over and the final position can be looked at.
  // The computer's move is also given as text, since its mark on the board can only be seen.
  return (
    <View style={styles.screen}>
      <Room above={HEADER}>
        <View style={[styles.game, isTablet && styles.wide, { width: layout.boardPixel }]}>
          <Header game={game} isTablet={isTablet} />
          <Board game={game} layout={layout} onPress={pressPoint} />
          <View style={styles.buttons}>
            <Button
              label={`撤销（剩${undosLeft}次）`}
              isDisabled={!mayUndo(game)}
              onPress={undo}
              style={styles.button}
            />
            <Button label="重新开始" onPress={restart} style={styles.button} />
          </View>
        </View>
      </Room>
      <SpokenText>{game.aiHint && pointName(game.aiHint, 'white')}</SpokenText>
      {game.gameOver && game.resultVisible && (
        <ResultCard
          result={results[game.winner ?? 'draw']}
          onClose={hideResult}
          onRestart={restart}
        />
      )}
    </View>
  );
}

/**
 * The dot follows turn alone, while the text beside it changes to the result when the game is
 * over.
 */
const Header = ({ game, isTablet }: { game: Game; isTablet: boolean }) => (
  <View style={styles.header}>
    <Text style={isTablet ? tablet.caption : phone.caption}>人机对战 · 15×15</Text>
    <View style={[styles.bar, isTablet ? tablet.bar : phone.bar]}>
      <View style={[styles.chip, isTablet ? tablet.chip : phone.chip]}>
        <Text ink="leaf" style={isTablet ? tablet.chipText : phone.chipText}>
          AI
        </Text>
      </View>
      <View style={[styles.dot, game.turn === 'white' && styles.whiteDot]} />
      <LiveText style={isTablet ? tablet.status : phone.status}>{statusOf(game)}</LiveText>
    </View>
  </View>
);

/**
 * Has the same keys as the tablet's sheet below, as the header picks between the two key by key. A
 * style added to one needs its partner in the other.
 */
const phone = StyleSheet.create({
  caption: given({ fontSize: 15, fontWeight: '800', color: colors.ink }),
  bar: { paddingHorizontal: 14, paddingVertical: 10 },
  chip: { paddingHorizontal: 12, paddingVertical: 8 },
  chipText: given({ fontSize: 13, fontWeight: '800' }),
  status: given({ fontSize: 14, fontWeight: '600', color: colors.ink }),
});

const tablet = StyleSheet.create({
  caption: given({ fontSize: 16, fontWeight: '800', color: colors.ink }),
  bar: { minHeight: 56, paddingHorizontal: 18, paddingVertical: 12 },
  chip: { paddingHorizontal: 14, paddingVertical: 9 },
  chipText: given({ fontSize: 14, fontWeight: '800' }),
  status: given({ fontSize: 15, fontWeight: '600', color: colors.ink }),
});

/**
 * On a tablet, wide comes after game in the style list, so its top alignment and gap of 10 replace
 * the centring and the 16. The white dot's border lies inside its 10 points, which leaves 7 of
 * white and keeps both dots equal in size.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  game: { flexGrow: 1, alignSelf: 'center', justifyContent: 'center', gap: 16, paddingTop: 12 },
  wide: { justifyContent: 'flex-start', gap: 10 },
  header: { alignItems: 'center', gap: 8 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: corners.pill,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  chip: { borderRadius: corners.pill, backgroundColor: colors.leafMist },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: given('#141210') },
  whiteDot: { borderWidth: 1.5, ...given({ backgroundColor: '#FFFFFF', borderColor: '#8a7a60' }) },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: { minWidth: 126 },
});
