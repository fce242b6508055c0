import { openRoute, usePageExtras } from '@/core/navigation';
import { leaveFullScreen, leaveToMyPage } from './leave';

type Page =
  'SignUp' | 'SignUpByWeChat' | 'SignUpByQQ' | 'SignUpByApple' | 'ResetPassword' | 'UserAgreement';

/**
 * The way to an account exists twice: in the My page's tab, and above all tabs for whoever was asked
 * to sign in elsewhere. Each page leads on to those of its own way.
 */
export function useAccountWay() {
  const isFull = usePageExtras<{ screenType: string }>().screenType === 'full';
  return {
    isFull,
    open: (page: Page) => openRoute(isFull ? `FullScreen${page}` : page),
    /**
     * Called once there is an account: closes all pages that led to it, unless the listener has
     * left them.
     */
    leave: isFull ? leaveFullScreen : leaveToMyPage,
  };
}
