import type { RouteTable } from '@/core/navigation/table';
import BottomTabs from '../BottomTabs';
import { Home } from '../home/Home';
import HomeTopTabs from '../home/HomeTopTabs';
import { homePages } from './homePages';

/** The pages that the app opens on: their code comes with the layout's own. */
const firstRows = {
  BottomTab: { component: BottomTabs },
  HomeTopTabs: {
    component: HomeTopTabs,
    pages: { ...homePages, Home: { ...homePages.Home, component: Home } },
  },
};

/** What the first page stands on. The table of all pages, which grows with the app, comes after. */
export const firstRoutes: RouteTable = {
  rows: firstRows,
  root: { routes: ['BottomTab'] },
  tabs: {
    HomeTab: { routes: ['HomeTopTabs'] },
    WorkTab: { routes: ['WorkTopTabs'] },
    DiscoverTab: { routes: ['Discover'] },
    ShopTab: { routes: ['Shop'] },
    MyPageTab: { routes: ['MyPage'] },
  },
  aliases: {},
  links: [],
  async loadAll() {
    const { table } = await import('./table');
    return { ...table, rows: { ...table.rows, ...firstRows } };
  },
};
