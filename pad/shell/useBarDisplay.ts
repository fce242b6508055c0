import { useEffect, useState } from 'react';
import { listen } from '@/core/events';

/** Whether the bars may show: pages that need the whole window hide them for that time. */
export function useBarDisplay() {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => listen('BottomBarDisplay', ({ display }) => setIsShown(display)), []);
  return isShown;
}
