import { statusBar } from '@/core/device/statusBar';
import { useFocusEffect } from '@/core/navigation';

/** The latest wish counts: the next page comes to the front before the last one has left it. */
const wishes = new Set<{ isLight: boolean }>();

const show = () => statusBar.setContent([...wishes].at(-1)?.isLight ? 'light' : 'dark');

/** Makes the system's clock and signs light or dark until the returned function is called. */
export function wishForStatusBar(isLight: boolean) {
  const wish = { isLight };
  wishes.add(wish);
  show();
  return () => {
    wishes.delete(wish);
    show();
  };
}

/**
 * Makes the system's clock and signs light while the page shows, for pages that are dark at the
 * top.
 */
export function useLightStatusBar(isDarkAtTop = true) {
  useFocusEffect(() => wishForStatusBar(isDarkAtTop));
}
