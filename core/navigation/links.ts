import { encodeQuery } from '@/core/server/url';
import {
  findPage,
  lacksParams,
  owningTab,
  type LinkRow,
  type Params,
  type RouteTable,
} from './table';

/** A page with the place it stands in. */
export interface Place {
  route: string;
  params: Params;
  /** None for pages above the tabs. */
  tab?: string;
  isAlone?: boolean;
}

interface PartialRoute {
  name: string;
  params?: Params;
  state?: PartialState;
}
export interface PartialState {
  index?: number;
  routes: PartialRoute[];
}

const numeric = new Set(['id', 'initPage']);

/** Parameters that come from outside: numeric ones hold digits only. */
const areSound = (params: Params) =>
  Object.entries(params).every(
    ([name, value]) => !numeric.has(name) || /^\d{1,15}$/.test(`${value}`),
  );

function decode(segment: string): string | undefined {
  try {
    return decodeURIComponent(segment);
  } catch {
    return undefined;
  }
}

function matchRow(row: LinkRow, segments: string[]): Params | undefined {
  const pattern = row.path.split('/');
  if (pattern.length !== segments.length) return undefined;
  const params: Params = {};
  for (const [position, part] of pattern.entries()) {
    const segment = decode(segments[position]!);
    if (segment === undefined || segment === '') return undefined;
    if (part.startsWith(':')) params[part.slice(1)] = segment;
    else if (part !== segment) return undefined;
  }
  return params;
}

/** What an address calls the place above all tabs, for pages that also stand in one. */
const aboveTabs = 'top';

const usualTab = (table: RouteTable, route: string) =>
  table.root.routes.includes(route) ? undefined : owningTab(table, route);

/** The tab that an address asks for if it has the page, else the usual one. */
function placeIn(table: RouteTable, route: string, asked = '', usual: string | undefined) {
  if (asked === aboveTabs && table.root.routes.includes(route)) return undefined;
  const hasPage = Object.hasOwn(table.tabs, asked) && table.tabs[asked]!.routes.includes(route);
  return hasPage ? asked : usual;
}

/** Whether an address is that of the home page, which needs no table to be read. */
export const opensHome = (address = '?') => /^\/(app)?\/?(\?|$)/.test(address);

/**
 * The page that an address means: a content link such as `/app/album/15`, or the name of any
 * route of the app with its parameters, such as `/app/Settings`. Anything else means the home page.
 */
export function readAddress(table: RouteTable, given: string): Place {
  const address = table.translate?.(given) ?? given;
  const [firstTab = ''] = Object.keys(table.tabs);
  const home = { route: table.tabs[firstTab]?.routes[0] ?? '', params: {}, tab: firstTab };
  const [path = '', queryText = ''] = address.split('#')[0]!.split('?');
  const segments = path
    .replace(/^\/+(app(\/|$))?/, '')
    .split('/')
    .filter(Boolean);
  const texts = new URLSearchParams(queryText);
  for (const choice of ['device', 'os']) texts.delete(choice);
  const { in: asked, ...query } = Object.fromEntries(texts);

  for (const row of table.links) {
    const found = matchRow(row, segments);
    if (!found) continue;
    if (!areSound(found)) return home;
    const tab = placeIn(table, row.route, asked, row.tab);
    const params = areSound(query) ? { ...query, ...found } : found;
    return { route: row.route, params, tab, isAlone: row.isAlone && tab === row.tab };
  }

  const [name] = segments;
  const found = segments.length === 1 && name ? findPage(table, name, query) : undefined;
  if (!found || !areSound(query)) return home;
  const { route, params = {} } = found;
  if (lacksParams(table.rows[route] ?? {}, params)) return home;
  return { route, params, tab: placeIn(table, route, asked, usualTab(table, route)) };
}

/** The navigation state in which a page is shown, with a way back beneath it. */
export function toState(table: RouteTable, { route, params, tab, isAlone }: Place): PartialState {
  const [tabs = ''] = table.root.routes;
  const page = { name: route, params };
  if (!tab) return { routes: route === tabs ? [page] : [{ name: tabs }, page] };
  const first = table.tabs[tab]!.routes[0]!;
  const routes = isAlone || first === route ? [page] : [{ name: first }, page];
  return {
    routes: [
      {
        name: tabs,
        state: { routes: [{ name: tab, state: { index: routes.length - 1, routes } }] },
      },
    ],
  };
}

const isShort = (value: unknown): value is string | number | boolean =>
  ['string', 'number', 'boolean'].includes(typeof value) && String(value).length < 200;

/** The tab that a page shows among those it holds, unless it is the one that it opens on. */
function shownPage(table: RouteTable, { name, params, state }: PartialRoute): Params {
  const { pages, firstPage } = table.rows[name] ?? {};
  if (!pages) return {};
  const shown = state ? focused(state)?.name : params?.screen;
  return { screen: shown === (firstPage ?? Object.keys(pages)[0]) ? undefined : shown };
}

const focused = (state: PartialState) => state.routes[state.index ?? state.routes.length - 1];

/** The address of the page that a navigation state shows; reading it shows the same page. */
export function writeAddress(table: RouteTable, state: PartialState): string {
  const [tabs = ''] = table.root.routes;
  let route = focused(state);
  let tab: string | undefined;
  if (route?.name === tabs) {
    const tabRoute = route.state && focused(route.state);
    if (!tabRoute) return '/app';
    tab = tabRoute.name;
    route = (tabRoute.state && focused(tabRoute.state)) ?? {
      name: table.tabs[tab]?.routes[0] ?? '',
    };
  }
  if (!route) return '/app';
  const { name } = route;
  const isFirst = tab === Object.keys(table.tabs)[0] && name === table.tabs[tab!]?.routes[0];
  const params = Object.fromEntries(
    Object.entries({ ...route.params, ...shownPage(table, route) }).filter(([, value]) =>
      isShort(value),
    ),
  ) as Params;
  if (isFirst && Object.keys(params).length === 0) return '/app';

  const row = table.links.find(
    (link) =>
      link.route === name &&
      [...link.path.matchAll(/:(\w+)/g)].every(([, parameter]) => params[parameter!] !== undefined),
  );
  const path = (row?.path ?? name).replace(/:(\w+)/g, (_, parameter: string) => {
    const value = params[parameter]!;
    delete params[parameter];
    return encodeURIComponent(value);
  });
  const usual = row ? row.tab : usualTab(table, name);
  const query = encodeQuery(params, { in: tab === usual ? undefined : (tab ?? aboveTabs) });
  return `/app/${path}${query && `?${query}`}`;
}
