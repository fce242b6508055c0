import { buildTable } from '@/core/navigation/table';
import BottomTabs from '../BottomTabs';
import { Home } from '../home/Home';
import HomeTopTabs from '../home/HomeTopTabs';
import { homePages } from './homePages';
import { tabs } from './stacks';

/**
 * A small table with only the pages that the app starts on. The table of all pages, which grows
 * with the app, is loaded later.
 */
export const firstRoutes = buildTable({
  home: 'BottomTab',
  tabs,
  rows: {
    BottomTab: { in: ['top'], component: BottomTabs },
    HomeTopTabs: {
      in: ['HomeTab'],
      component: HomeTopTabs,
      pages: { ...homePages, Home: { ...homePages.Home, component: Home } },
    },
  },
  loadAll: async () => (await import('./wholeTable')).table,
});
