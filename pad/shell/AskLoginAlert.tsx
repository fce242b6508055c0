import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';

const loadDialog = () => import('./AskLoginDialog');

/** The alert that asks guests to sign in. Pages open it through the app state. */
export function AskLoginAlert() {
  const isVisible = useAppState((state) => state.ask_login_alert_visible);
  const { component: AskLoginDialog } = useLazy(isVisible ? loadDialog : undefined);
  return isVisible && AskLoginDialog ? <AskLoginDialog /> : null;
}
