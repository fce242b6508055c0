import { useEffect, useState } from 'react';

export const FADE_MS = 280;

/** Fades out, changes what is shown, and fades in again. */
export function useCrossFade<Shown>(first: Shown) {
  const [shown, setShown] = useState(first);
  const [next, setNext] = useState(first);
  useEffect(() => {
    if (next === shown) return;
    const timer = setTimeout(() => setShown(next), FADE_MS);
    return () => clearTimeout(timer);
  }, [next, shown]);
  return { shown, isVisible: next === shown, show: setNext };
}
