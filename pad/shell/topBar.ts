import { rowFor, type Params, type RouteTable } from '@/core/navigation/table';
import { headers } from '@/pad/routes/headers';
import { isExploreAppActive } from '@/shared/shell/explorePages';
import { focusedRoute, type NavigationTree } from './navigationTree';

/** What the floating bar shows around or in place of the sections' titles. */
export interface MainTopBar {
  showBack: boolean;
  showSettings: boolean;
  showWorksSearch: boolean;
  /** The bar fades from the album page's paper colour. */
  useAlbumBg: boolean;
  hideTopTabBar: boolean;
  showDiscoverEpigraph: boolean;
  showAboutUsCenterTabs: boolean;
}

interface Page {
  name: string;
  params?: object;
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

/** The pages that can reach up to the window's edge, with the sections where they do. */
const immersivePages: Record<string, readonly string[] | 'everywhere'> = {
  Album: ['Home', 'Works', 'Discover'],
  SmartLabel: ['Home', 'Works', 'Discover'],
  AudioDrama: 'everywhere',
  MusicVideo: 'everywhere',
  IpDetail: 'everywhere',
  Article: 'everywhere',
  Book: 'everywhere',
  Theme: 'everywhere',
  Score: 'everywhere',
  MusicPackage: 'everywhere',
  Animation: 'everywhere',
};

function isImmersive(section: string, { name, params }: Page): boolean {
  const sections = immersivePages[name];
  // From an address the parameter comes as a text.
  const isAsked = `${(params as Params | undefined)?.immersiveTopBar}` === 'true';
  return isAsked && (sections === 'everywhere' || Boolean(sections?.includes(section)));
}

const videoSeries = new Set(['LandscapeShortVideoComp', 'PortraitShortVideoComp']);
const worksLists = new Set(['WorksSmartList', 'WorksAlbums', 'WorksMusicPackages']);

/** Whether a page stands without the floating bar; `pages` is its section's stack up to it. */
export function hidesTopBar(section: string, pages: readonly Page[]): boolean {
  const page = pages.at(-1);
  if (!page) return false;
  return (
    (section === 'Discover' && isExploreAppActive({ index: pages.length - 1, routes: pages })) ||
    (section !== 'Store' && page.name === 'Product') ||
    videoSeries.has(page.name) ||
    isImmersive(section, page)
  );
}

export function resolveMainTopBarState(tree: NavigationTree | undefined): MainTopBar {
  const root = focusedRoute(tree);
  if (!root) return plain;
  if (root.name !== 'BottomTab') return { ...plain, hideTopTabBar: true };
  const tab = focusedRoute(root.state);
  if (!tab) return plain;

  const section = tab.name;
  const depth = tab.state?.index ?? 0;
  const pages = tab.state?.routes.slice(0, depth + 1) ?? [];
  const page = pages.at(-1);
  const hideTopTabBar = hidesTopBar(section, pages);
  const isDeep = depth > 0 && !(page && isImmersive(section, page));

  switch (section) {
    case 'Works':
      return {
        ...plain,
        hideTopTabBar,
        showBack: isDeep,
        showWorksSearch: page
          ? (depth === 0 && page.name === 'Work') || worksLists.has(page.name)
          : false,
      };
    case 'Discover': {
      const showBack = depth > 0 && !hideTopTabBar;
      const isFirst = depth === 0 || page?.name === 'Discover';
      return {
        ...plain,
        hideTopTabBar,
        showBack,
        showDiscoverEpigraph: !showBack && !hideTopTabBar && isFirst,
      };
    }
    case 'Home':
    case 'Store':
    case 'MyPage':
      return {
        ...plain,
        hideTopTabBar,
        showBack: isDeep,
        showSettings: section === 'MyPage' && !isDeep,
        useAlbumBg: section === 'Home' && page?.name === 'Album',
        showAboutUsCenterTabs: section === 'Home' && page?.name === 'AboutUs' && !hideTopTabBar,
      };
    default:
      return { ...plain, hideTopTabBar };
  }
}

/** What the bar fades from: the colour of the page below it. */
export function topBarColor(table: RouteTable, tree: NavigationTree | undefined): string {
  if (resolveMainTopBarState(tree).useAlbumBg) return headers.paper.background;
  const tab = focusedRoute(focusedRoute(tree)?.state);
  const page = focusedRoute(tab?.state);
  const stack = tab && table.tabs[tab.name];
  if (!stack || !page) return 'transparent';
  const { header, ground } = rowFor(table, stack, page.name, page.params as Params);
  return header?.background ?? ground ?? 'transparent';
}
