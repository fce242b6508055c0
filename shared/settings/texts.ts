import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';

export const texts = {
  setPassword: ['设置密码', info.layout === 'phone' ? '設定密碼' : '設置密碼', 'Set Password'],
  changePassword: ['修改密码', '修改密碼', 'Change Password'],
  socialAccounts: ['第三方账号绑定', '第三方賬號綁定', 'Social Accounts'],
  removeAccount: ['注销账号', '註銷賬號', 'Remove Account'],
  privacyPolicy: ['隐私政策', '隱私政策', 'Privacy Policy'],
  logout: ['登出', '登出', 'Logout'],
  alertTitle: ['温馨提示', '溫馨提示', 'Friendly Reminder'],
  teenageMode: [
    '您需要先关闭青少年模式，才能登出',
    '您需要先關閉青少年模式，才能登出',
    'You need to disable Teenage Mode before logging out.',
  ],
  nextTime: ['再看看', '再看看', 'Maybe Later'],
  gotoClose: ['前往关闭', '前往關閉', 'Go to Close'],
  unreachable: [
    '网络有误，请稍后重试',
    '網路有誤，請稍後重試',
    'Network error, please try again later.',
  ],
} satisfies Texts;
