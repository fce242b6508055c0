import { useEffect, useState } from 'react';

/** Controls that go by themselves while the video plays, unless somebody holds on to them. */
export function useAutoHide(isPlaying: boolean, isHeld: boolean, ms: number) {
  const [isShown, setShown] = useState(true);
  // They are there from when the video pauses until a while after it goes on.
  if (!isPlaying && !isShown) setShown(true);

  const mayHide = isPlaying && !isHeld && isShown;
  useEffect(() => {
    if (!mayHide) return;
    const timer = setTimeout(() => setShown(false), ms);
    return () => clearTimeout(timer);
  }, [mayHide, ms]);

  return {
    isShown: isShown || isHeld,
    /** What a press on the picture does. */
    toggle: () => isPlaying && setShown(!isShown),
  };
}
