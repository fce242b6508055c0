import { showToast } from '@/core/kit/overlay';
import { useTexts } from '@/core/state/language';
import { leaveFullScreen } from '../leave';
import { useAccountWay } from '../useAccountWay';
import { texts } from './texts';

/**
 * What follows a sign-in. In the My page the user's page takes the form's place by itself; above
 * the tabs, the page that asked shows again; a page of its own stays.
 */
export function useSignedIn(isMyPage: boolean) {
  const { isFull } = useAccountWay();
  const { signedIn } = useTexts(texts);
  return () => {
    if (isFull) leaveFullScreen();
    else if (!isMyPage) showToast(signedIn);
  };
}
