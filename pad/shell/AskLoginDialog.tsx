import { LoginDialog } from '@/core/kit/LoginPrompt';
import { dispatch } from '@/core/state';
import { setAskLoginAlertVisible } from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { askLoginTexts } from '@/pad/account/askLoginTexts';

export default function AskLoginDialog() {
  return (
    <LoginDialog
      visible
      onClose={() => dispatch(setAskLoginAlertVisible(false))}
      texts={useTexts(askLoginTexts)}
    />
  );
}
