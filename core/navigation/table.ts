import type { ComponentType } from 'react';
import type { Request } from '@/core/server/request';
import type { TextRow } from '@/core/state/language';
import { areSound, readParams, type ParamKinds, type Params } from './params';

/** A module that holds a component; its code is loaded when the component is first shown. */
export type Lazy<Props = object> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A module with a page's screen. The screen's type is left open: the names and parameters of all
 * pages are derived from the rows, and screens ask for them, so the types would depend on each
 * other.
 */
type Screen = () => Promise<{ default: unknown }>;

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
  /** Height without the top inset; on phones a design value. */
  height: number;
  hasLine: boolean;
}

export interface HeaderProps {
  look: HeaderLook;
  row: PageRow;
  params: Params;
  /**
   * Height of what already lies above the header: a window's unsafe edge, or the tablet's top bar.
   */
  topInset?: number;
  hasBack: boolean;
}

/** One of the pages that a page holds as tabs. */
export interface InnerRow {
  component?: ComponentType;
  /** The page's component; while it is missing, only the title shows. */
  screen?: Screen;
  title?: TextRow;
  /** Given to the screen besides the parameters, see `usePageExtras`. */
  extras?: Params;
  /**
   * Set for pages that show what is the listener's own: signed-out visitors are asked to sign in.
   */
  isOwn?: boolean;
  /** Other names by which callers and servers know the page. */
  alsoCalled?: readonly string[];
}

export interface PageNameProps {
  row: PageRow;
  params: Params;
}

export interface PendingProps {
  row: InnerRow;
  reason: 'loading' | 'failed' | 'broken' | 'unbuilt' | 'signedOut';
  retry: () => void;
}

/** How a page looks. Each stack may change it. */
export interface PageLook {
  /** The parameter that tells two pages of one route apart. */
  identity?: string;
  /** Pages without one draw their own top. */
  header?: HeaderLook;
  /**
   * The page's colour from its first frame on; cream where it is left out. It is written as rgb(…)
   * where a tablet's bar floats over the page, and else also as #rrggbb.
   */
  ground?: string;
  /** The ground is dark: words are light, and the bars around the page take their night form. */
  isNight?: boolean;
  /** What the page looks like until its code is there, where that is more than its ground. */
  opening?: Screen;
  title?: TextRow;
  /** True when the page publishes titles of its own; `title` shows until they are there. */
  isTitledByPage?: boolean;
  /** Drawn at the header's right end. */
  headerRight?: Screen;
  /** Writes the name of the way back beside its arrow, where the platform does so. */
  hasBackText?: boolean;
  presentation?: Presentation;
  /** Given to the screen besides the parameters, see `usePageExtras`. */
  extras?: Params;
  /** When the floating bar of a tablet's sections is hidden on this page. */
  topBar?: 'hidden' | 'hiddenAbove' | 'hiddenWhenImmersive';
  /** Draws a way back of its own where that bar is hidden by a page below. */
  hasOwnTop?: boolean;
  /** What the floating bar offers on this page besides the tabs. */
  topBarPart?: 'search' | 'settings' | 'epigraph' | 'aboutUsTabs' | 'paper';
  /** Whether a tablet's mini player shows; usually over the sections alone. */
  playerBar?: 'shown' | 'hidden';
}

/** All that is known of a page in one layout. `Stack` are the names of its stacks. */
export interface PageRow<Stack extends string = string> extends PageLook, InnerRow {
  /**
   * The stacks that can show the page; links and callers from elsewhere open it in the first one.
   */
  in: readonly Stack[];
  /** Changes of the look in single stacks. */
  except?: { readonly [Name in Stack]?: PageLook & { byParams?: undefined } };
  params?: ParamKinds;
  /**
   * Request for the page's content, which is sent while its code is still on the way. It must be the
   * very request that the page makes.
   */
  asks?: (id: number, params: Params) => Request;
  /**
   * For pages above the tabs: pages of a tab that this one leads to lie upon it, so that the way back
   * finds it as it was left. Others close for them.
   */
  staysBelow?: boolean;
  /** The path after `/app/` that opens it from outside, such as `album/:id`. */
  link?: string;
  /**
   * Name of the page that hands this one its content. Addresses open that page, as this one would
   * be empty.
   */
  handedBy?: string;
  /** Changes of the look that depend on the parameters. */
  byParams?: (params: Params) => PageLook;
  /** The pages that it holds as tabs, in order. */
  pages?: Readonly<Record<string, InnerRow>>;
  /** Name of the tab that it opens on, when that isn't the first. */
  firstPage?: string;
}

export interface StackTable {
  /** Names of the stack's pages; it starts on the first. */
  routes: readonly string[];
  /** Where this stack shows a route differently. */
  except: Readonly<Record<string, Partial<PageRow>>>;
}

interface LinkRow {
  path: string;
  route: string;
}

/** Name of the stack above the tabs. */
export const top = 'top';

