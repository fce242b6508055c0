import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewInstance, ViewProps } from 'react-native';
import { createStore, useStore } from '@/core/store';
import type { Video } from './useVideo';

interface SeekOptions {
  /** Length of the whole bar, in seconds. */
  total: number;
  onSeek: (seconds: number) => void;
  onDragChange?: (isDragging: boolean) => void;
  /**
   * Distance from the window's sides, in points, at which a finger has reached the ends of the bar.
   */
  edge?: number;
}

/** How far a key or a screen reader's gesture seeks, in seconds. */
const STEP = 10;

/**
 * Seeks a video by a finger on its progress bar. Spread `handlers` onto the whole area that takes
 * touches.
 */
export function useSeek(video: Video, { total, onSeek, onDragChange, edge = 0 }: SeekOptions) {
  const area = useRef<ViewInstance>(null);
  const frame = useRef({ x: 0, width: 0 });
  const [dragged] = useState(() => createStore<number | undefined>(undefined));
  const [isDragging, setDragging] = useState(false);
  const [moves, setMoves] = useState(0);

  /** Browsers measure a little later, so a quick tap may be over before its place is known. */
  const afterMeasuring = (then: () => void) =>
    area.current?.measureInWindow((x, _, width) => {
      frame.current = { x, width };
      then();
    });
  function follow({ nativeEvent }: GestureResponderEvent) {
    const { x, width } = frame.current;
    const spared = Math.max(0, edge - x);
    const reach = width - 2 * spared;
    const part = reach > 0 ? (nativeEvent.pageX - x - spared) / reach : 0;
    dragged.set(Math.min(1, Math.max(0, part)) * total);
  }
  function change(isNow: boolean) {
    setDragging(isNow);
    onDragChange?.(isNow);
  }
  function seek(seconds: number) {
    setMoves((before) => before + 1);
    onSeek(seconds);
  }
  function end() {
    const seconds = dragged.get();
    dragged.set(undefined);
    change(false);
    if (seconds !== undefined) seek(seconds);
  }

  const handlers = {
    ref: area,
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      event.persist();
      change(true);
      afterMeasuring(() => follow(event));
    },
    onResponderMove: follow,
    onResponderRelease: () => afterMeasuring(end),
    onResponderTerminate: () =>
      afterMeasuring(() => {
        dragged.set(undefined);
        change(false);
      }),
  } satisfies ViewProps & { ref: typeof area };

  return {
    isDragging,
    dragged,
    handlers,
    total,
    /** How many times the listener has sought. */
    moves,
    /** Seeks by keys and screen readers. */
    step: (steps: number) =>
      seek(Math.min(total, Math.max(0, video.position.get() + steps * STEP))),
  };
}

export type Seek = ReturnType<typeof useSeek>;

/** The position to show: that of the finger while it seeks, else that of the video. */
export function useShownPosition(video: Video, seek: Seek): number {
  const position = useStore(video.position);
  return useStore(seek.dragged) ?? position;
}
