import type { RouteRow, RouteRows } from '@/core/navigation/table';
import { headers } from '../headers';

/** The way to an account above the tabs leads back to whoever asked for the sign-in. */
const full = { screenType: 'full' };

/** Signing up with an identity of another service: no title, only the way back. */
const identitySignUp = (provider: string, params = {}): RouteRow => ({
  screen: () => import('@/shared/account/identities/SignUpByIdentity'),
  header: headers.plain,
  hasBackText: true,
  params: { provider, ...params },
});

/** The listener's account, profile and settings. */
export const account: RouteRows = {
  MyPage: { screen: () => import('@/phone/mine/MyPage') },
  FullScreenLogin: {
    screen: () => import('@/phone/account/Login'),
    header: headers.plain,
    title: ['登录', '登入', 'Login'],
    params: full,
  },
  SignUp: { screen: () => import('@/phone/account/SignUp') },
  FullScreenSignUp: { screen: () => import('@/phone/account/SignUp'), params: full },
  SignUpByWeChat: identitySignUp('wechat'),
  SignUpByQQ: identitySignUp('qq'),
  SignUpByApple: identitySignUp('apple'),
  FullScreenSignUpByWeChat: identitySignUp('wechat', full),
  FullScreenSignUpByQQ: identitySignUp('qq', full),
  FullScreenSignUpByApple: identitySignUp('apple', full),
  ResetPassword: {
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    header: headers.plain,
    title: ['重置密码', '重置密碼', 'Reset Password'],
  },
  FullScreenResetPassword: {
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    header: headers.plain,
    title: ['重置密码', '重置密碼', 'Reset Password'],
  },
  ChangePassword: {
    screen: () => import('@/shared/account/passwords/ChangePassword'),
    header: headers.plain,
    title: ['修改密码', '修改密碼', 'Change Password'],
    isTitledByPage: true,
  },
  SocialAccounts: {
    screen: () => import('@/shared/account/identities/SocialAccounts'),
    header: headers.plain,
    title: ['第三方账号绑定', '第三方賬號綁定', 'Social Account'],
  },
  RemoveAccount: {
    screen: () => import('@/shared/account/removal/RemoveAccount'),
    header: headers.plain,
    title: ['注销账号', '註銷賬號', 'Remove Account'],
  },

  Profile: {
    identity: 'username',
    needsParams: true,
    header: headers.plain,
    title: ['个人主页', '個人主頁', 'Profile'],
  },
  PersonalData: { header: headers.plain, title: ['个人资料', '個人資料', 'Profile'] },
  ResetUsername: { header: headers.plain, title: ['设置岚栖号', '設定嵐棲號', 'Reset Corvala ID'] },
  ChangeNickname: { header: headers.plain, title: ['修改昵称', '修改暱稱', 'Change Nickname'] },
  SetEmail: { header: headers.plain, title: ['设置邮箱', '設定郵箱', 'Set Email'] },
  FullScreenSetEmail: { header: headers.plain, title: ['设置邮箱', '設定郵箱', 'Set Email'] },
  ChangeEmail: { header: headers.plain, title: ['更换邮箱', '更換郵箱', 'Change Email'] },
  SetSex: { header: headers.plain, title: ['设置性别', '設置性別', 'Set Sex'] },
  ChangeProfileItem: { needsParams: true, header: headers.plain, isTitledByPage: true },
  ShieldProfileList: {
    header: headers.plain,
    title: ['屏蔽用户列表', '屏蔽用戶列錶', 'Shield Profiles'],
  },

  Settings: {
    screen: () => import('@/shared/settings/Settings'),
    header: headers.plain,
    title: ['设置', '設定', 'Settings'],
  },
  Languages: { header: headers.plain, title: ['语言设置', '語言設定', 'Languages'] },
  ClearCache: { header: headers.plain, title: ['清理缓存', '清理緩存', 'Clear Cache'] },
  AppThemes: {
    screen: () => import('@/phone/skins/AppThemes'),
    header: headers.skins,
    title: ['App主题', 'App主题', 'App Themes'],
  },
  CustomerService: { header: headers.plain, title: ['联系我们', '聯繫我們', 'Connect Us'] },
  FullScreenCustomerService: {
    header: headers.plain,
    title: ['联系我们', '聯繫我們', 'Connect Us'],
  },
  UserAgreement: {
    screen: () => import('@/shared/legal/UserAgreement'),
    header: headers.plain,
    title: ['服务协议', '服務協議', 'User Agreement'],
  },
  FullScreenUserAgreement: {
    screen: () => import('@/shared/legal/UserAgreement'),
    header: headers.plain,
    title: ['服务协议', '服務協議', 'User Agreement'],
  },
  PrivacyPolicy: {
    screen: () => import('@/shared/legal/PrivacyPolicy'),
    header: headers.plain,
    title: ['隐私政策', '隱私政策', 'Privacy Policy'],
  },

  TeenageMode: { header: headers.plain, title: ['青少年模式', '青少年模式', 'Teenage Mode'] },
  TeenageModeOpen: {
    header: headers.plain,
    title: ['开启青少年模式', '開啟青少年模式', 'Open Teenage Mode'],
  },
  TeenageModeClose: {
    header: headers.plain,
    title: ['关闭青少年模式', '關閉青少年模式', 'Close Teenage Mode'],
  },
  TeenageModeResetPassword: {
    header: headers.plain,
    title: ['重置密码', '重置密碼', 'Reset Password'],
  },
};
