import { useEffect, useState } from 'react';

/**
 * Controls that go by themselves while the video plays, unless somebody holds on to them. Fullscreen
 * begins and ends with them.
 */
export function useAutoHide(isPlaying: boolean, isHeld: boolean, ms: number, isFullscreen = false) {
  const [isShown, setShown] = useState(true);
  const [wasFullscreen, setWasFullscreen] = useState(isFullscreen);
  if (isFullscreen !== wasFullscreen) {
    setWasFullscreen(isFullscreen);
    setShown(true);
  }
  // They are there from when the video pauses until a while after it goes on.
  if (!isPlaying && !isShown) setShown(true);

  const mayHide = isPlaying && !isHeld && isShown;
  useEffect(() => {
    if (!mayHide) return;
    const timer = setTimeout(() => setShown(false), ms);
    return () => clearTimeout(timer);
  }, [mayHide, ms, isFullscreen]);

  return {
    isShown: isShown || isHeld,
    /** What a press on the picture does. */
    toggle: () => isPlaying && setShown(!isShown),
  };
}
