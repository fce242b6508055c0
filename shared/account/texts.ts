import type { TextRow, Texts } from '@/core/state/language';

const networkError: TextRow = [
  '网络有误，请稍后重试',
  '網路有誤，請稍後重試',
  'Network error, please try again later.',
];

const refused: TextRow = [
  '发生其他未知错误，请稍后重试',
  '發生其他未知錯誤，請稍後重試',
  'An unknown error has occurred, please try again later.',
];

/** Texts that several account pages share. */
export const accountTexts = {
  neverSent: networkError,
  unknown: networkError,
  /** The server said no, for a reason that has no words of its own. */
  refused,
  alertTitle: ['提示', '提示', 'Alert'],
  loading: ['正在登录中', '正在登錄中', 'Logging in'],
  /** Shown when the account exists, but its profile couldn't be loaded. */
  notEntered: ['账号已就绪，请登录', '賬號已就緒，請登入', 'Your account is ready. Please log in.'],
  notAuthorised: ['授权未完成', '授權未完成', 'Authorisation was not completed'],
} satisfies Texts;

export const agreementTexts = {
  prefix: ['已阅读并同意', '已閱讀併同意', 'Read and agree '],
  link: ['《服务协议》', '《服務協議》', '"User Agreement"'],
  reminder: [
    '请先仔细阅读并同意《服务协议》',
    '請先仔細閱讀並同意《服務協議》',
    'Please read and agree to the User Agreement first',
  ],
} satisfies Texts;
