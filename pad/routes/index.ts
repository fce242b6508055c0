import type { RouteTable } from '@/core/navigation/table';
import { Home } from '../home/Home';
import { SideBarTabs } from '../shell/SideBarTabs';

/** The pages that the app opens on: their code comes with the layout's own. */
const firstRows = { BottomTab: { component: SideBarTabs }, Home: { component: Home } };

/** What the first page stands on. The table of all pages, which grows with the app, comes after. */
export const firstRoutes: RouteTable = {
  rows: firstRows,
  root: { routes: ['BottomTab'] },
  tabs: {
    Home: { routes: ['Home'] },
    Works: { routes: ['Work'] },
    Discover: { routes: ['Discover'] },
    Store: { routes: ['Shop'] },
    MyPage: { routes: ['MyPage'] },
  },
  aliases: {},
  links: [],
  async loadAll() {
    const { table } = await import('./table');
    const { BottomTab, Home: home } = table.rows;
    return {
      ...table,
      rows: {
        ...table.rows,
        BottomTab: { ...BottomTab, ...firstRows.BottomTab },
        Home: { ...home, ...firstRows.Home },
      },
    };
  },
};
