export type Orientation = 'PORTRAIT' | 'LANDSCAPE';

export interface OrientationService {
  current(): Orientation;
  listen(listener: (orientation: Orientation) => void): () => void;
  /** Turns the page and keeps it so, however the device is held. */
  lock(orientation: Orientation): Promise<void>;
  /** Lets the page follow the device again. */
  unlock(): Promise<void>;
  /** Lifts the lock as soon as somebody turns the phone. */
  letTurn(): Promise<void>;
}
