import { useEffect, useEffectEvent, useState } from 'react';
import { info } from '@/core/device/info';
import { useSeek } from './useSeek';
import { useVideo, type VideoOptions } from './useVideo';

interface UprightVideoOptions extends Omit<VideoOptions, 'startsItself' | 'keepsAwake'> {
  /** Called when a finger starts and ends to seek; the pager must not turn in between. */
  onDragChange?: (isDragging: boolean) => void;
}

/** How long the progress line stays after a seek, in ms. */
const STAYS_MS = 2500;

/**
 * Distance from the window's sides, in points, at which a finger has reached the ends of the line.
 */
const EDGE = info.layout === 'phone' ? 60 : 20;

/**
 * A video that fills the window: a touch stops it and has it go on, and its line shows while it
 * stands and while a finger moves it. `UprightVideo` draws it.
 */
export function useUprightVideo({ onDragChange, ...options }: UprightVideoOptions) {
  const { isActive = true } = options;
  const video = useVideo({ ...options, keepsAwake: true });
  /** How many moves the line has been shown for already. */
  const [shownMoves, setShownMoves] = useState(0);
  const seek = useSeek(video, {
    total: video.duration,
    edge: EDGE,
    onDragChange,
    onSeek(seconds) {
      video.seek(seconds);
      video.play();
    },
  });
  const { moves } = seek;
  useEffect(() => {
    const timer = setTimeout(() => setShownMoves(moves), STAYS_MS);
    return () => clearTimeout(timer);
  }, [moves]);

  // While it waited beside another, the line may have been gone for a moment.
  const tryAgain = useEffectEvent(() => video.hasFailed && video.reload());
  useEffect(() => {
    if (isActive) tryAgain();
  }, [isActive]);

  const isPaused = isActive && !video.isPlaying && !video.hasFailed;
  return {
    video,
    seek,
    /** True when the listener has paused the video. */
    isPaused,
    isLineShown: isPaused || seek.isDragging || moves > shownMoves,
  };
}

export type UprightVideoModel = ReturnType<typeof useUprightVideo>;
