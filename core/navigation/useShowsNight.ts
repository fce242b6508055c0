import { useRouteTable } from './open';
import { rowFor, type PageLook, type RouteTable } from './table';
import type { NavigationTree } from './tree';
import { useRootState } from './useRootState';

/** The row of the page that shows. That of a page below an overlay, as it stays visible. */
export function shownRow(table: RouteTable, { routes }: NavigationTree): PageLook | undefined {
  const top = routes.findLast(
    ({ name, params }) => rowFor(table, table.root, name, params).presentation !== 'overlay',
  );
  if (!top || top.name !== table.root.routes[0])
    return top && rowFor(table, table.root, top.name, top.params);
  const tab = top.state?.routes[top.state.index ?? 0];
  const stack = tab && table.tabs[tab.name];
  const page = tab?.state?.routes.at(-1);
  return stack && page && rowFor(table, stack, page.name, page.params);
}

/** Whether a dark page shows. The bars around the pages then take their night form. */
export function useShowsNight(): boolean {
  const table = useRouteTable();
  const tree = useRootState();
  return Boolean(tree && shownRow(table, tree)?.isNight);
}
