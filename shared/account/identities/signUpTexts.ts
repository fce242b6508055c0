import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';
import { accountTexts } from '../texts';

/** The two layouts call an e-mail address differently in traditional Chinese. */
const mail = info.layout === 'phone' ? '郵箱' : '信箱';

const common = {
  ...accountTexts,
  greeting: ['您好，', '您好，', 'Hello, '],
  account: ['岚栖号或邮箱', `嵐棲號或${mail}`, 'Corvala ID or Email'],
  password: ['密码', '密碼', 'Password'],
  create: ['确定创建', '確定創建', 'Create'],
  toBind: [
    '我已有账号，前往绑定 >>',
    '我已有賬號，前往綁定 >>',
    'I already have an account, proceed to link >>',
  ],
  bind: ['绑定账号', '綁定賬號', 'Link Account'],
  toCreate: ['<< 我还没有账号，返回创建', '<< 我還沒有賬號，返回創建', '<< Go back to create one'],
  loginError: [
    '岚栖号/邮箱或密码错误，请检查',
    `嵐棲號/${mail}或密碼錯誤，請檢查`,
    'The Corvala ID, email or password is incorrect, please check.',
  ],
  refused: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],
} satisfies Texts;

/** Texts of the sign-up page for each service. */
export const signUpTexts = {
  wechat: {
    ...common,
    createTip: [
      '您即将用此微信号创建岚栖账号。',
      '您即將用此微信號創建嵐棲賬號。',
      'You are about to create a Corvala account with this WeChat account.',
    ],
    bindTip: [
      '请登录您的岚栖账号，绑定微信。',
      '請登入您的嵐棲賬號，綁定微信。',
      'Please log in to your Corvala account to link your WeChat account.',
    ],
    authError: [
      '微信登录授权有误，请返回再尝试一下',
      '微信登入授權有誤，請返回再嘗試一下',
      'The WeChat login authorization is incorrect. Please return and try again.',
    ],
    hasBindAndBack: [
      '该微信账号已绑定，请返回登录',
      '該微信賬號已綁定，請返回登入',
      'This WeChat account has already been linked. Please return to log in.',
    ],
    hasBind: [
      '该账号已绑定微信',
      '該賬號已綁定微信',
      'This account is already linked to a WeChat account.',
    ],
  },
  qq: {
    ...common,
    createTip: [
      '您即将用此QQ账号创建岚栖账号。',
      '您即將用此QQ賬號創建嵐棲賬號。',
      'You are about to create a Corvala account with this QQ account.',
    ],
    bindTip: [
      '请登录您的岚栖账号，绑定QQ。',
      '請登入您的嵐棲賬號，綁定QQ。',
      'Please log in to your Corvala account to link your QQ account.',
    ],
    authError: [
      'QQ登录授权有误，请返回再尝试一下',
      'QQ登入授權有誤，請返回再嘗試一下',
      'The QQ login authorization is incorrect. Please return and try again.',
    ],
    hasBindAndBack: [
      '该QQ账号已绑定，请返回登录',
      '該QQ賬號已綁定，請返回登入',
      'This QQ account has already been linked. Please return to log in.',
    ],
    hasBind: [
      '该账号已绑定QQ',
      '該賬號已綁定QQ',
      'This account is already linked to a QQ account.',
    ],
  },
  apple: {
    ...common,
    createTip: [
      '您即将用此苹果账号创建岚栖账号。',
      '您即將用此蘋果賬號創建嵐棲賬號。',
      'You are about to create a Corvala account with this Apple ID.',
    ],
    bindTip: [
      '请登录您的岚栖账号，绑定苹果账号。',
      '請登入您的嵐棲賬號，綁定蘋果賬號。',
      'Please log in to your Corvala account to link your Apple ID.',
    ],
    authError: [
      '苹果登录授权有误，请返回再尝试一下',
      '蘋果登入授權有誤，請返回再嘗試一下',
      'The Apple login authorization is incorrect. Please return and try again.',
    ],
    hasBindAndBack: common.refused,
    hasBind: [
      '该账号已绑定苹果账号',
      '該賬號已綁定蘋果賬號',
      'This account is already linked to an Apple ID.',
    ],
  },
} satisfies Record<string, Texts>;
