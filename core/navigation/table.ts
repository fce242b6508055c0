import type { ComponentType } from 'react';
import type { TextRow } from '@/core/state/language';

export type Params = Record<string, string | number | boolean | undefined>;

/** A module that holds a component; its code is loaded when the component is first shown. */
export type Lazy<Props = object> = () => Promise<{ default: ComponentType<Props> }>;

/** How a page comes in and leaves. */
export type Presentation =
  /** At once, without movement. */
  | 'none'
  /** In from the right; a swipe from the left goes back. */
  | 'push'
  /** As `push`, but the swipe has to start at the very edge. */
  | 'pushFromEdge'
  /** Up from the bottom, on a stiff spring. */
  | 'modal'
  /** Up from the bottom; a swipe down from the top edge closes it. */
  | 'exploreApp'
  /** Up from the bottom over the page below, which stays visible. */
  | 'overlay';

export interface HeaderLook {
  background: string;
  tint: string;
  /** Below the top inset; on phones a design value. */
  height: number;
  hasLine: boolean;
}

export interface HeaderProps {
  look: HeaderLook;
  row: RouteRow;
  params: Params;
  /** What already lies above the header: a window's unsafe edge, or the tablet's top bar. */
  topInset?: number;
  hasBack: boolean;
}

/** One of the pages that a page holds as tabs. */
export interface PageRow {
  component?: ComponentType;
  /** Left out while a page isn't built: its title shows and no more. */
  screen?: Lazy;
  title?: TextRow;
  /** What the page is given besides the parameters that it is opened with. */
  params?: Params;
}

export interface PendingProps {
  row: PageRow;
  reason: 'loading' | 'failed' | 'broken' | 'unbuilt';
  retry: () => void;
}

export interface RouteRow {
  /** A page that comes with the layout's own code, such as the first one. */
  component?: ComponentType;
  /** Left out while a page isn't built: the route then shows its title and no more. */
  screen?: Lazy;
  /** The parameter that tells two pages of one route apart. */
  identity?: 'id' | 'username';
  /** Left out on pages that draw their own top. */
  header?: HeaderLook;
  /** The colour of a page without a header, which a bar that floats over it fades from. */
  ground?: string;
  title?: TextRow;
  /** The page's own titles come first; `title` is what shows until they are there. */
  isTitledByPage?: boolean;
  /** Drawn at the header's right end. */
  headerRight?: Lazy;
  /** Names the way back beside its arrow, where the platform does so. */
  hasBackText?: boolean;
  presentation?: Presentation;
  /** What the parameters change of the row. */
  byParams?: (params: Params) => Partial<RouteRow>;
  /** A page that can't live without parameters isn't opened by a bare name. */
  needsParams?: boolean;
  /** What the page is given besides the parameters that it is opened with. */
  params?: Params;
  /** The pages that it holds as tabs, in order. */
  pages?: Record<string, PageRow>;
  /** The tab that it opens on, when that isn't the first. */
  firstPage?: string;
}

export type RouteRows = Record<string, RouteRow>;

export interface StackTable {
  /** The first of them is the page the stack starts on. */
  routes: readonly string[];
  /** Where this stack shows a route differently. */
  except?: Record<string, Partial<RouteRow>>;
}

export interface LinkRow {
  /** Segments after `/app/`; a segment with a colon becomes the parameter of that name. */
  path: string;
  route: string;
  /** The tab whose stack holds the page; none for pages above the tabs. */
  tab?: string;
  /** The linked page alone in its stack, without the stack's first page beneath it. */
  isAlone?: boolean;
}

export interface RouteTable {
  rows: RouteRows;
  /** The pages above the tabs; the first is the tabs themselves. */
  root: StackTable;
  tabs: Record<string, StackTable>;
  /**
   * Names that callers and servers use for a page that has another name here. A name with a slash
   * is that of a page within another one.
   */
  aliases: Record<string, string>;
  links: readonly LinkRow[];
  /** Turns addresses that were made for another site into those of this app. */
  translate?: (address: string) => string;
  /** Draws the strip above the pages that have one. */
  Header?: ComponentType<HeaderProps>;
  /** Draws what stands in place of a page that can't be drawn. */
  Pending?: ComponentType<PendingProps>;
  /** The whole table, on one that holds only what the app opens on. */
  loadAll?: () => Promise<RouteTable>;
}

/** The row of a route as a stack shows it with these parameters. */
export function rowFor(
  table: RouteTable,
  stack: StackTable,
  name: string,
  params: Params = {},
): RouteRow {
  const row = { ...table.rows[name], ...stack.except?.[name] };
  return row.byParams ? { ...row, ...row.byParams(params) } : row;
}

const own = <Value>(record: Record<string, Value>, name: string): Value | undefined =>
  Object.hasOwn(record, name) ? record[name] : undefined;

/**
 * The route that a name means here, with its parameters, or nothing when the app has no such page.
 * The name of a tab within a page opens that page on the tab.
 */
export function findPage(
  table: RouteTable,
  name: string,
  params?: Params,
): { route: string; params?: Params } | undefined {
  const { screen: inner, ...others } = params ?? {};
  const instead = own(table.aliases, `${name}/${inner}`);
  if (instead) return { route: instead, params: others };
  const route = own(table.aliases, name) ?? name;
  const stacks = [table.root, ...Object.values(table.tabs)];
  if (own(table.tabs, route) || stacks.some((stack) => stack.routes.includes(route))) {
    const screen = params?.screen;
    const asked = typeof screen === 'string' && own(table.aliases, screen);
    return { route, params: asked ? { ...params, screen: asked } : params };
  }
  const holder = Object.keys(table.rows).find((row) => own(table.rows[row]?.pages ?? {}, route));
  return holder ? { route: holder, params: { screen: route } } : undefined;
}

/** Whether a page would open with nothing to show. */
export function lacksParams({ needsParams, identity }: RouteRow, params: Params = {}): boolean {
  if (!needsParams) return false;
  return identity ? !params[identity] : Object.keys(params).length === 0;
}

/** The tab that opens a page when the current one can't; nothing for pages above the tabs. */
export const owningTab = (table: RouteTable, route: string) =>
  Object.keys(table.tabs).find((tab) => table.tabs[tab]!.routes.includes(route));

/** What tells a page from another one of the same route. */
export function identify(row: RouteRow, params: Params | undefined): string | undefined {
  const value = row.identity && params?.[row.identity];
  return value === undefined || value === null ? undefined : String(value);
}
