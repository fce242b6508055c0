import { info } from '@/core/device/info';
import type { TextRow, Texts } from '@/core/state/language';
import { accountTexts } from '../texts';

const isPhone = info.layout === 'phone';

const changeSuccessfully: TextRow = ['修改成功', '修改成功', 'Successfully'];

const common = {
  ...accountTexts,
  confirm: ['确定修改', '確定修改', 'Confirm changes'],
  newPassword: ['新密码', '新密碼', 'New Password'],
  newPasswordAgain: ['再次输入新密码', '再次輸入新密碼', 'Re-enter new password'],
  changeSuccessfully,
  ok: ['好的', '好的', 'OK'],
  refused: [
    '发生其他未知错误，请稍后重试',
    '發生其他未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],
} satisfies Texts;

export const resetTexts = {
  ...common,
  email: ['请输入邮箱', '請輸入郵箱', 'Please enter email'],
  code: ['请输入验证码', '請輸入驗證碼', 'Please enter verification code'],
  getCode: ['获取验证码', '獲取驗證碼', 'Get Verification Code'],
  newPassword: ['新密码', '新密碼', 'New Password'],
  newPasswordAgain: ['再次输入新密码', '再次輸入新密碼', 'Re-enter New Password'],
  confirm: ['确定修改', '確定修改', 'Reset'],
  changeSuccessfully: isPhone ? accountTexts.alertTitle : changeSuccessfully,

  emailInputTip: ['请输入邮箱', '請輸入郵箱', 'Please enter the email'],
  emailFormatError: ['邮箱格式不正确', '郵箱格式不正確', 'The email format is incorrect'],
  inputCode: ['请输入验证码', '請輸入驗證碼', 'Please enter the verification code'],
  inputNewPassword: ['请输入新密码', '請輸入新密碼', 'Please enter a new password'],
  passwordTooShort: [
    '新密码小于8位',
    '新密碼小於8位',
    'The new password is less than 8 characters',
  ],
  inputPasswordAgain: ['请再次输入新密码', '請再次輸入新密碼', 'Please re-enter the new password'],
  passwordVerifyFailed: [
    '两次输入的密码不一致',
    '兩次輸入的密碼不一致',
    'The passwords entered twice do not match',
  ],

  savePassword: [
    '请妥善保管您的新密码',
    '請妥善保管您的新密碼',
    'Please keep your new password secure.',
  ],
  sendVerificationCodeFailed: [
    '发送验证码出错，请稍后重试',
    '發送驗證碼出錯，請稍後重試',
    'There was an error sending the verification code. Please try again later.',
  ],
  sendEmailTooFrequently: [
    '发送过于频繁，请{seconds}秒后再试',
    '發送過於頻繁，請{seconds}秒後再試',
    'Sending too frequently, please retry after {seconds} seconds.',
  ],
  emailNotRegister: [
    '您输入的邮箱尚未注册',
    '您輸入的郵箱尚未註冊',
    'The email you entered is not yet registered.',
  ],
  verificationCodeError: [
    '验证码不正确',
    '驗證碼不正確',
    'The entered verification code is incorrect.',
  ],
} satisfies Texts;

export const changeTexts = {
  ...common,
  oldPassword: ['请输入旧密码', '請輸入舊密碼', 'Your old password'],
  forgot: isPhone ? ['忘记?', '忘記?', 'Forgot? '] : ['忘记旧密码？', '忘記舊密碼？'],

  inputOldPassword: ['请输入旧密码', '請輸入舊密碼', 'Please enter your old password.'],
  inputNewPassword: ['请输入新密码', '請輸入新密碼', 'Please enter a new password.'],
  passwordTooShort: [
    '新密码小于8位',
    '新密碼小於8位',
    'The new password is less than 8 characters.',
  ],
  inputPasswordAgain: [
    '请再次输入新密码',
    '請再次輸入新密碼',
    'Please enter the new password again.',
  ],
  passwordVerifyFailed: [
    '两次输入的密码不一致',
    '兩次輸入的密碼不一致',
    'The passwords entered do not match.',
  ],

  rememberYourPassword: [
    '请妥善保管您的新密码',
    '請妥善保管您的新密碼',
    'Please keep your new password secure.',
  ],
  notLogin: [
    '您尚未登录，请先登录',
    isPhone ? '您尚未登入，請先登入' : '您尚未登錄，請先登錄',
    'You are not logged in yet. Please login first.',
  ],
  oldPasswordNotRight: [
    '验证不通过，旧密码不正确',
    '驗證不通過，舊密碼不正確',
    'Verification failed, the old password is incorrect.',
  ],
} satisfies Texts;

/** The header of an account that has no password yet. */
export const firstPasswordTitle = {
  title: '设置密码',
  title_cht: '設定密碼',
  title_eng: 'Setting Password',
};
