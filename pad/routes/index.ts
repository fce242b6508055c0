import type { RouteTable } from '@/core/navigation/table';
import { Home } from '../home/Home';
import { SideBarTabs } from '../shell/SideBarTabs';
import { table } from './table';

/** The table with what the app opens on: its code comes with the layout's own. */
export const routes: RouteTable = {
  ...table,
  rows: {
    ...table.rows,
    BottomTab: { component: SideBarTabs },
    Home: { ...table.rows.Home, component: Home },
  },
};
