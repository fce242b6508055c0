import { useEffect, useState } from 'react';
import { cutText } from '@/core/cutText';
import { useReducedMotion } from '@/core/device/reducedMotion';

const STEP_MS = 32;

/** How many steps it takes to catch up with a piece. */
const STEPS = 8;

/** Has a text that comes in pieces grow evenly, as if it were being written; what was there stands. */
export function useEvenly(text: string) {
  const [length, setLength] = useState(text.length);
  const isWritten = useReducedMotion() || length >= text.length;

  useEffect(() => {
    if (isWritten) return;
    const next = Math.min(text.length, length + Math.ceil((text.length - length) / STEPS));
    const timer = setTimeout(() => setLength(next), STEP_MS);
    return () => clearTimeout(timer);
  }, [text, length, isWritten]);

  return isWritten ? text : cutText(text, length);
}
