import { useEffect } from 'react';
import { statusBar } from '@/core/device/statusBar';
import { usePageFocus } from '@/core/navigation';

/** Clock and signs are white while a dark page shows. */
export function useLightStatusBar() {
  const isShown = usePageFocus();
  useEffect(() => {
    if (!isShown) return;
    statusBar.setContent('light');
    return () => statusBar.setContent('dark');
  }, [isShown]);
}
