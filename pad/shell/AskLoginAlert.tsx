import { LoginDialog } from '@/core/kit/LoginPrompt';
import { openRoute } from '@/core/navigation';
import { dispatch, getState, useAppState } from '@/core/state';
import { setAskLoginAlertVisible } from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { askLoginTexts } from './texts';

function closeAlert() {
  if (getState().ask_login_alert_visible) dispatch(setAskLoginAlertVisible(false));
}

/** Asks whoever is signed out to sign in, wherever the app state says so. */
export function AskLoginAlert() {
  const isVisible = useAppState((state) => state.ask_login_alert_visible) ?? false;
  const texts = useTexts(askLoginTexts);
  return (
    <LoginDialog
      visible={isVisible}
      onClose={closeAlert}
      texts={texts}
      openLogin={() => openRoute('MyPage')}
    />
  );
}
