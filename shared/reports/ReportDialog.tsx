import { useAct } from '@/core/acting';
import { given } from '@/core/kit/given';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { showAlert } from '@/core/kit/overlay';
import { getLayout } from '@/core/state';
import { textsNow, useTexts } from '@/core/state/language';
import { kindTexts, tabletSignedOut, texts } from './texts';
import { tipOff, type ReportedKind } from './tipOff';

interface ReportDialogProps {
  visible: boolean;
  kind: ReportedKind;
  id: number;
  onClose: () => void;
}

function wordsFor(kind: ReportedKind) {
  const usesOwnWord = getLayout() === 'tablet' && kind !== 'musicVideo';
  const { notLogin } = usesOwnWord ? { notLogin: tabletSignedOut } : texts;
  return { ...texts, notLogin, ...kindTexts[kind] };
}

/** Asks before something is reported, and tells how the platform took it. */
export function ReportDialog({ visible, kind, id, onClose }: ReportDialogProps) {
  const rows = wordsFor(kind);
  const words = useTexts(rows);
  const { run } = useAct();

  async function report() {
    const outcome = await run(() => tipOff(kind, id), { changesUser: true });
    // When there was no answer, the question stays open so that it can be confirmed again.
    if (!outcome || outcome === 'neverSent' || outcome === 'unknown') return;
    const message = textsNow(rows)[outcome];
    await showAlert({ title: 'Alert', message, buttons: ['OK'] });
    onClose();
  }

  return (
    <ModalDialog
      visible={visible}
      title={words.title}
      message={words.question}
      cancelText={words.cancel}
      confirmText={words.confirm}
      confirmColor={given('#DD6B55')}
      onCancelPressed={onClose}
      onDismiss={onClose}
      onConfirmPressed={() => void report()}
    />
  );
}
