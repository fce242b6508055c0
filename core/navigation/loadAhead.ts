import { loadPart } from '@/core/loadPart';
import { getRouteTable, loadAllRoutes } from './open';
import type { PageName } from './pages';
import type { Lazy } from './table';
import { loadEarly } from './useLazy';

/** Between two parts, so that a finger never waits for more than one. */
const PAUSE_MS = 100;

/**
 * Has the code of pages at hand, so that they aren't empty when they first open: what they open with,
 * those that the tabs begin with, and some others.
 */
export async function loadAhead(others: readonly PageName[]) {
  await loadPart(loadAllRoutes);
  const { tabs, rows } = getRouteTable();
  const first = Object.values(tabs).map(({ routes }) => routes[0] ?? '');
  const screens = [...first, ...others].flatMap((name) => {
    const { screen, pages = {} } = rows[name] ?? {};
    return [screen, ...Object.values(pages).map((page) => page.screen)];
  });
  const openings = Object.values(rows).map(({ opening }) => opening);
  for (const load of new Set([...openings, ...screens])) {
    if (!load) continue;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    await loadEarly(load as Lazy);
  }
}
