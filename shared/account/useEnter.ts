import { showAlert, showLoading } from '@/core/kit/overlay';
import { useTexts } from '@/core/state/language';
import { leaveFullScreen, leaveToMyPage } from './leave';
import { loadSignedInProfile } from './signedInProfile';
import { accountTexts } from './texts';
import { useAccountWay } from './useAccountWay';

/** Brings in a user whom a sign-up has just signed in: its pages close at once, the profile follows. */
export function useEnter() {
  const t = useTexts(accountTexts);
  const { isFull } = useAccountWay();
  return async (username: string | undefined) => {
    const hideLoading = showLoading(t.loading);
    const profile = loadSignedInProfile(username);
    if (isFull) leaveFullScreen();
    else leaveToMyPage();
    const isLoaded = await profile;
    hideLoading();
    if (!isLoaded) void showAlert({ message: t.notEntered });
  };
}
