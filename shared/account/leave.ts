import { StackActions } from '@react-navigation/native';
import { navigationRef, openRoute } from '@/core/navigation';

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

/** Returns to the My page after a sign-up within its tab. */
export function leaveToMyPage() {
  if (pagesOfTab.has((navigationRef.getCurrentRoute() as { name: string } | undefined)?.name ?? ''))
    openRoute('MyPage');
}
