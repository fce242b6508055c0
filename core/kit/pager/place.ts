/** Where a tab stands in its row. */
export type Place = { x: number; width: number };

/**
 * Where a mark stands that follows the pages: under the tab of the page that shows, and on the way
 * to the next while the pages move. `position` is the page's index with the part already turned.
 */
export function placeBetween(tabs: readonly Place[], position: number): Place {
  'worklet';
  const last = tabs.length - 1;
  const from = Math.min(last, Math.max(0, Math.floor(position)));
  const tab = tabs[from];
  const next = tabs[Math.min(last, from + 1)];
  if (!tab || !next) return { x: 0, width: 0 };
  const way = Math.min(1, Math.max(0, position - from));
  return { x: tab.x + (next.x - tab.x) * way, width: tab.width + (next.width - tab.width) * way };
}
