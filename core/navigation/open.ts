import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';
import { createStore, useStore } from '@/core/store';
import { toState, type Place } from './links';
import { findPage, lacksParams, owningTab, type Params, type RouteTable } from './table';

export const navigationRef = createNavigationContainerRef();

/** Empty until the layout that runs has set its own. */
const routeTable = createStore<RouteTable>({
  rows: {},
  root: { routes: [] },
  tabs: {},
  aliases: {},
  links: [],
});
export const { get: getRouteTable, set: setRouteTable } = routeTable;

/** The table, drawn anew when the rest of it arrives. */
export const useRouteTable = () => useStore(routeTable);

let loading: Promise<void> | undefined;

/** The first page stands on a table of its own; all others need the whole one. */
export async function loadAllRoutes() {
  const { loadAll } = getRouteTable();
  if (!loadAll) return;
  loading ??= Promise.all([loadAll(), import('./frame')]).then(([routes, { frame }]) =>
    setRouteTable({ ...routes, ...frame }),
  );
  try {
    await loading;
  } catch (error) {
    loading = undefined;
    throw error;
  }
}

interface State {
  key?: string;
  index?: number;
  routeNames?: string[];
  routes: { name: string; key?: string; params?: object; state?: State }[];
}

/** The navigators around what is shown, the innermost first. */
function openNavigators(): State[] {
  const found: State[] = [];
  let state = navigationRef.isReady() ? (navigationRef.getRootState() as State) : undefined;
  while (state) {
    found.unshift(state);
    state = state.routes[state.index ?? state.routes.length - 1]?.state;
  }
  return found;
}

/** The tab that lies below what is shown when it has the page, else the one that owns it. */
function tabFor(routes: RouteTable, route: string): string | undefined {
  const tabs = openNavigators().at(-1)?.routes[0]?.state;
  const shown = tabs?.routes[tabs.index ?? 0]?.name ?? '';
  return routes.tabs[shown]?.routes.includes(route) ? shown : owningTab(routes, route);
}

function openInTab({ root }: RouteTable, tab: string, route: string, params?: Params) {
  const inner = { screen: route, params, initial: false, pop: true };
  const [tabs = ''] = root.routes;
  navigationRef.dispatch(
    CommonActions.navigate(tabs, { screen: tab, params: inner }, { pop: true }),
  );
}

/**
 * Opens a page by name from anywhere: in the navigator that is shown when it has the page, else
 * around it, else in a tab that has it, also when that tab was never opened. A page that is
 * already open is returned to, and what lies above it closes. False when the app has no such page.
 */
export function openRoute(name: string, asked?: Params): boolean {
  const table = getRouteTable();
  if (table.loadAll) {
    void loadAllRoutes().then(() => openRoute(name, asked));
    return true;
  }
  const found = findPage(table, name, asked);
  if (!found || !navigationRef.isReady()) return false;
  const { route, params } = found;
  const holder = openNavigators().find((state) => state.routeNames?.includes(route));
  if (holder) {
    navigationRef.dispatch({
      ...CommonActions.navigate(route, params, { pop: true }),
      target: holder.key,
    });
    return true;
  }
  const tab = tabFor(table, route);
  if (!tab) return false;
  openInTab(table, tab, route, params);
  return true;
}

/**
 * Opens a page that a server named. Names that this version doesn't have ask for a newer app; a
 * page that came without the parameters it lives on stays closed.
 */
export function openNamedRoute(name: string, params?: Params): boolean {
  const table = getRouteTable();
  const found = findPage(table, name, params);
  if (!found) return openRoute('NeedAppUpgrade');
  if (lacksParams(table.rows[found.route] ?? {}, found.params)) return false;
  return openRoute(name, params);
}

/** Opens one of several pages that a page holds as tabs. */
export function openInnerRoute(name: string, screen: string) {
  return openRoute(name, { screen });
}

/** Adds a page above everything, also when the same page is already open. */
export function pushOverAll(name: string, params?: Params) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({
    ...StackActions.push(name, params),
    target: navigationRef.getRootState()?.key,
  });
}

/** Follows a link while the app runs. */
export function openPlace(place: Place) {
  if (!navigationRef.isReady()) return;
  const { route, params, tab } = place;
  if (!tab) {
    openRoute(route, params);
    return;
  }
  openInTab(getRouteTable(), tab, route, params);
}

/** Leads the tab that is shown back to its first page. */
export function closePagesOfTab() {
  const [stack, tabs] = openNavigators().slice(-3);
  const tab = tabs?.routes[tabs.index ?? 0]?.name ?? '';
  const first = getRouteTable().tabs[tab]?.routes[0];
  if (!stack || !first) return;
  // A page that was opened from a link may stand alone, with the first one never shown.
  const hasFirst = stack.routes[0]?.name === first;
  if (hasFirst && stack.routes.length === 1) return;
  navigationRef.dispatch({
    ...(hasFirst ? StackActions.popToTop() : CommonActions.reset({ routes: [{ name: first }] })),
    target: stack.key,
  });
}

export function back() {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else {
    const table = getRouteTable();
    const tab = Object.keys(table.tabs)[0]!;
    const home = toState(table, { route: table.tabs[tab]!.routes[0]!, params: {}, tab });
    navigationRef.resetRoot(home as Parameters<typeof navigationRef.resetRoot>[0]);
  }
}

/** Whether the app has a page of this name; names come from servers and links. */
export const hasRegisteredScreen = (name: string | undefined) =>
  Boolean(name && findPage(getRouteTable(), name));
