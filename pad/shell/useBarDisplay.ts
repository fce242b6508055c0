import { useEffect, useState } from 'react';
import { listen } from '@/core/events';

/** Whether the bars may show. Pages that need the whole window hide them for a while. */
export function useBarDisplay() {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => listen('BottomBarDisplay', ({ display }) => setIsShown(display)), []);
  return isShown;
}
