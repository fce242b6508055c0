/*
 * Puts the mahjong screen together from the state that useMahjong holds and the sizes that the
 * window allows. The window's measures become a layout, the layout becomes sizes, and both are
 * handed down, so the parts don't measure the window themselves. Presses travel the other way,
 * through the functions of `game`, and come back as a new table. The pool also reports through
 * setRoom how many discards fit, so what is drawn feeds back into the game.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { marked } from '@/core/kit/marked';
import { Motion } from '@/core/kit/Motion';
import { LiveText } from '@/core/kit/LiveText';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
import { ResultCard } from '../ResultCard';
import { Room } from '../Room';
import { useGameWindow } from '../window';
import { Controls } from './Controls';
import { computeMahjongLayout, sizesFor, type TableSizes } from './measures';
import { resultOf } from './result';
import { SEAT_NAMES, SEATS, type MahjongTableState } from './seats';
import { Table } from './Table';
import { labelForType, type MahjongTile } from './tileTypes';
import { TileFace } from './Tiles';
import { useMahjong } from './useMahjong';

/** What a tablet's hand and buttons need of the window's height, beyond what its table leaves. */
const handRoom = (scale: number) => 134 * scale - 124;

/** A game of mahjong at a time, against three computer seats. */
export default function MahjongGame() {
  const game = useMahjong();
  const { table } = game;
  const { width, height, isTablet } = useGameWindow();
  // Lays the table out for a hand of the given scale: 1 takes 10 from the height, 1.5 would take
  // 77. It is run twice, first with 1 and then with the scale that came out; the second result is
  // kept and not fed back again.
  const layoutFor = (hand: number) =>
    computeMahjongLayout(width, height - handRoom(hand), isTablet);
  // A larger table has larger tiles in the hand below it, and so less room.
  const layout = layoutFor(layoutFor(1).boardScales.hand);
  const sizes = sizesFor(layout);
  // A full hand is 14 tiles, the 13 held and the one drawn. 14 gaps are counted where 13 lie
  // between tiles, which leaves one to spare.
  const handWidth = 14 * (sizes.hand.width + sizes.handGap);
  // On a tablet the column is as wide as the table or the full hand, whichever is wider, and is
  // capped by columnW where it is used. A phone takes columnW as it is.
  const column = isTablet ? Math.max(layout.tableW, handWidth) : layout.columnW;
  // On a phone the news stands outside the scrolling room; on a tablet the status moves into the
  // hand's title. The result card needs both flags, so a finished table can be looked at without
  // it.
  return (
    <View style={styles.screen}>
      {!isTablet && (
        <View style={[styles.news, { width: layout.columnW }]}>
          <Text look="note" ink="soft" testID="mahjong-wall-count">
            牌墙剩余 {table.wall.length} 张
          </Text>
          <LiveText look="body" numberOfLines={1}>
            {table.statusText}
          </LiveText>
        </View>
      )}
      <Room above={height}>
        <View style={[styles.game, { width: Math.min(column, layout.columnW) }]}>
          <Seats table={table} sizes={sizes} />
          <Table table={table} layout={layout} sizes={sizes} onRoom={game.setRoom} />
          <Hand table={table} sizes={sizes} isTablet={isTablet} onPress={game.pressTile} />
          <Controls game={game} sizes={sizes} />
        </View>
      </Room>
      {table.gameOver && table.resultVisible && (
        <ResultCard
          result={resultOf(table)}
          width={320}
          onClose={game.hideResult}
          onRestart={game.restart}
        />
      )}
    </View>
  );
}

interface PartProps {
  table: MahjongTableState;
  sizes: TableSizes;
}

/**
 * currentSeat still names a seat when the game is over, so the mark depends on gameOver too. The
 * count covers the concealed hand alone, as open sets are kept in melds.
 */
const Seats = ({ table: { hands, currentSeat, gameOver }, sizes }: PartProps) => (
  <View style={styles.seats}>
    {SEATS.map((seat) => (
      <View key={seat} style={[styles.chip, !gameOver && currentSeat === seat && styles.active]}>
        <Text numberOfLines={1} style={[styles.chipName, { fontSize: sizes.chipName }]}>
          {SEAT_NAMES[seat]}
        </Text>
        <Text look="caption" ink="soft" numberOfLines={1} testID={`mahjong-hand-count-${seat}`}>
          手牌 {hands[seat].length} 张
        </Text>
      </View>
    ))}
  </View>
);

interface HandProps extends PartProps {
  isTablet: boolean;
  onPress: (tileId: number) => void;
}

/**
 * Seat 0 is the listener. Tiles are keyed, selected and reported by id, because a set has several
 * tiles of the same type; going by type would lift all of them at once.
 */
const Hand = ({ table, sizes, isTablet, onPress }: HandProps) => (
  <View>
    <View style={styles.handTitle}>
      <Text ink="soft" style={{ fontSize: sizes.handTitle }}>
        我的手牌
      </Text>
      {isTablet && (
        <LiveText numberOfLines={1} style={[styles.status, { fontSize: sizes.handTitle }]}>
          {table.statusText}
        </LiveText>
      )}
    </View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.hand, { gap: sizes.handGap }]}
    >
      {table.hands[0].map((tile) => (
        <HandTile
          key={tile.id}
          tile={tile}
          sizes={sizes}
          isSelected={tile.id === table.selectedTileId}
          onPress={onPress}
        />
      ))}
    </ScrollView>
  </View>
);

interface HandTileProps {
  tile: MahjongTile;
  sizes: TableSizes;
  isSelected: boolean;
  onPress: (tileId: number) => void;
}

/**
 * The selected tile rises by 3 points and is marked for assistive technology as well. A press
 * reports the id whether or not the tile is selected already, so the handler decides what a second
 * press means.
 */
const HandTile = ({ tile: { id, type }, sizes, isSelected, onPress }: HandTileProps) => (
  <Pressable
    role="button"
    aria-label={labelForType(type)}
    {...marked(isSelected)}
    testID={`mahjong-hand-${id}`}
    onPress={() => onPress(id)}
  >
    <Motion to={{ y: isSelected ? -3 : 0 }} ms={100}>
      <TileFace type={type} size={sizes.hand} selected={isSelected} />
    </Motion>
  </Pressable>
);

/**
 * In `hand`, flexGrow lets a short hand fill the strip and sit in its middle, while a longer one
 * runs past it and scrolls. The 6 points on top leave room for the raised tile, which the scroll
 * view would cut off.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  /** Stands still where the table scrolls, as it says what may be done. */
  news: { alignSelf: 'center', paddingTop: 8, paddingBottom: 4 },
  game: { flexGrow: 1, alignSelf: 'center', gap: 8, paddingTop: 4 },
  seats: { flexDirection: 'row', gap: 8 },
  chip: {
    flex: 1,
    paddingVertical: 5,
    alignItems: 'center',
    borderRadius: corners.card,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  active: given({
    borderColor: 'rgba(184,94,66,0.42)',
    backgroundColor: 'rgba(255,245,236,1)',
  }),
  chipName: { fontWeight: '700', color: colors.ink },
  handTitle: { flexDirection: 'row', gap: 12 },
  status: { flex: 1, textAlign: 'right', fontWeight: '700', color: colors.ink },
  hand: { paddingTop: 6, paddingBottom: 4, flexGrow: 1, justifyContent: 'center' },
});
