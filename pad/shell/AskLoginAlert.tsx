import { useLazy } from '@/core/navigation/useLazy';
import { useAppState } from '@/core/state';

const loadDialog = () => import('./AskLoginDialog');

/** Asks whoever is signed out to sign in, wherever the app state says so. */
export function AskLoginAlert() {
  const isVisible = useAppState((state) => state.ask_login_alert_visible);
  const { component: AskLoginDialog } = useLazy(isVisible ? loadDialog : undefined);
  return isVisible && AskLoginDialog ? <AskLoginDialog /> : null;
}
