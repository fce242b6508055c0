import { useEffect } from 'react';
import { loadPart } from '@/core/loadPart';
import { getRouteTable, loadAllRoutes } from './open';
import type { PageName } from './pages';
import type { Lazy } from './table';
import { loaded, loadEarly } from './useLazy';

/** Between two parts, so that a finger never waits for more than one. */
const PAUSE_MS = 100;

async function loadEach(parts: readonly unknown[]) {
  for (const load of new Set(parts)) {
    if (!load || loaded.has(load)) continue;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    await loadEarly(load as Lazy);
  }
}

async function loadPages(names: readonly string[]) {
  await loadPart(loadAllRoutes);
  const { rows } = getRouteTable();
  const screens = names.flatMap((name) => {
    const { screen, pages = {} } = rows[name] ?? {};
    return [screen, ...Object.values(pages).map((page) => page.screen)];
  });
  await loadEach(screens);
}

/**
 * Has the code of pages at hand, so that they aren't empty when they first open: what they open with,
 * those that the tabs begin with, and some others.
 */
export async function loadAhead(others: readonly PageName[]) {
  await loadPart(loadAllRoutes);
  const { tabs, rows } = getRouteTable();
  await loadEach(Object.values(rows).map(({ opening }) => opening));
  const first = Object.values(tabs).map(({ routes }) => routes[0] ?? '');
  await loadPages([...first, ...others]);
}

/** The same for the pages to which the calling component shows the way; unknown names do nothing. */
export function useLoadedAhead(names: readonly string[]) {
  const all = names.join();
  useEffect(() => void loadPages(all.split(',')), [all]);
}
