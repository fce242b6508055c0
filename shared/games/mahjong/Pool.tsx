import { StyleSheet, View, type ViewStyle } from 'react-native';
import { compass } from '@/assets/drawings/draw/gamePieces.mjs';
import { given } from '@/core/kit/given';
import { Drawing } from '../Drawing';
import { calcDiscardCap, type TableSizes } from './measures';
import { SEAT_NAMES, SEATS, type MahjongTableState, type Seat } from './seats';
import { labelForType } from './tileTypes';
import { TileFace } from './Tiles';

interface PoolProps {
  table: MahjongTableState;
  sizes: TableSizes;
  /** Told how many discards of a seat there is room for. */
  onRoom: (seat: Seat, cap: number) => void;
}

/** The most discards that are shown of a seat, and that a seat at the side has room for. */
const MOST_SHOWN = 18;
const MOST_BESIDE = 6;

/** The middle of the table, where each seat lays its discards before itself. */
export function Pool({ table, sizes, onRoom }: PoolProps) {
  const { pool, compass: rose, discard, discardGap } = sizes;
  return (
    <View
      style={[
        styles.pool,
        {
          left: pool.x,
          right: pool.x,
          top: pool.y,
          bottom: pool.y,
          borderRadius: pool.corner,
        },
      ]}
    >
      {SEATS.map((seat) => (
        <View
          key={seat}
          accessible
          role="img"
          aria-label={`${SEAT_NAMES[seat]}弃牌：${table.discards[seat].map(labelForType).join(' ')}`}
          onLayout={({ nativeEvent: { layout } }) => {
            const { width, height } = discard;
            const cap = calcDiscardCap(layout.width, layout.height, width, height, discardGap);
            onRoom(seat, seat % 2 ? Math.min(cap, MOST_BESIDE) : cap);
          }}
          style={[styles.zone, zoneOf(seat, sizes)]}
        >
          <View style={[styles.discards, { gap: discardGap }]}>
            {table.discards[seat].slice(-MOST_SHOWN).map((type, index) => (
              <TileFace key={index} type={type} size={discard} />
            ))}
          </View>
        </View>
      ))}
      <View style={styles.middle}>
        <Drawing
          shapes={compass(rose.size, rose.letter)}
          width={rose.size}
          height={rose.size}
          room={4}
          isCentred
        />
      </View>
    </View>
  );
}

/** Where a seat's discards lie; what is centred in the pool is moved back by half of itself. */
function zoneOf(seat: Seat, { pool: { margin }, zone }: TableSizes): ViewStyle {
  if (seat % 2 === 0) {
    const edge = seat === 0 ? { bottom: margin } : { top: margin };
    return { ...edge, height: zone.high, width: '62%', minWidth: 167, alignSelf: 'center' };
  }
  const edge = seat === 1 ? { right: margin } : { left: margin };
  return {
    ...edge,
    height: zone.sideHigh,
    width: '33%',
    top: '50%',
    marginTop: -zone.sideHigh / 2,
  };
}

const styles = StyleSheet.create({
  pool: {
    position: 'absolute',
    alignItems: 'center',
    backgroundColor: given('rgba(11,38,26,0.22)'),
  },
  zone: {
    position: 'absolute',
    padding: 4,
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: given('rgba(255,255,255,0.07)'),
  },
  // A row that just fits must not break for a fraction of a point.
  discards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: -0.5,
  },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
