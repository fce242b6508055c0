import { buildTable } from '@/core/navigation/table';
import { Home } from '../home/Home';
import { SideBarTabs } from '../shell/SideBarTabs';
import { sections } from './stacks';

/**
 * A small table with only the pages that the app starts on. The table of all pages, which grows
 * with the app, is loaded later.
 */
export const firstRoutes = buildTable({
  home: 'BottomTab',
  tabs: sections,
  rows: {
    BottomTab: { in: ['top'], component: SideBarTabs },
    Home: { in: ['Home'], component: Home },
  },
  loadAll: async () => (await import('./wholeTable')).table,
});
