import { StackActions } from '@react-navigation/native';
import { navigationRef, openRoute } from '@/core/navigation';
import { requestPage } from '@/core/server/request';
import { getState } from '@/core/state';
import { isSignedIn, storeProfile } from '@/core/state/profile';
import type { ProfileRecord } from '@/core/state/records';
import { PATIENCE_MS } from './ask';

let latest = 0;

/**
 * Loads the profile of a user whom the server has just signed in; false when that failed. Only the
 * latest sign-in counts, and none that another change of user has overtaken.
 */
export async function loadSignedInProfile(username = ''): Promise<boolean> {
  const turn = ++latest;
  const before = getState().my_profile.id;
  const page = await requestPage<ProfileRecord>({
    path: ['profile'],
    query: { username },
    timeoutMs: PATIENCE_MS,
  });
  const isOvertaken = turn !== latest || getState().my_profile.id !== before;
  if (!isOvertaken) storeProfile(page?.objects[0]);
  return isSignedIn() || turn !== latest;
}

/** The pages on the way to an account, as they stand above the tabs. */
const fullScreenPages = new Set([
  'FullScreenLogin',
  'FullScreenSignUp',
  'FullScreenSignUpByWeChat',
  'FullScreenSignUpByQQ',
  'FullScreenSignUpByApple',
  'FullScreenResetPassword',
  'FullScreenUserAgreement',
]);

/**
 * Returns to the page that asked for the sign-in: whatever lies above it on the way to an account
 * closes in one step. If the listener has left that way meanwhile, nothing closes.
 */
export function leaveFullScreen() {
  const { key, routes } = navigationRef.getRootState()!;
  const asking = routes.findLastIndex(({ name }) => !fullScreenPages.has(name));
  const count = routes.length - 1 - asking;
  if (count > 0) navigationRef.dispatch({ ...StackActions.pop(count), target: key });
}

const pagesOfTab = new Set([
  'SignUp',
  'SignUpByWeChat',
  'SignUpByQQ',
  'SignUpByApple',
  'UserAgreement',
]);

/** From a sign-up within the My page's tab, back to the My page. */
export function leaveToMyPage() {
  if (pagesOfTab.has((navigationRef.getCurrentRoute() as { name: string } | undefined)?.name ?? ''))
    openRoute('MyPage');
}
