import type { ChiPair, MahjongTile } from './tileTypes';

/** The listener is 0; play goes on to the next number, and from 3 to 0. */
export type Seat = 0 | 1 | 2 | 3;

export const SEATS: readonly Seat[] = [0, 1, 2, 3];
export const SEAT_NAMES = ['我方', '东家', '北家', '西家'] as const;

export const seatAfter = (seat: Seat, steps = 1) => ((seat + steps) % 4) as Seat;

/** Something of each seat, in the order of the seats. */
export type OfSeats<Value> = readonly [Value, Value, Value, Value];

export function changeSeat<Value>(
  all: OfSeats<Value>,
  seat: Seat,
  change: (value: Value) => Value,
): OfSeats<Value> {
  return all.map((value, one) => (one === seat ? change(value) : value)) as unknown as [
    Value,
    Value,
    Value,
    Value,
  ];
}

export type MeldKind = 'chi' | 'peng' | 'gang';
export type ClaimKind = MeldKind | 'hu';

/** A set that lies open, with the types of its tiles. */
export interface MahjongMeld {
  type: MeldKind;
  tiles: readonly number[];
}

/** What a seat can do with another one's discard. */
export interface SeatClaim {
  seat: Seat;
  canHu: boolean;
  canGang: boolean;
  canPeng: boolean;
  chiOptions: readonly ChiPair[];
}

/** A discard that the listener may take. */
export interface ClaimOffer extends Omit<SeatClaim, 'seat'> {
  fromSeat: Seat;
  tileType: number;
}

export interface MahjongTableState {
  /** Draws take the last tile, the one after a kong the first. */
  wall: readonly MahjongTile[];
  /** Tiles that only their seat sees, always sorted. */
  hands: OfSeats<readonly MahjongTile[]>;
  /** The latest discards of each seat, as many as its place on the table shows. */
  discards: OfSeats<readonly number[]>;
  discardCaps: OfSeats<number>;
  melds: OfSeats<readonly MahjongMeld[]>;
  currentSeat: Seat;
  selectedTileId?: number;
  gameOver: boolean;
  /** Missing at the end of a game that nobody won. */
  winner?: Seat;
  winByDiscard: boolean;
  discarder?: Seat;
  resultVisible: boolean;
  statusText: string;
  claimOffer?: ClaimOffer;
}
