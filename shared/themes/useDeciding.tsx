import { useState } from 'react';
import { useAct } from '@/core/acting';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { colors } from '@/core/kit/theme';
import { textsNow, useTexts } from '@/core/state/language';
import type { ApplicationRecord, ThemeRecord } from './records';
import { approveApplication, denyApplication } from './requests';
import { withDecision } from './rules';
import { decidingTexts, refusedDecisionTexts } from './texts';
import { tell } from './useTheme';

interface Subject {
  proposalId: number;
  application: ApplicationRecord;
  decision: 'approve' | 'deny';
}

/** Lets staff decide on applications, after a question. The dialog belongs on the page. */
export function useDeciding(change: (to: (theme: ThemeRecord) => ThemeRecord) => void) {
  const t = useTexts(decidingTexts);
  const [subject, setSubject] = useState<Subject>();
  const { run } = useAct();
  const close = () => setSubject(undefined);

  async function decide() {
    if (!subject) return;
    const { proposalId, application, decision } = subject;
    const { username } = application.user_profile.user;
    const send = decision === 'approve' ? approveApplication : denyApplication;
    const outcome = await run(() => send({ proposal_id: proposalId, musician_username: username }));
    if (outcome !== 'done') {
      if (outcome) tell(textsNow(refusedDecisionTexts), outcome);
      return;
    }
    change((theme) => withDecision(theme, proposalId, username, decision));
    // Meanwhile the question may be about somebody else.
    setSubject((open) => (open === subject ? undefined : open));
  }

  const question = subject?.decision === 'deny' ? t.askDeny : t.askApprove;
  const dialog = (
    <ModalDialog
      visible={subject !== undefined}
      title={t.title}
      message={question.replace(
        '{nickname}',
        () => subject?.application.user_profile.nickname ?? '',
      )}
      cancelText={t.cancel}
      confirmText={t.confirm}
      confirmColor={colors.seal}
      onCancelPressed={close}
      onDismiss={close}
      onConfirmPressed={() => void decide()}
    />
  );
  return { ask: setSubject, dialog };
}
