import { loadPart } from '@/core/loadPart';
import { getRouteTable, loadAllRoutes } from './open';
import type { Lazy } from './table';
import { loaded } from './useLazy';

/** Between two parts, so that a finger never waits for more than one. */
const PAUSE_MS = 100;

/** Has the code of the pages that the tabs open on at hand, so that a first visit isn't empty. */
export async function loadTabs() {
  await loadPart(loadAllRoutes);
  const { tabs, rows } = getRouteTable();
  const pages = Object.values(tabs).flatMap(({ routes: [first = ''] }) => {
    const { screen, pages = {} } = rows[first] ?? {};
    return [screen, ...Object.values(pages).map((page) => page.screen)];
  });
  for (const load of pages) {
    if (!load) continue;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    loaded.set(load, (await loadPart(load as Lazy)).default);
  }
}
