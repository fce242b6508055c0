import { given } from '@/core/kit/given';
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

const amber = given('#ffb349');

/** The questions of an album's page: to sign in, or to buy the membership that opens a score. */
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
        confirmColor={isPhone ? amber : colors.leafInk}
        onCancelPressed={close}
        onDismiss={close}
        onConfirmPressed={() => {
          // Tablets ask guests to sign in before they offer a membership.
          const needsAccount = !isPhone && !isSignedIn();
          ask(needsAccount ? 'signIn' : undefined);
          if (!needsAccount) openRoute('SubscribeVip');
        }}
      />
    </>
  );
}
