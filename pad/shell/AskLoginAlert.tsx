import { lazy, Suspense } from 'react';
import { useAppState } from '@/core/state';

const AskLoginDialog = lazy(() => import('./AskLoginDialog'));

/** Asks whoever is signed out to sign in, wherever the app state says so. */
export function AskLoginAlert() {
  const isVisible = useAppState((state) => state.ask_login_alert_visible);
  return isVisible ? (
    <Suspense>
      <AskLoginDialog />
    </Suspense>
  ) : null;
}
