import { useEffect, useState } from 'react';
import { keyValue } from '@/core/device/keyValue';
import { usePageFocus } from '@/core/navigation';

const KEY = '@system:bookViewMode';

const report = (error: Error) => console.warn('book view mode:', error.name);

/** Whether books list their articles as cards with pictures, or as a table of contents. */
export function useViewMode() {
  const isShown = usePageFocus();
  const [hasCards, setHasCards] = useState(false);

  useEffect(() => {
    if (isShown) keyValue.get(KEY).then((mode) => setHasCards(mode === '0'), report);
  }, [isShown]);

  return {
    hasCards,
    change() {
      setHasCards(!hasCards);
      keyValue.set(KEY, hasCards ? '1' : '0').catch(report);
    },
  };
}
