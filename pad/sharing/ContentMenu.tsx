import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { usePageFocus } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { AppState } from '@/core/state/records';
import { ReportDialog } from '@/shared/reports/ReportDialog';
import { texts as reportTexts } from '@/shared/reports/texts';
import { reportedId, type ReportedKind } from '@/shared/reports/tipOff';
import type { MenuEntry } from '@/shared/sharing/Menu';
import { pictures } from '@/shared/sharing/pictures';
import { showCode } from '@/shared/sharing/share';
import { texts as shareTexts } from '@/shared/sharing/texts';
import { TileSheet } from '@/shared/sharing/TileSheet';
import { texts } from './texts';

interface ContentMenuProps {
  kind: ReportedKind;
  /** The content; undefined while the page loads it, and the entries then do nothing. */
  record: object | undefined;
  flag: keyof AppState;
  onClose: () => void;
  favorite?: MenuEntry;
  children?: ReactNode;
}

/**
 * What can be done with the content of a tablet's page. The header's button opens it through the
 * app state, and only the page that is shown answers.
 */
export function ContentMenu({ kind, record, flag, onClose, favorite, children }: ContentMenuProps) {
  const words = useTexts({ ...texts, share: shareTexts.share, report: reportTexts.report });
  const isAsked = useAppState((state) => state[flag] === true);
  const isShown = usePageFocus() && isAsked;
  const [isReporting, setReporting] = useState(false);
  const id = reportedId(kind, record);
  const isDisabled = id === undefined;

  // Closes the menu when the page is left, as the next page would show it open.
  const close = useEffectEvent(onClose);
  useEffect(() => (isShown ? () => close() : undefined), [isShown]);

  const share = () => {
    onClose();
    if (record) showCode(kind, record);
  };
  const entries = [
    { name: 'share', picture: pictures.share, label: words.share, isDisabled, onPress: share },
    ...(favorite ? [{ ...favorite, isDisabled }] : []),
    {
      name: 'report',
      picture: pictures.report,
      label: words.report,
      isDisabled,
      onPress: () => setReporting(true),
    },
  ];
  return (
    <TileSheet visible={isShown} entries={entries} label={words.menu} onClose={onClose}>
      {children}
      {id !== undefined && (
        <ReportDialog
          visible={isReporting}
          kind={kind}
          id={id}
          onClose={() => setReporting(false)}
        />
      )}
    </TileSheet>
  );
}
