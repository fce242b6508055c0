import { openRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { textsNow, useTexts, type Texts } from '@/core/state/language';

import { Button } from './Button';
import { ModalDialog } from './ModalDialog';
import { showAlert } from './overlay';
import { Notice } from './page/states';
import { colors } from './theme';

const alertTexts = {
  title: ['提示', '提示', 'Alert'],
  message: [
    '您尚未登录，请先登录/注册',
    '您尚未登錄，請先登錄/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  notNow: ['再看看', '再看看', 'Next time'],
  signIn: ['前往登录', '前往登錄', 'Login'],
} satisfies Texts;

const dialogTexts = {
  message: ['您还没有登录/注册哦', '您還沒有登入/註冊哦', 'You are not logged in yet.'],
  notNow: ['再看看', '再看看', 'Next time'],
  signIn: ['前往登录/注册', '前往登入/註冊', 'Login / Sign up'],
} satisfies Texts;

export type LoginTexts = { title?: string; message?: string; notNow?: string; signIn?: string };

/** Opens the sign-in above the tabs, from where one comes back to the same place. */
export const openSignIn = () => openRoute('FullScreenLogin');

/** Opens the sign-in where pages lead their guests; tablets keep theirs on the My page. */
export const openUsualSignIn = () => (getLayout() === 'phone' ? openSignIn() : openRoute('MyPage'));

/**
 * Asks a signed-out listener to sign in, with the screen's own words where it has some.
 * A menu that has to close before the sign-in opens does so in `beforeOpening`.
 */
export async function askForLogin(texts: LoginTexts = {}, beforeOpening?: () => void) {
  const { title, message, notNow, signIn } = {
    ...textsNow(alertTexts),
    ...texts,
  };
  const pressed = await showAlert({ title, message, buttons: [notNow, signIn] });
  if (pressed !== 1) return;
  beforeOpening?.();
  openSignIn();
}

/** Asks to sign in, in place of a page that shows what is the listener's own. */
export function SignInFirst() {
  const { message, signIn } = useTexts(alertTexts);
  return (
    <Notice picture="welcome" text={message}>
      <Button kind="main" label={signIn} onPress={openSignIn} />
    </Notice>
  );
}

type LoginDialogProps = {
  visible: boolean;
  onClose: () => void;
  texts?: LoginTexts;
  confirmColor?: string;
  closeOnBackKey?: boolean;
  /** Opens the sign-in when the confirm button is pressed. */
  openLogin?: () => void;
};

/** The same question as a dialog of a screen that keeps in its state whether it shows. */
export function LoginDialog({
  visible,
  onClose,
  texts = {},
  confirmColor = getLayout() === 'phone' ? colors.leaf : colors.leafBright,
  closeOnBackKey,
  openLogin = openUsualSignIn,
}: LoginDialogProps) {
  const { title, message, notNow, signIn } = { title: '', ...useTexts(dialogTexts), ...texts };
  return (
    <ModalDialog
      visible={visible}
      title={title}
      message={message}
      cancelText={notNow}
      confirmText={signIn}
      confirmColor={confirmColor}
      closeOnBackKey={closeOnBackKey}
      onCancelPressed={onClose}
      onDismiss={onClose}
      onConfirmPressed={() => {
        onClose();
        openLogin();
      }}
    />
  );
}
