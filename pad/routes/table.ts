import { buildTable } from '@/core/navigation/table';
import { fromSite } from '@/shared/sharing/fromSite';
import { pages } from './pages';
import { frame, sections } from './stacks';

/** Every page of the tablet layout, where it stands and how it shows. */
export const table = buildTable({
  home: 'BottomTab',
  tabs: sections,
  rows: { BottomTab: { in: ['top'], presentation: 'push' }, ...pages },
  frame,
  translate: fromSite,
});
