import { showAlert, showLoading } from '@/core/kit/overlay';
import { enter } from '@/core/session';
import { useTexts } from '@/core/state/language';
import { leaveFullScreen, leaveToMyPage } from './leave';
import { accountTexts } from './texts';
import { useAccountWay } from './useAccountWay';

/** Brings in a user whom a sign-up has just signed in: its pages close at once, the profile follows. */
export function useEnter() {
  const t = useTexts(accountTexts);
  const { isFull } = useAccountWay();
  return async (username: string | undefined) => {
    const hideLoading = showLoading(t.loading);
    const profile = enter(username);
    if (isFull) leaveFullScreen();
    else leaveToMyPage();
    const entered = await profile;
    hideLoading();
    if (entered === 'notEntered') void showAlert({ message: t.notEntered });
  };
}
