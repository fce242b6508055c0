import { useState } from 'react';
import { useLazy } from '@/core/navigation/useLazy';
import type { ContentKind } from '@/shared/sharing/kinds';
import type { ContentShareMenuProps } from './ContentShareMenu';

const loadMenu = () => import('./ContentShareMenu');

/**
 * For a header's share button: `showMenu` opens the menu, and `menu` is drawn beside the button.
 * Its entries wait for the record that the page loads.
 */
export function useShareMenu(kind: ContentKind, record: object | undefined) {
  const [isOpen, setIsOpen] = useState(false);
  const { component: Menu } = useLazy<ContentShareMenuProps>(isOpen ? loadMenu : undefined);
  return {
    showMenu: () => setIsOpen(true),
    menu: isOpen && Menu && <Menu kind={kind} record={record} onClose={() => setIsOpen(false)} />,
  };
}
