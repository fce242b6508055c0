import { statusBar } from '@/core/device/statusBar';
import { useFocusEffect } from '@/core/navigation';

/**
 * Makes the system's clock and signs light while the page shows, for pages that are dark at the
 * top.
 */
export function useLightStatusBar() {
  useFocusEffect(() => {
    statusBar.setContent('light');
    return () => statusBar.setContent('dark');
  });
}
