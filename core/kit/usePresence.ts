import { useEffect, useState } from 'react';

/** Whether something is to be drawn: while it shows, and while it leaves. */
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
