import { encodeQuery } from '@/core/server/url';
import { readParams, type Params } from './params';
import { findPage, own, paramsFor, top, usualStack, type RouteTable } from './table';

/** A page and the tab whose stack it stands in. */
export interface Place {
  route: string;
  params: Params;
  /** Missing for pages above the tabs. */
  tab?: string;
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

function decode(segment: string): string | undefined {
  try {
    return decodeURIComponent(segment);
  } catch {
    return undefined;
  }
}

function matchPath(path: string, segments: string[]): Params | undefined {
  const pattern = path.split('/');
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

/** The tab that the address asks for if it has the page, else the page's usual one. */
function placeOf(table: RouteTable, route: string, asked = ''): string | undefined {
  const stack = asked === top ? table.root : own(table.tabs, asked);
  const place = stack?.routes.includes(route) ? asked : usualStack(table, route);
  return place === top ? undefined : place;
}

function homeOf(table: RouteTable): Place {
  const [tab = ''] = Object.keys(table.tabs);
  return { route: table.tabs[tab]?.routes[0] ?? '', params: {}, tab };
}

/**
 * The page that an address names: a content link such as `/app/album/15`, or the name of any
 * route of the app with its parameters, such as `/app/Settings`. `/app` itself is the home page.
 */
export function findPlace(table: RouteTable, written: string): Place | undefined {
  const address = table.translate?.(written) ?? written;
  const [path = '', queryText = ''] = address.split('#')[0]!.split('?');
  const segments = path
    .replace(/^\/+(app(\/|$))?/, '')
    .split('/')
    .filter(Boolean);
  const texts = new URLSearchParams(queryText);
  for (const choice of ['device', 'os']) texts.delete(choice);
  const { in: asked, ...query } = Object.fromEntries(texts) as Record<string, string>;

  const linked = table.links.flatMap(({ path, route }) => {
    const found = matchPath(path, segments);
    return found ? [{ route, params: { ...query, ...found } }] : [];
  });
  const [name] = segments;
  const named = segments.length === 1 && name ? findPage(table, name, query) : undefined;
  const isBare = segments.length === 0 && Object.keys(query).length === 0;
  const found = linked[0] ?? named ?? (isBare ? homeOf(table) : undefined);
  if (!found) return undefined;
  const { handedBy } = own(table.rows, found.route) ?? {};
  const { route, params: given } = handedBy ? { route: handedBy, params: {} } : found;
  const params = paramsFor(table, route, given);
  return params && { route, params, tab: placeOf(table, route, asked) };
}

/** The page to start on at an address: the home page where it names none. */
export const readAddress = (table: RouteTable, address: string): Place =>
  findPlace(table, address) ?? homeOf(table);

/** The navigation state in which a page is shown, with a way back beneath it. */
export function toState(table: RouteTable, { route, params, tab }: Place): PartialState {
  const [tabs = ''] = table.root.routes;
  const page = { name: route, params };
  if (!tab) return { routes: route === tabs ? [page] : [{ name: tabs }, page] };
  const first = table.tabs[tab]!.routes[0]!;
  const routes = first === route ? [page] : [{ name: first }, page];
  return {
    routes: [
      {
        name: tabs,
        state: { routes: [{ name: tab, state: { index: routes.length - 1, routes } }] },
      },
    ],
  };
}

/**
 * The tab that shows within a page, as parameters; none if it is the one that the page opens on.
 */
function shownPage(table: RouteTable, { name, params, state }: PartialRoute): Params {
  const { pages, firstPage } = table.rows[name] ?? {};
  if (!pages) return {};
  const shown = state ? focused(state)?.name : params?.screen;
  return shown === undefined || shown === (firstPage ?? Object.keys(pages)[0])
    ? {}
    : { screen: shown };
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
  const params: Params = {
    ...readParams(table.rows[name]?.params, route.params),
    ...shownPage(table, route),
  };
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
  const place = tab ?? top;
  const query = encodeQuery(params, { in: place === usualStack(table, name) ? undefined : place });
  return `/app/${path}${query && `?${query}`}`;
}
