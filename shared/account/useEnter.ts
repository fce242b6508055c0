import { whileLoading } from '@/core/acting';
import { showToast } from '@/core/kit/overlay';
import { enter } from '@/core/session';
import { useTexts } from '@/core/state/language';
import { accountTexts } from './texts';
import { useAccountWay } from './useAccountWay';

/** Brings in a user whom a sign-up has just signed in: its pages close at once, the profile follows. */
export function useEnter() {
  const t = useTexts(accountTexts);
  const { leave } = useAccountWay();
  return async (username: unknown) => {
    const entering = enter(username);
    leave();
    const outcome = await whileLoading(t.loading, () => entering);
    if (outcome === 'notEntered') showToast(t.notEntered, 2500);
  };
}