/** A layout's pages as its tables write them down. */
export interface Layout {
  /** The tabs in their order, each with the page that it starts on. */
  tabs: Readonly<Record<string, string>>;
  /** The page above all others that holds the tabs. */
  home: string;
  rows: Readonly<Record<string, PageRow>>;
  /** What a stack changes about the look of its pages. */
  frame?: (stack: string, row: PageRow) => PageLook;
  /** Turns addresses that were made for another site into those of this app. */
  translate?: (address: string) => string;
  /** Loads the table of all pages; set on the small table with which the app starts. */
  loadAll?: () => Promise<RouteTable>;
}

export interface RouteTable extends Pick<Layout, 'rows' | 'translate' | 'loadAll'> {
  /** The stack above the tabs; its first page is the tabs themselves. */
  root: StackTable;
  tabs: Readonly<Record<string, StackTable>>;
  /**
   * Names that callers and servers use for a page that has another name here. A name with a slash
   * is that of a page within another one.
   */
  aliases: Readonly<Record<string, string>>;
  links: readonly LinkRow[];
  /** Draws the strip above the pages that have one. */
  Header?: ComponentType<HeaderProps>;
  /** Has browsers close a page by Escape. */
  BackKey?: ComponentType;
  /** Names the page that shows, for browsers and screen readers. */
  PageName?: ComponentType<PageNameProps>;
  /** Draws what stands in place of a page that can't be drawn. */
  Pending?: ComponentType<PendingProps>;
}

/** Sorts a layout's rows into its stacks. */
export function buildTable({ tabs, home, frame, ...layout }: Layout): RouteTable {
  const rows = Object.entries(layout.rows);

  function stackOf(stack: string, first: string): StackTable {
    const standing = rows.filter(([name, row]) => name !== first && row.in.includes(stack));
    const routes = [first, ...standing.map(([name]) => name)];
    const except = routes.flatMap((name) => {
      const row = layout.rows[name];
      const own = row?.except?.[stack];
      return row ? [[name, { ...own, ...frame?.(stack, { ...row, ...own }) }]] : [];
    });
    return { routes, except: Object.fromEntries(except) };
  }

  const called = rows.flatMap(([name, { pages = {}, ...row }]) => [
    [name, row] as const,
    ...Object.entries(pages),
  ]);
  return {
    ...layout,
    root: stackOf(top, home),
    tabs: Object.fromEntries(
      Object.entries(tabs).map(([tab, first]) => [tab, stackOf(tab, first)]),
    ),
    aliases: Object.fromEntries(
      called.flatMap(([name, { alsoCalled = [] }]) => alsoCalled.map((alias) => [alias, name])),
    ),
    links: rows.flatMap(([route, { link }]) => (link ? [{ path: link, route }] : [])),
  };
}

/** The row of a route as a stack shows it with these parameters. */
export function rowFor(
  table: RouteTable,
  stack: StackTable,
  name: string,
  params: object = {},
): PageRow {
  const row: PageRow = { in: [], ...table.rows[name], ...stack.except[name] };
  return row.byParams ? { ...row, ...row.byParams(readParams(row.params, params)) } : row;
}

export const own = <Value>(
  record: Readonly<Record<string, Value>>,
  name: string,
): Value | undefined => (Object.hasOwn(record, name) ? record[name] : undefined);

/**
 * The route that a name means here, with its parameters, or nothing when the app has no such page.
 * The name of a tab within a page opens that page on the tab.
 */
export function findPage(
  table: RouteTable,
  name: string,
  params: object = {},
): { route: string; params: Params } | undefined {
  const { screen: inner, ...others } = params as Params;
  const instead = own(table.aliases, `${name}/${inner}`);
  if (instead) return { route: instead, params: others };
  const route = own(table.aliases, name) ?? name;
  const row = own(table.rows, route);
  if (row || own(table.tabs, route)) {
    const screen = typeof inner === 'string' && (own(table.aliases, inner) ?? inner);
    const isHeld = screen && own(row?.pages ?? {}, screen);
    return { route, params: isHeld ? { ...others, screen } : others };
  }
  const holder = Object.keys(table.rows).find((held) => own(table.rows[held]?.pages ?? {}, route));
  return holder ? { route: holder, params: { screen: route } } : undefined;
}

/** The parameters with which a route opens, or nothing when it can't be opened with these. */
export function paramsFor(table: RouteTable, route: string, given: Params): Params | undefined {
  const { params: kinds, pages } = own(table.rows, route) ?? {};
  if (!areSound(kinds, given)) return undefined;
  return { ...readParams(kinds, given), ...(pages && given.screen && { screen: given.screen }) };
}

/** The stack that opens a page when the one that shows can't. */
export const usualStack = ({ rows, tabs }: RouteTable, route: string) =>
  own(rows, route)?.in[0] ?? Object.keys(tabs).find((tab) => tabs[tab]!.routes[0] === route);

/** The value that tells a page from another one of the same route. */
export function identify(row: PageLook, params: object | undefined): string | undefined {
  const value = row.identity && (params as Params | undefined)?.[row.identity];
  return value === undefined || value === null ? undefined : String(value);
}
