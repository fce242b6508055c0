import { useState } from 'react';
import { useLazy } from '@/core/navigation/useLazy';
import type { ContentKind } from './contents';
import type { ContentShareMenuProps } from './ContentShareMenu';

const loadMenu = () => import('./ContentShareMenu');

/** For a header's share button: `open` shows the menu, once the page has its record. */
export function useShareMenu(kind: ContentKind, record: object | undefined) {
  const [isOpen, setIsOpen] = useState(false);
  const { component: Menu } = useLazy<ContentShareMenuProps>(isOpen ? loadMenu : undefined);
  return {
    open: () => setIsOpen(Boolean(record)),
    menu: isOpen && record && Menu && (
      <Menu kind={kind} record={record} onClose={() => setIsOpen(false)} />
    ),
  };
}
