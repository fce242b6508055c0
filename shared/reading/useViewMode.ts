import { useEffect, useState } from 'react';
import { usePageFocus } from '@/core/navigation';
import { keep } from '@/core/state/keep';

/** 0 stands for cards, 1 for a table of contents. */
const viewMode = keep('@system:bookViewMode', { read: Number, first: 1 });

const report = (error: Error) => console.warn('book view mode:', error.name);

/**
 * Whether books list their articles as cards with pictures, or as a table of contents; undefined
 * until that is known.
 */
export function useViewMode() {
  const isShown = usePageFocus();
  const [hasCards, setHasCards] = useState<boolean>();

  useEffect(() => {
    if (!isShown) return;
    viewMode.get().then(
      (mode) => setHasCards(mode === 0),
      (error: Error) => {
        report(error);
        setHasCards((known = false) => known);
      },
    );
  }, [isShown]);

  return {
    hasCards,
    change() {
      setHasCards(!hasCards);
      viewMode.change(() => (hasCards ? 1 : 0)).catch(report);
    },
  };
}
