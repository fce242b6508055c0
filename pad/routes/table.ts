import type { RouteTable } from '@/core/navigation/table';
import { fromSite } from '@/shared/sharing/fromSite';
import { links } from './links';
import { overAll, root } from './overAll';
import { sectionRows, sections } from './sections';

/** Every page of the tablet layout, where it stands and how it shows. */
export const table: RouteTable = {
  rows: { ...overAll, ...sectionRows },
  root,
  tabs: sections,
  aliases: {
    Works: 'Work',
    Store: 'Shop',
    VIP: 'SubscribeVip',
    BlindBox: 'CorvalaBlindBox',
    'Shop/CorvalaVIP': 'SubscribeVip',
    'Shop/CorvalaBlindBox': 'CorvalaBlindBox',
    WorkTopTabs: 'Work',
    'WorkTopTabs/SmartList': 'WorksSmartList',
    'WorkTopTabs/Albums': 'WorksAlbums',
  },
  links,
  translate: fromSite,
};
