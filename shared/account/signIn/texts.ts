import type { Texts } from '@/core/state/language';
import { accountTexts } from '../texts';

export const texts = {
  ...accountTexts,
  notEntered: accountTexts.unknown,
  title: ['欢迎回到岚栖', '歡迎回到嵐棲', 'Welcome back to Corvala'],
  account: ['岚栖号或邮箱', '嵐棲號或郵箱', 'Corvala ID or Email'],
  password: ['密码', '密碼', 'Password'],
  forgot: ['忘记?', '忘記？', 'Forgot? '],
  signIn: ['登录', '登入', 'Login'],
  signUp: ['还没有账号？点此注册', '還沒有賬號？點此註冊', 'Click here to register'],
  otherWays: ['第三方登录', '第三方登入', 'Third-party login'],
  wrongPassword: [
    '邮箱/岚栖号或密码错误，请检查',
    '郵箱/嵐棲號或密碼錯誤，請檢查',
    'The email/Corvala ID or password is incorrect. Please check.',
  ],
  signedIn: ['登录成功', '登入成功', 'Logged in'],
  refused: [
    '发生未知错误，请稍后重试',
    '發生未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],

  notInstallWechat: [
    '您未安装微信，请先安装微信',
    '您未安裝微信，請先安裝微信',
    "You haven't installed WeChat. Please install WeChat first.",
  ],
  wechatLoginError: [
    '微信登录操作有误，请稍后重试',
    '微信登入操作有誤，請稍後重試',
    'There was an error with the WeChat login operation. Please try again later.',
  ],
  noWechatData: [
    '获取微信授权信息有误，请重试',
    '獲取微信授權信息有誤，請重試',
    'There was an error retrieving WeChat authorization information. Please try again.',
  ],
  unknownError: ['未知错误：', '未知錯誤：', 'Unknown Error：'],

  byWechat: ['微信登录', '微信登入', 'Sign in with WeChat'],
  byQQ: ['QQ登录', 'QQ登入', 'Sign in with QQ'],
  byApple: ['通过Apple登录', '透過Apple登入', 'Sign in with Apple'],
} satisfies Texts;
