import { useEffect, useState } from 'react';

/** Keeps a menu drawn while it moves out. */
export function usePresence(isShown: boolean, leavingMs: number): boolean {
  const [isThere, setThere] = useState(isShown);
  if (isShown && !isThere) setThere(true);
  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setThere(false), leavingMs);
    return () => clearTimeout(timer);
  }, [isShown, leavingMs]);
  return isThere;
}
