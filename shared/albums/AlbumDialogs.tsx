import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { colors } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { isSignedIn } from '@/core/session';
import { texts } from './texts';
import type { AlbumQuestion } from './useAlbum';

interface AlbumDialogsProps {
  question: AlbumQuestion;
  ask: (question: AlbumQuestion) => void;
}

/** Asks for an account, or for the membership that opens a score. */
export function AlbumDialogs({ question, ask }: AlbumDialogsProps) {
  const t = useTexts(texts);
  const close = () => ask(undefined);
  const isPhone = getLayout() === 'phone';
  return (
    <>
      <LoginDialog visible={question === 'signIn'} onClose={close} />
      <ModalDialog
        visible={question === 'vip'}
        message={t.scoreLocked}
        cancelText={t.notNow}
        confirmText={t.subscribe}
        confirmColor={colors.leafInk}
        onCancelPressed={close}
        onDismiss={close}
        onConfirmPressed={() => {
          // The tablet has a guest sign in first.
          const needsAccount = !isPhone && !isSignedIn();
          ask(needsAccount ? 'signIn' : undefined);
          if (!needsAccount) openRoute('SubscribeVip');
        }}
      />
    </>
  );
}
