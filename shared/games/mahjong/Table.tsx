/*
 * Draws the table in layers, each over the one before: felt, names with face-down tiles, the pool
 * of discards, and last the open sets. Seats are numbers: 0 is the listener below, 1 sits at the
 * right, 2 at the top and 3 at the left. Even seats therefore lay their tiles in rows and odd ones
 * in columns, which the code tests with seat % 2. It keeps no state; positions come from `sizes`,
 * and onRoom is only passed through to the pool.
 */
import { ScrollView, StyleSheet, View, type ImageStyle, type ViewStyle } from 'react-native';
import corner from '@/assets/pictures/games/mahjong-cloth-corner.svg';
import cloth from '@/assets/pictures/games/mahjong-cloth.webp';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Text } from '@/core/kit/Text';
import type { MahjongLayout, TableSizes } from './measures';
import { Pool } from './Pool';
import { SEAT_NAMES, SEATS, type MahjongMeld, type MahjongTableState, type Seat } from './seats';
import { labelForType } from './tileTypes';
import { HiddenTiles, TileFace } from './Tiles';

interface TableProps {
  table: MahjongTableState;
  layout: MahjongLayout;
  sizes: TableSizes;
  onRoom: (seat: Seat, cap: number) => void;
}

/** The table, seen from above, with the listener at its lower side. */
export function Table({ table, layout: { tablet, tableW, tableH }, sizes, onRoom }: TableProps) {
  // Of the other seats' hands only the length is used here, so their tiles are not given away, not
  // even to a screen reader.
  const { hands, melds } = table;
  const { label, topSeat, sideSeat, rowBack, columnBack } = sizes;
  const words = { fontSize: label.size, lineHeight: label.line };
  // Kept apart from `words` because the listener's label has no tiles under it and goes without
  // this margin.
  const below = { marginBottom: label.below };
  // The children are positioned absolutely and give the table no height. A tablet therefore sets
  // both measures, while a phone stretches the table over the free room, with at least 360 points.
  return (
    <View style={[styles.table, tablet ? { width: tableW, height: tableH } : styles.filling]}>
      <View style={styles.felt}>
        <Image source={cloth} style={styles.cloth} />
        {corners.map((place, index) => (
          <Image key={index} source={corner} style={[styles.corner, place]} />
        ))}
      </View>
      <View style={[styles.seat, { top: 6, left: topSeat, right: topSeat }]}>
        <Text ink="onNight" style={[words, below]}>
          北家 · {hands[2].length}张
        </Text>
        <HiddenTiles count={hands[2].length} size={rowBack} facing="away" />
      </View>
      {([3, 1] as const).map((seat) => (
        <View
          key={seat}
          style={[styles.seat, sideSeat, seat === 3 ? styles.leftSeat : styles.rightSeat]}
        >
          <View style={styles.sideHand}>
            <Text ink="onNight" style={[styles.sideName, words, below]}>
              {SEAT_NAMES[seat]}
              {'\n'}
              {hands[seat].length}张
            </Text>
            <HiddenTiles
              count={hands[seat].length}
              size={columnBack}
              facing={seat === 3 ? 'left' : 'right'}
            />
          </View>
        </View>
      ))}
      <View style={[styles.seat, styles.ownSeat]}>
        <Text ink="onNight" style={words}>
          我方弃牌区（南位）
        </Text>
      </View>
      <Pool table={table} sizes={sizes} onRoom={onRoom} />
      {SEATS.map((seat) => (
        <Melds key={seat} seat={seat} melds={melds[seat]} sizes={sizes} />
      ))}
    </View>
  );
}

/**
 * Places the strip for a seat's open sets. Above and below it is held between a left and a right
 * distance, so its width follows the table's.
 */
function stripOf(seat: Seat, { topMelds, bottomMelds, sideMelds }: TableSizes): ViewStyle {
  if (seat === 2) return { top: topMelds.top, left: topMelds.side, right: topMelds.side };
  if (seat === 0)
    return { bottom: bottomMelds.bottom, left: bottomMelds.side, right: bottomMelds.side };
  // At the sides the width is fixed and the height has a limit, beyond which the sets scroll. Only
  // 1 and 3 get this far, so whatever isn't 3 is at the right.
  const { side, top, width, maxHeight } = sideMelds;
  return { top, width, maxHeight, ...(seat === 3 ? { left: side } : { right: side }) };
}

interface MeldsProps {
  seat: Seat;
  melds: readonly MahjongMeld[];
  sizes: TableSizes;
}

/** The sets that a seat has laid open. */
function Melds({ seat, melds, sizes }: MeldsProps) {
  // Without sets there is no strip at all, so no empty scroll view lies over the table.
  if (melds.length === 0) return null;
  // Decides three things together: which way the strip scrolls, how the sets follow each other and
  // how the tiles lie within a set. They must agree, or sets would run out of the strip across its
  // scrolling direction.
  const isRow = seat % 2 === 0;
  return (
    <ScrollView
      horizontal={isRow}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={[styles.strip, stripOf(seat, sizes)]}
      contentContainerStyle={[styles.melds, isRow && styles.meldRow]}
    >
      {melds.map(({ tiles }, index) => (
        <View
          key={index}
          testID={`mahjong-meld-${seat}-${index}`}
          accessible
          role="img"
          aria-label={`${SEAT_NAMES[seat]}：${tiles.map(labelForType).join(' ')}`}
          style={[styles.meld, isRow && styles.rowOfTiles]}
        >
          {tiles.map((type, place) => (
            <TileFace key={place} type={type} size={sizes.meld} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/** The sprig is sewn into the upper left corner, and turned for the others. */
const corners: readonly ImageStyle[] = [
  { top: 0, left: 0 },
  { top: 0, right: 0, transform: [{ rotate: '90deg' }] },
  { bottom: 0, right: 0, transform: [{ rotate: '180deg' }] },
  { bottom: 0, left: 0, transform: [{ rotate: '270deg' }] },
];

/**
 * Only `felt` clips to the rounded edge, which trims the cloth and the sprigs but not the seats
 * and tiles above them. A sprig is a square of 60, so turning it about its middle by quarters
 * keeps it in its corner. `meldRow` grows to the strip's width, so a few sets are centred and many
 * still scroll.
 */
const styles = StyleSheet.create({
  table: {
    alignSelf: 'center',
    borderRadius: 20,
    ...given({ backgroundColor: '#2B6B4A', boxShadow: '0 6px 0 -4px #1d4a33' }),
  },
  filling: { alignSelf: 'stretch', flexGrow: 1, minHeight: 360 },
  felt: { ...StyleSheet.absoluteFill, borderRadius: 20, overflow: 'hidden' },
  cloth: { width: '100%', height: '100%' },
  corner: { position: 'absolute', width: 60, height: 60 },
  seat: { position: 'absolute', alignItems: 'center' },
  leftSeat: { left: 2, alignItems: 'flex-start' },
  rightSeat: { right: 2, alignItems: 'flex-end' },
  sideHand: { alignItems: 'center', marginHorizontal: 2 },
  ownSeat: { left: 0, right: 0, bottom: 12 },
  sideName: { textAlign: 'center' },
  strip: { position: 'absolute', flexGrow: 0 },
  melds: { gap: 5 },
  meldRow: { flexGrow: 1, justifyContent: 'center' },
  meld: { gap: 2 },
  rowOfTiles: { flexDirection: 'row' },
});
