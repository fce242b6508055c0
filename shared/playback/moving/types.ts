import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a mover's number means: points to the right, points down, or turns about the centre. */
export type Way = 'x' | 'y' | 'turn';

/**
 * A number that moves a view. The movement is handed over once and then runs off the script
 * thread; no component draws anew for it.
 */
export interface Mover {
  /** Goes there at once and stays. */
  set(value: number): void;
  /** Goes there evenly; `onArrival` isn't called when something else happens on the way. */
  glide(to: number, ms: number, onArrival?: () => void): void;
  /** Goes there as a thing that was let go: fast at first, then gently. */
  settle(to: number, ms: number, onArrival?: () => void): void;
  /** Goes from here up to 1, and then from 0 to 1 again and again, a round in `ms`. */
  goRound(from: number, ms: number): void;
  /** Ends any movement and tells where. */
  stop(): number;
}

export interface MovingProps<AnyMover> {
  mover: AnyMover;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
