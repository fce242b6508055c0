import { headers } from '../headers';
import type { PadPages } from './stacks';

/** For pages above the sections, which lead back to the page that asked for the sign-in. */
const full = { screenType: 'full' };

/** The sign-up with an identity of another service. */
const identitySignUp = () => import('@/shared/account/identities/SignUpByIdentity');

/** Pages to sign in, to sign up and to remove an account. */
export const account = {
  Login: { in: ['MyPage'], screen: () => import('@/pad/account/Login'), title: ['登录', '登入'] },
  FullScreenLogin: {
    in: ['top'],
    screen: () => import('@/pad/account/Login'),
    header: headers.plain,
    title: ['登录', '登入'],
    extras: full,
  },
  SignUp: { in: ['MyPage'], screen: () => import('@/pad/account/SignUp'), title: ['注册', '註冊'] },
  FullScreenSignUp: {
    in: ['top'],
    screen: () => import('@/pad/account/SignUp'),
    header: headers.clear,
    extras: full,
  },
  SignUpByWeChat: {
    in: ['MyPage'],
    screen: identitySignUp,
    hasBackText: true,
    extras: { provider: 'wechat' },
  },
  SignUpByQQ: {
    in: ['MyPage'],
    screen: identitySignUp,
    hasBackText: true,
    extras: { provider: 'qq' },
  },
  SignUpByApple: { in: ['MyPage'], screen: identitySignUp, extras: { provider: 'apple' } },
  FullScreenSignUpByWeChat: {
    in: ['top'],
    screen: identitySignUp,
    header: headers.plain,
    hasBackText: true,
    extras: { ...full, provider: 'wechat' },
  },
  FullScreenSignUpByQQ: {
    in: ['top'],
    screen: identitySignUp,
    header: headers.plain,
    hasBackText: true,
    extras: { ...full, provider: 'qq' },
  },
  FullScreenSignUpByApple: {
    in: ['top'],
    screen: identitySignUp,
    header: headers.plain,
    hasBackText: true,
    extras: { ...full, provider: 'apple' },
  },
  ResetPassword: {
    in: ['MyPage'],
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    title: ['重置密码', '重置密碼'],
  },
  FullScreenResetPassword: {
    in: ['top'],
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    header: headers.plain,
    title: ['重置密码', '重置密碼'],
  },
  ChangePassword: {
    isOwn: true,
    in: ['MyPage'],
    screen: () => import('@/shared/account/passwords/ChangePassword'),
    title: ['修改密码', '修改密碼'],
    isTitledByPage: true,
  },
  SocialAccounts: {
    isOwn: true,
    in: ['MyPage'],
    screen: () => import('@/shared/account/identities/SocialAccounts'),
    title: ['第三方账号绑定', '第三方賬號綁定'],
  },
  RemoveAccount: {
    isOwn: true,
    in: ['MyPage'],
    screen: () => import('@/shared/account/removal/RemoveAccount'),
    title: ['注销账号', '註銷賬號'],
  },
} satisfies PadPages;
