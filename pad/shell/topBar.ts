import { readParams } from '@/core/navigation/params';
import { rowFor, type PageRow, type RouteTable } from '@/core/navigation/table';
import { focusedRoute, type NavigationTree, type OpenRoute } from '@/core/navigation/tree';
import { headers } from '@/pad/headers';

/** Parts of the floating bar, around the sections' titles or in their place. */
export interface MainTopBar {
  showBack: boolean;
  showSettings: boolean;
  showWorksSearch: boolean;
  /** Fades out in the album page's paper colour. */
  useAlbumBg: boolean;
  hideTopTabBar: boolean;
  showDiscoverEpigraph: boolean;
  showAboutUsCenterTabs: boolean;
}

const plain: MainTopBar = {
  showBack: false,
  showSettings: false,
  showWorksSearch: false,
  useAlbumBg: false,
  hideTopTabBar: false,
  showDiscoverEpigraph: false,
  showAboutUsCenterTabs: false,
};

type Page = Pick<OpenRoute, 'name' | 'params'>;

/** The table's rows of a stack's pages, in order. */
function rowsOf(table: RouteTable, section: string, pages: readonly Page[]): Partial<PageRow>[] {
  const stack = table.tabs[section];
  return pages.map(({ name, params }) =>
    stack?.routes.includes(name) ? rowFor(table, stack, name, params) : {},
  );
}

const isImmersive = ({ topBar, params: kinds }: Partial<PageRow> = {}, page?: Page) =>
  topBar === 'hiddenWhenImmersive' && readParams(kinds, page?.params).immersiveTopBar === true;

/** Whether a page hides the floating bar; `pages` are those of its stack, up to this one. */
export function hidesTopBar(table: RouteTable, section: string, pages: readonly Page[]): boolean {
  const rows = rowsOf(table, section, pages);
  return (
    rows.some(({ topBar }) => topBar === 'hiddenAbove') ||
    rows.at(-1)?.topBar === 'hidden' ||
    isImmersive(rows.at(-1), pages.at(-1))
  );
}

export function resolveMainTopBarState(
  table: RouteTable,
  tree: NavigationTree | undefined,
): MainTopBar {
  const root = focusedRoute(tree);
  if (!root) return plain;
  if (root.name !== 'BottomTab') return { ...plain, hideTopTabBar: true };
  const tab = focusedRoute(root.state);
  if (!tab) return plain;

  const depth = tab.state?.index ?? 0;
  const first = { name: table.tabs[tab.name]?.routes[0] ?? '' };
  const pages = tab.state?.routes.slice(0, depth + 1) ?? [first];
  const row = rowsOf(table, tab.name, pages).at(-1) ?? {};
  const hideTopTabBar = hidesTopBar(table, tab.name, pages);
  const isDeep = pages.at(-1)?.name !== first.name && !isImmersive(row, pages.at(-1));
  const showBack = isDeep && !(tab.name === 'Discover' && hideTopTabBar);
  const offers = (part: PageRow['topBarPart']) => row.topBarPart === part;
  return {
    hideTopTabBar,
    showBack,
    showSettings: offers('settings') && !isDeep,
    showWorksSearch: offers('search'),
    useAlbumBg: offers('paper'),
    showDiscoverEpigraph: offers('epigraph') && !showBack,
    showAboutUsCenterTabs: offers('aboutUsTabs') && !hideTopTabBar,
  };
}

/** Colour in which the bar fades out: that of the page below it. */
export function topBarColor(table: RouteTable, tree: NavigationTree | undefined): string {
  if (resolveMainTopBarState(table, tree).useAlbumBg) return headers.paper.background;
  const tab = focusedRoute(focusedRoute(tree)?.state);
  const page = focusedRoute(tab?.state);
  const stack = tab && table.tabs[tab.name];
  const { header, ground } = stack && page ? rowFor(table, stack, page.name, page.params) : {};
  return header?.background ?? ground ?? headers.paper.background;
}
