import type { RouteTable } from '@/core/navigation/table';
import BottomTabs from '../BottomTabs';
import { Home } from '../home/Home';
import HomeTopTabs from '../home/HomeTopTabs';
import { table } from './table';

const { HomeTopTabs: home } = table.rows;

/** The table with the pages that the app opens on: their code comes with the layout's own. */
export const routes: RouteTable = {
  ...table,
  rows: {
    ...table.rows,
    BottomTab: { component: BottomTabs },
    HomeTopTabs: {
      ...home,
      component: HomeTopTabs,
      pages: { ...home?.pages, Home: { ...home?.pages?.Home, component: Home } },
    },
  },
};
