import { headers } from '../headers';
import type { PhonePages } from './stacks';

/** For pages above the tabs, which lead back to the page that asked for the sign-in. */
const full = { screenType: 'full' };

/** The sign-up with an identity of another service. Its header has no title. */
const identitySignUp = (provider: string, extras = {}) => ({
  screen: () => import('@/shared/account/identities/SignUpByIdentity'),
  header: headers.plain,
  hasBackText: true,
  extras: { provider, ...extras },
});

/** Pages to sign in, to sign up and to remove an account. */
export const account = {
  FullScreenLogin: {
    in: ['top'],
    screen: () => import('@/phone/account/Login'),
    header: headers.plain,
    title: ['登录', '登入', 'Login'],
    extras: full,
  },
  SignUp: { in: ['MyPageTab'], screen: () => import('@/phone/account/SignUp') },
  FullScreenSignUp: { in: ['top'], screen: () => import('@/phone/account/SignUp'), extras: full },
  SignUpByWeChat: { in: ['MyPageTab'], ...identitySignUp('wechat') },
  SignUpByQQ: { in: ['MyPageTab'], ...identitySignUp('qq') },
  SignUpByApple: { in: ['MyPageTab'], ...identitySignUp('apple') },
  FullScreenSignUpByWeChat: { in: ['top'], ...identitySignUp('wechat', full) },
  FullScreenSignUpByQQ: { in: ['top'], ...identitySignUp('qq', full) },
  FullScreenSignUpByApple: { in: ['top'], ...identitySignUp('apple', full) },
  ResetPassword: {
    in: ['MyPageTab'],
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    header: headers.plain,
    title: ['重置密码', '重置密碼', 'Reset Password'],
  },
  FullScreenResetPassword: {
    in: ['top'],
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    header: headers.plain,
    title: ['重置密码', '重置密碼', 'Reset Password'],
  },
  ChangePassword: {
    isOwn: true,
    in: ['MyPageTab'],
    screen: () => import('@/shared/account/passwords/ChangePassword'),
    header: headers.plain,
    title: ['修改密码', '修改密碼', 'Change Password'],
    isTitledByPage: true,
  },
  SocialAccounts: {
    isOwn: true,
    in: ['MyPageTab'],
    screen: () => import('@/shared/account/identities/SocialAccounts'),
    header: headers.plain,
    title: ['第三方账号绑定', '第三方賬號綁定', 'Social Account'],
  },
  RemoveAccount: {
    isOwn: true,
    in: ['MyPageTab'],
    screen: () => import('@/shared/account/removal/RemoveAccount'),
    header: headers.plain,
    title: ['注销账号', '註銷賬號', 'Remove Account'],
  },
} satisfies PhonePages;
