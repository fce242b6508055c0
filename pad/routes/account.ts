import type { RouteRows } from '@/core/navigation/table';

/** Signing up with an identity of another service. */
export const identitySignUp = () => import('@/shared/account/identities/SignUpByIdentity');

/** The listener's account, data and settings. */
export const account: RouteRows = {
  MyPage: {
    screen: () => import('@/pad/mine/MyPage'),
    header: undefined,
    title: ['我的', '我的'],
  },
  PersonalData: { title: ['个人资料', '個人資料'] },
  ChangeProfileItem: { isTitledByPage: true, needsParams: true },
  Login: { screen: () => import('@/pad/account/Login'), title: ['登录', '登入'] },
  SignUp: { screen: () => import('@/pad/account/SignUp'), title: ['注册', '註冊'] },
  SignUpByWeChat: { screen: identitySignUp, hasBackText: true, params: { provider: 'wechat' } },
  SignUpByQQ: { screen: identitySignUp, hasBackText: true, params: { provider: 'qq' } },
  SignUpByApple: { screen: identitySignUp, params: { provider: 'apple' } },
  ResetPassword: {
    screen: () => import('@/shared/account/passwords/ResetPassword'),
    title: ['重置密码', '重置密碼'],
  },
  ChangePassword: {
    screen: () => import('@/shared/account/passwords/ChangePassword'),
    title: ['修改密码', '修改密碼'],
    isTitledByPage: true,
  },
  ChangeNickname: { title: ['设置昵称', '修改暱稱'] },
  ChangeEmail: { title: ['更换邮箱', '更換郵箱'] },
  SetEmail: { title: ['设置邮箱', '設定郵箱'] },
  SetSex: { title: ['设置性别', '設置性別'] },
  ResetUsername: { title: ['设置岚栖号', '設定嵐棲號'] },
  RemoveAccount: {
    screen: () => import('@/shared/account/removal/RemoveAccount'),
    title: ['注销账号', '註銷賬號'],
  },
  ShieldProfileList: { title: ['屏蔽用户列表', '屏蔽用戶列錶'] },
  SocialAccounts: {
    screen: () => import('@/shared/account/identities/SocialAccounts'),
    title: ['第三方账号绑定', '第三方賬號綁定'],
  },
  Settings: { screen: () => import('@/shared/settings/Settings'), title: ['设置', '設定'] },
  Languages: { title: ['语言设置', '語言設定'] },
  ClearCache: { title: ['清理缓存', '清理緩存'] },
  CustomerService: { title: ['联系我们', '聯繫我們'] },
  MyAddresses: { title: ['我的收件地址', '我的收件地址'] },
  UserAgreement: {
    screen: () => import('@/shared/legal/UserAgreement'),
    title: ['服务协议', '服務協議'],
  },
  PrivacyPolicy: {
    screen: () => import('@/shared/legal/PrivacyPolicy'),
    title: ['隐私政策', '隱私政策'],
  },
  MyMusic: { title: ['我的音乐', '我的音樂'] },
  ReadingRoom: { title: ['阅读间', '閱讀間'] },
  Videos: { title: ['观影室', '觀影室'] },
  Animations: { title: ['动画放映厅', '動畫放映廳'] },
};
