import { statusBar } from '@/core/device/statusBar';
import { useFocusEffect } from '@/core/navigation';

/** The system's clock and signs are light over a page that is dark at its top. */
export function useLightStatusBar() {
  useFocusEffect(() => {
    statusBar.setContent('light');
    return () => statusBar.setContent('dark');
  });
}
