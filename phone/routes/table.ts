import { buildTable } from '@/core/navigation/table';
import { fromSite } from '@/shared/sharing/fromSite';
import { pages } from './pages';
import { tabs } from './stacks';

/** Every page of the phone layout, where it stands and how it shows. */
export const table = buildTable({
  home: 'BottomTab',
  tabs,
  rows: { BottomTab: { in: ['top'] }, ...pages },
  translate: fromSite,
});
