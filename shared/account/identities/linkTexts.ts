/*
 * Holds the wording for linking and unlinking, one set per service, with each text in simplified
 * Chinese, traditional Chinese and English, in that order. The sets share a common part and add
 * what names the service. Many keys are the outcomes that the link requests return, and the list
 * looks texts up by them directly, so renaming an outcome means renaming its key here. `satisfies`
 * checks the shape yet keeps the exact keys for those look-ups.
 */
import type { Texts } from '@/core/state/language';
import { accountTexts } from '../texts';

/**
 * The account texts are spread first, so a key repeated below replaces the general wording.
 * Outcomes not spelled out in this file, such as `neverSent` and `unknown`, take their texts from
 * there. `unknownError` ends in a colon because the server's message is appended to it: with `x`
 * the English alert reads `Unknown Error: x`. `refused` is the wording for a refusal that brings
 * no message.
 */
const common = {
  ...accountTexts,
  notLinked: ['尚未绑定', '尚未綁定', 'not link'],
  unlink: ['解绑', '解綁', 'Unlink'],
  link: ['立即绑定', '立即綁定', 'Link Now'],
  onlyIos: [
    '仅支持iOS13及以上的系统',
    '僅支持iOS13及以上的繫統',
    'Only supports iOS 13 and above systems.',
  ],
  cancel: ['再看看', '再看看', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
  ok: ['好', '好', 'OK'],
  notInstallWechat: [
    '您未安装微信，请先安装微信',
    '您未安裝微信，請先安裝微信',
    "You haven't installed WeChat, please install WeChat first.",
  ],
  wechatLoginError: [
    '微信登录操作有误，请稍后重试',
    '微信登入操作有誤，請稍後重試',
    'There was an error with the WeChat login operation. Please try again later.',
  ],
  unknownError: ['未知错误：', '未知錯誤：', 'Unknown Error: '],
  notLogin: ['您尚未登录', '您尚未登入', 'You are not logged in yet.'],
  notSetZivraNumber: [
    '您尚未设置岚栖号，请先设置。确保有其他方式可以登录',
    '您尚未設置嵐棲號，請先設置。確保有其他方式可以登入',
    "You haven't set a Corvala ID yet. Please set one up and make sure you have an alternative way to log in.",
  ],
  notSetEmail: [
    '您尚未设置邮箱，请先设置。确保有其他方式可以登录',
    '您尚未設置郵箱，請先設置。確保有其他方式可以登入',
    "You haven't set up an email yet. Please set one up and make sure you have an alternative way to log in.",
  ],
  refused: [
    '发生未知错误，请重试',
    '發生未知錯誤，請重試',
    'An unknown error has occurred, please try again later.',
  ],
} satisfies Texts;

/** What the list of linked accounts says of each service. */
export const linkTexts = {
  wechat: {
    ...common,
    name: ['微信账号', '微信賬號', 'WeChat Account'],
    question: [
      '您是否要解绑微信账号？',
      '您是否要解綁微信賬號？',
      'Do you want to unlink your WeChat account?',
    ],
    noUserInfo: [
      '获取微信用户有误',
      '獲取微信用戶有誤',
      'There was an error retrieving WeChat user information.',
    ],
    hasBind: ['该账号已绑定微信', '該賬號已綁定微信', 'This account is already linked to WeChat.'],
    notBind: [
      '您的账户未绑定微信账号',
      '您的賬戶未綁定微信賬號',
      'Your account is not linked to a WeChat account.',
    ],
  },
  qq: {
    ...common,
    name: ['QQ账号', 'QQ賬號', 'QQ Account'],
    question: [
      '您是否要解绑QQ账号？',
      '您是否要解綁QQ賬號？',
      'Do you want to unlink your QQ account?',
    ],
    noUserInfo: [
      '获取QQ用户有误',
      '獲取QQ用戶有誤',
      'There was an error retrieving QQ user information.',
    ],
    hasBind: ['该账号已绑定QQ', '該賬號已綁定QQ', 'This account is already linked to QQ.'],
    notBind: [
      '您的账户未绑定QQ账号',
      '您的賬戶未綁定QQ賬號',
      'Your account is not linked to a QQ account.',
    ],
  },
  apple: {
    ...common,
    name: ['苹果账号', '蘋果賬號', 'Apple ID'],
    question: [
      '您是否要解绑苹果账号？',
      '您是否要解綁蘋果賬號？',
      'Do you want to unlink your Apple ID?',
    ],
    // Can't happen for Apple, whose identities our server never looks up.
    noUserInfo: common.refused,
    hasBind: [
      '该账号已绑定苹果账号',
      '該賬號已綁定蘋果賬號',
      'This account is already linked to Apple ID.',
    ],
    notBind: [
      '您的账户未绑定苹果账号',
      '您的賬戶未綁定蘋果賬號',
      'Your account is not linked to a Apple ID.',
    ],
  },
} satisfies Record<string, Texts>;
