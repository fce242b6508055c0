import { statusBar } from '@/core/device/statusBar';
import { useFocusEffect } from '@/core/navigation';

/** How many pages ask for it: the next page comes to the front before the last one has left it. */
let asking = 0;

/**
 * Makes the system's clock and signs light while the page shows, for pages that are dark at the
 * top.
 */
export function useLightStatusBar(isDarkAtTop = true) {
  useFocusEffect(() => {
    if (!isDarkAtTop) return;
    asking += 1;
    statusBar.setContent('light');
    return () => {
      asking -= 1;
      if (asking === 0) statusBar.setContent('dark');
    };
  });
}
