import { buildTable } from '@/core/navigation/table';
import { Home } from '../home/Home';
import { SideBarTabs } from '../shell/SideBarTabs';
import { sections } from './stacks';

/**
 * The pages that the app opens on: their code comes with the layout's own. The table of all pages,
 * which grows with the app, comes after them.
 */
export const firstRoutes = buildTable({
  home: 'BottomTab',
  tabs: sections,
  rows: {
    BottomTab: { in: ['top'], component: SideBarTabs },
    Home: { in: ['Home'], component: Home },
  },
  loadAll: async () => (await import('./table')).table,
});
