import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How far a view is from where it is laid out. */
export interface Offset {
  x: number;
  y: number;
}

export interface DraggableHandle {
  /** Goes there evenly. `onArrival` isn't called when a finger takes the view on the way. */
  glide(to: Offset, ms: number, onArrival?: () => void): void;
  /** Goes back to its place, fast at first and then gently; at once without `ms`. */
  goHome(ms?: number): void;
}

export interface DraggableProps {
  ref?: Ref<DraggableHandle>;
  /** What it is, for screen readers, to whom it is a button. */
  label: string;
  /** Lets touches through. */
  disabled?: boolean;
  onGrab?: () => void;
  /** At every movement of the finger. */
  onDrag?: (offset: Offset) => void;
  onRelease?: () => void;
  /** The finger left without having moved it. */
  onTap?: (offset: Offset) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A finger that moves less than this has tapped. */
export const TAP_SLOP = 6;
