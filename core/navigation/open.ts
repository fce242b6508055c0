import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  TabActions,
  type NavigationAction,
} from '@react-navigation/native';
import { createStore, useStore } from '@/core/store';
import { loadPart } from '@/core/loadPart';
import { attach, sign } from './beside';
import { toState, type Place } from './links';
import type { InnerPageName, OpenArgs, PageName } from './pages';
import { findPage, paramsFor, usualStack, type RouteTable } from './table';

export const navigationRef = createNavigationContainerRef();

/** All pages of the layout; empty until the layout has set its own. */
const routeTable = createStore<RouteTable>({
  rows: {},
  root: { routes: [], except: {} },
  tabs: {},
  aliases: {},
  links: [],
});
export const { get: getRouteTable, set: setRouteTable } = routeTable;

/** The route table; the caller is drawn again when the rest of it has been loaded. */
export const useRouteTable = () => useStore(routeTable);

let loading: Promise<void> | undefined;

/** Loads the table of all pages. The app starts on a small one that holds only its first page. */
export async function loadAllRoutes() {
  const first = getRouteTable();
  if (!first.loadAll) return;
  loading ??= first.loadAll().then((table) => {
    const rows = { ...table.rows };
    for (const [name, row] of Object.entries(first.rows)) rows[name] = { ...rows[name], ...row };
    setRouteTable({ ...table, rows });
  });
  try {
    await loading;
  } catch (error) {
    loading = undefined;
    throw error;
  }
}

/** The table whose pages the navigators know. */
let drawn: RouteTable | undefined;
let waiting: (() => void) | undefined;

/** Whether the navigators can open every page. */
export const knowAllPages = () =>
  navigationRef.isReady() && !getRouteTable().loadAll && drawn === getRouteTable();

/** Waits until the navigators know all pages before it opens one; only the latest press counts. */
export function openLater(open: () => void) {
  waiting = open;
  void loadPart(loadAllRoutes);
}

/** Opens the page that was waiting; called with each table that the navigators have been drawn with. */
export function openWaiting(table: RouteTable) {
  drawn = table;
  if (!waiting || !knowAllPages()) return;
  const open = waiting;
  waiting = undefined;
  open();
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

const dispatchTo = (navigator: State | undefined, action: NavigationAction) =>
  navigationRef.dispatch({ ...action, target: navigator?.key });

/** The tab that lies below what is shown when it has the page, else the one that owns it. */
function tabFor(table: RouteTable, route: string): string | undefined {
  const tabs = openNavigators()
    .at(-1)
    ?.routes.findLast(({ name }) => name === table.root.routes[0])?.state;
  const shown = tabs?.routes[tabs.index ?? 0]?.name ?? '';
  return table.tabs[shown]?.routes.includes(route) ? shown : usualStack(table, route);
}

function openInTab({ root, rows, tabs }: RouteTable, tab: string, route: string, params?: object) {
  const [home = ''] = root.routes;
  const page = { screen: route, params };
  const stack = openNavigators().at(-1);
  const staysBelow = rows[stack?.routes.at(-1)?.name ?? '']?.staysBelow;
  if (staysBelow && tabs[tab]?.routes[0] !== route) {
    dispatchTo(stack, StackActions.push(home, { screen: tab, params: page }));
    return;
  }
  const inner = { ...page, initial: false, pop: true };
  navigationRef.dispatch(
    CommonActions.navigate(home, { screen: tab, params: inner }, { pop: true }),
  );
}

/** Opens a page by its name; the other ways of opening build on this one. */
export function openPage(name: string, given: object = {}, beside: object = {}): boolean {
  if (!knowAllPages()) {
    openLater(() => openPage(name, given, beside));
    return true;
  }
  const table = getRouteTable();
  const found = findPage(table, name, given);
  const sound = found && paramsFor(table, found.route, found.params);
  if (!found || !sound) return false;
  const { route } = found;
  const params = { ...sound, ...beside };
  const holder = openNavigators().find((state) => state.routeNames?.includes(route));
  if (holder) {
    const home = table.root.routes[0];
    const latest = holder.routes.findLast(({ name }) => name === route || name === home);
    // Tabs upon the open page hold where the listener is, and would close with a return to it. So it
    // opens once more. A page with an identity can't: it would be pulled out from below the tabs.
    const liesBelowTabs = latest?.name === home;
    const hasIdentity = table.rows[route]?.identity !== undefined;
    const pop = !liesBelowTabs || hasIdentity;
    dispatchTo(holder, CommonActions.navigate(route, params, { pop }));
    return true;
  }
  const tab = tabFor(table, route);
  if (!tab) return false;
  openInTab(table, tab, route, params);
  return true;
}

/**
 * Opens a page from anywhere: in the navigator that is shown when it has the page, else around it,
 * else in a tab that has it, also when that tab was never opened. A page that is already open is
 * returned to, and what lies above it closes, but for other tabs. Last comes what the page is handed
 * beside its parameters, see `useHandedOver`.
 */
export function openRoute<Name extends PageName | InnerPageName>(
  name: Name,
  ...[params, handedOver]: OpenArgs<Name>
): boolean {
  return openPage(name, params, attach(handedOver));
}

/**
 * Opens a page whose name comes from a table or a server. Tells whether this version has one that
 * opens with these parameters. What is known of its content may come along, see `useKnown`.
 */
export function openNamedRoute(name: string, params?: object, known?: object): boolean {
  const table = getRouteTable();
  if (table.loadAll) {
    openLater(() => openNamedRoute(name, params, known));
    return true;
  }
  const found = findPage(table, name, params);
  if (!found || table.rows[found.route]?.handedBy) return false;
  return openPage(name, params, known && sign({ known }));
}

/** Follows a link while the app runs. */
export function openPlace(place: Place) {
  const { route, params, tab } = place;
  if (!knowAllPages()) openLater(() => openPlace(place));
  else if (tab) openInTab(getRouteTable(), tab, route, params);
  else openPage(route, params);
}

/** Closes all that lies above the first tabs, and shows one of them. */
export function returnToTab(tab: string) {
  const root = openNavigators().at(-1);
  dispatchTo(root, StackActions.popToTop());
  dispatchTo(root?.routes[0]?.state, TabActions.jumpTo(tab));
}

/** Leads the tab that is shown back to its first page. */
export function closePagesOfTab() {
  const [stack, tabs] = openNavigators().slice(-3);
  const tab = tabs?.routes[tabs.index ?? 0]?.name ?? '';
  const first = getRouteTable().tabs[tab]?.routes[0];
  if (!stack || !first) return;
  // When the page was opened from a link, the tab's first page may never have been shown.
  const hasFirst = stack.routes[0]?.name === first;
  if (hasFirst && stack.routes.length === 1) return;
  dispatchTo(
    stack,
    hasFirst ? StackActions.popToTop() : CommonActions.reset({ routes: [{ name: first }] }),
  );
}

export function back() {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else {
    const table = getRouteTable();
    const tab = Object.keys(table.tabs)[0]!;
    const home = toState(table, { route: table.tabs[tab]!.routes[0]!, params: {}, tab });
    navigationRef.resetRoot(home);
  }
}

/** Whether the app has a page of this name; names come from servers and links. */
export const hasRegisteredScreen = (name: string | undefined) =>
  Boolean(name && findPage(getRouteTable(), name));
