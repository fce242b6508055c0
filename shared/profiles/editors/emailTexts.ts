import { info } from '@/core/device/info';
import type { Texts } from '@/core/state/language';
import { accountTexts } from '@/shared/account/texts';

const isPhone = info.layout === 'phone';

const common = {
  neverSent: accountTexts.neverSent,
  unknown: accountTexts.unknown,
  email: ['请输入新的邮箱', '請輸入新的郵箱', 'Please enter a new email'],
  tip: [
    '* 邮箱可用于登录和重置密码',
    '* 郵箱可用於登入和重置密碼',
    '* The email can be used for logging in and resetting the password.',
  ],
  next: ['下一步，获取验证码', '下一步，獲取驗證碼', 'Get Verification Code'],
  code: ['请输入验证码', '請輸入驗證碼', 'Please enter the verification code'],
  getCode: ['获取验证码', '獲取驗證碼', 'Get Verification Code'],
  rewrite: ['重新输入', '重新輸入', 'Re-enter'],
  goOn: ['继续验证', '繼續驗證', 'Continue Verification'],
  takeover: [
    '您输入的邮箱已被以下岚栖账号使用，请重新输入新的地址。若您希望继续使用，请选择“继续验证”。验证成功后，将会自动解除“{nickname}”所绑定的该邮箱。',
    isPhone
      ? '您輸入的郵箱已被以下嵐棲賬號使用，請重新輸入新的郵箱。若您希望繼續使用，請選擇“繼續驗證”。驗證成功後，將會自動解除“{nickname}”所綁定的該郵箱。'
      : '您輸入的郵箱已被以下嵐棲賬號使用，請重新輸入新的地址。若您希望繼續使用，請選擇“繼續驗證”。驗證成功後，將會自動解除“{nickname}”所綁定的該郵箱。',
    'The email you entered is already associated with the following account. Please enter a different email. If you wish to proceed, select "Continue Verification". After successful verification, the email associated with "{nickname}" will be automatically removed.',
  ],

  emailInputTip: ['请输入邮箱', '請輸入郵箱', 'Please enter the email.'],
  emailFormatError: ['邮箱格式不正确', '郵箱格式不正確', 'The email format is incorrect.'],
  sameEmail: [
    '该邮箱与您当前绑定的邮箱一致',
    '該郵箱與您當前綁定的郵箱一致',
    'The email is the same as your currently linked email.',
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
  notLogin: [
    '您尚未登录，请先登录',
    '您尚未登入，請先登入',
    'You are not logged in yet. Please login first.',
  ],
  notInputEmail: [
    '未填写邮箱，请填写',
    '未填寫郵箱，請填寫',
    'The email not provided, please fill in.',
  ],
  badEmail: [
    '邮箱格式不正确，请按照正确邮箱格式填写',
    '郵箱格式不正確，請按照正確郵箱格式填寫',
    'The email format is incorrect. Please provide a valid email address.',
  ],
  validCodeError: ['验证码不正确', '驗證碼不正確', 'The verification code is incorrect.'],
  emailHasUsed: [
    '您输入的邮箱已被使用',
    '您輸入的郵箱已被使用',
    'The email you entered is already in use.',
  ],
} satisfies Texts;

/** Texts for an account's first address, and for changing it. */
export const emailTexts = {
  set: {
    ...common,
    takeover: isPhone
      ? [common.takeover[0].replace('新的地址', '新的邮箱'), common.takeover[1], common.takeover[2]]
      : common.takeover,
    submit: ['设置', '設定', 'Setting'],
    refused: [
      '发生未知错误，请稍后重试',
      '發生未知錯誤，請稍後重試',
      'An unknown error has occurred, please try again later.',
    ],
  },
  reset: {
    ...common,
    tip: isPhone ? common.tip : [common.tip[0], '* 郵箱可用於登錄和重置密碼'],
    notLogin: isPhone ? common.notLogin : [common.notLogin[0], '您尚未登錄，請先登錄'],
    submit: ['确定更换', '確定更換', 'Confirm change'],
    refused: [
      '发生其他未知错误，请稍后重试',
      '發生其他未知錯誤，請稍後重試',
      'An unknown error has occurred, please try again later.',
    ],
  },
} satisfies Record<string, Texts>;
