import { navigationBar } from '@/core/device/navigationBar';
import { getRouteTable, navigationRef } from '@/core/navigation/open';
import { shownRow } from '@/core/navigation/useShowsNight';

/** Keeps Android's buttons visible, which lie on the page. */
export function followNight() {
  const look = () => {
    const page = shownRow(getRouteTable(), navigationRef.getRootState()!);
    navigationBar.lieOn('page', page?.isNight === true);
  };
  look();
  navigationRef.addListener('state', look);
}
