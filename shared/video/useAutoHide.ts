import { useEffect, useState } from 'react';

/**
 * Shows controls that disappear after a while, unless the video is paused or somebody uses them.
 * They also appear when fullscreen begins or ends, and stay longer with each of the `moves` by which
 * a listener seeks.
 */
export function useAutoHide(
  isPlaying: boolean,
  isHeld: boolean,
  ms: number,
  isFullscreen = false,
  moves = 0,
) {
  const [isShown, setShown] = useState(true);
  const [wasFullscreen, setWasFullscreen] = useState(isFullscreen);
  if (isFullscreen !== wasFullscreen) {
    setWasFullscreen(isFullscreen);
    setShown(true);
  }
  // The controls show while the video is paused, and for a while after it goes on.
  if (!isPlaying && !isShown) setShown(true);

  const mayHide = isPlaying && !isHeld && isShown;
  useEffect(() => {
    if (!mayHide) return;
    const timer = setTimeout(() => setShown(false), ms);
    return () => clearTimeout(timer);
  }, [mayHide, ms, isFullscreen, moves]);

  return {
    isShown: isShown || isHeld,
    /** Shows or hides the controls; call it for a press on the picture. */
    toggle: () => isPlaying && setShown(!isShown),
  };
}
