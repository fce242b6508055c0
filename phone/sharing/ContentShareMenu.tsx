import { useState } from 'react';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { ReportDialog } from '@/shared/reports/ReportDialog';
import { texts } from '@/shared/reports/texts';
import { reportedId, type ReportedKind } from '@/shared/reports/tipOff';
import type { ContentKind } from '@/shared/sharing/kinds';
import { pictures } from '@/shared/sharing/pictures';
import { contentTarget } from '@/shared/sharing/share';
import { ShareMenu } from './ShareMenu';

export interface ContentShareMenuProps {
  kind: ContentKind;
  /** The content; undefined while the page loads it. */
  record: object | undefined;
  onClose: () => void;
}

const reportable: readonly ContentKind[] = ['animation', 'article', 'musicVideo'];

/** The menu that shares the page's content, and reports it where that is possible. */
export default function ContentShareMenu(props: ContentShareMenuProps) {
  const { kind, record, onClose } = props;
  if (reportable.includes(kind)) return <ReportingMenu {...props} kind={kind as ReportedKind} />;
  return <ShareMenu target={contentTarget(kind, record)} onClose={onClose} />;
}

function ReportingMenu({ kind, record, onClose }: ContentShareMenuProps & { kind: ReportedKind }) {
  const words = useTexts(texts);
  const [isAsking, setAsking] = useState(false);
  const id = reportedId(kind, record);
  const report = {
    name: 'report',
    picture: pictures.report,
    label: words.report,
    isDisabled: id === undefined,
    onPress: () => setAsking(true),
  };
  return (
    <ShareMenu
      target={contentTarget(kind, record)}
      onClose={onClose}
      more={[report]}
      confirmColor={kind === 'article' ? colors.leafBright : undefined}
    >
      {id !== undefined && (
        <ReportDialog visible={isAsking} kind={kind} id={id} onClose={() => setAsking(false)} />
      )}
    </ShareMenu>
  );
}
