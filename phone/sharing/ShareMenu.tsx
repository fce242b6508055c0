import type { ReactNode } from 'react';
import { Popup } from '@/core/kit/Popup';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { useTexts } from '@/core/state/language';
import { DropDown } from '@/shared/sharing/DropDown';
import type { MenuEntry } from '@/shared/sharing/Menu';
import type { ShareTarget } from '@/shared/sharing/share';
import { texts } from '@/shared/sharing/texts';
import { useShareEntries } from '@/shared/sharing/useShareEntries';

interface ShareMenuProps {
  target: ShareTarget | undefined;
  onClose: () => void;
  /** Further entries besides those for sharing. */
  more?: readonly MenuEntry[];
  confirmColor?: string;
  /** Whether the back key closes the question to sign in. */
  closeOnBackKey?: boolean;
  children?: ReactNode;
}

/** The menu below the header's share button: the apps to share with, and a copy of the link. */
export function ShareMenu({
  target,
  onClose,
  more = [],
  confirmColor,
  closeOnBackKey,
  children,
}: ShareMenuProps) {
  const words = useTexts(texts);
  const topInset = useTopInset();
  const { entries, replies } = useShareEntries({ target, onClose, confirmColor, closeOnBackKey });
  if (!entries) return null;
  return (
    <Popup visible onClose={onClose}>
      <DropDown
        entries={[...entries, ...more]}
        label={words.share}
        top={topInset + scale(44)}
        right={scale(8)}
      />
      {replies}
      {children}
    </Popup>
  );
}
