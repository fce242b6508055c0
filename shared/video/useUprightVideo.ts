import { useEffect, useState } from 'react';
import { info } from '@/core/device/info';
import { useSeek } from './useSeek';
import { useVideo } from './useVideo';

interface UprightVideoOptions {
  subject: string | number;
  /** Whether it is the one at rest, where one swipes through several. */
  isActive: boolean;
  /** One can't swipe on meanwhile. */
  onDragChange?: (isDragging: boolean) => void;
}

/** How long the line stays after a finger has moved the video. */
const STAYS_MS = 2500;

/** From here to the window's sides a finger on the line has reached its ends. */
const EDGE = info.layout === 'phone' ? 60 : 20;

/**
 * A video that fills the window: a touch stops it and has it go on, and its line shows while it
 * stands and while a finger moves it. `UprightVideo` draws it.
 */
export function useUprightVideo({ subject, isActive, onDragChange }: UprightVideoOptions) {
  const video = useVideo({ subject, isActive, keepsAwake: true });
  const [moves, setMoves] = useState(0);
  const seek = useSeek(video, {
    total: video.duration,
    edge: EDGE,
    onDragChange,
    onSeek(seconds) {
      video.seek(seconds);
      video.play();
      setMoves(moves + 1);
    },
  });
  useEffect(() => {
    if (moves === 0) return;
    const timer = setTimeout(() => setMoves(0), STAYS_MS);
    return () => clearTimeout(timer);
  }, [moves]);

  const isPaused = isActive && !video.isPlaying && !video.hasFailed;
  return {
    video,
    seek,
    /** It stands because somebody wants it to. */
    isPaused,
    isLineShown: isPaused || seek.isDragging || moves > 0,
  };
}

export type UprightVideoModel = ReturnType<typeof useUprightVideo>;
