import type { RouteTable } from '@/core/navigation/table';
import { fromSite } from '@/shared/sharing/fromSite';
import { account } from './account';
import { content } from './content';
import { explore } from './explore';
import { links } from './links';
import { shop } from './shop';
import { root, stacks } from './stacks';
import { tabs } from './tabs';

/** Every page of the phone layout, where it stands and how it shows. */
export const table: RouteTable = {
  rows: { ...tabs, ...content, ...shop, ...account, ...explore },
  root,
  tabs: stacks,
  aliases: { Albums: 'OSTAlbums', CorvalaVIP: 'VIP', CorvalaBlindBox: 'BlindBox' },
  links,
  translate: fromSite,
};
