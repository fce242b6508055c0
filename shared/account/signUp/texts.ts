import type { Texts } from '@/core/state/language';
import { accountTexts } from '../texts';

export const texts = {
  ...accountTexts,
  title: ['欢迎来到岚栖', '歡迎來到嵐棲', 'Welcome to Corvala'],
  username: [
    '岚栖号（限英文和数字）',
    '嵐棲號（限英文和數字）',
    'Corvala ID (Letters and Numbers only)',
  ],
  nickname: ['昵称', '昵稱', 'Nickname'],
  email: ['邮箱地址', '郵箱地址', 'Email'],
  code: ['邮箱验证码', '郵箱驗證碼', 'Verification Code'],
  getCode: ['获取验证码', '獲取驗證碼', 'Get verification code'],
  password: ['密码', '密碼', 'Password'],
  signUp: ['注册', '註冊', 'Sign up'],
  toSignIn: ['已有账号？点此登录', '已有賬號？點此登入', 'Already have an account? Sign in'],

  emailInputTip: ['请输入邮箱', '請輸入郵箱', 'Please enter email'],
  emailFormatError: ['邮箱格式不正确', '郵箱格式不正確', 'The email format is incorrect.'],
  emailFormatError2: [
    '邮箱格式不正确，请按标准邮箱格式填写',
    '郵箱格式不正確，請按標准郵箱格式填寫',
    'The email format is incorrect. Please provide a valid email address.',
  ],
  emailIsExists: [
    '邮箱地址已存在，请更换一个',
    '郵箱地址已存在，請更換一個',
    'The email is exists.',
  ],
  sendVerificationCodeFailed: [
    '发送验证码出错，请稍后重试',
    '發送驗證碼出錯，請稍後重試',
    'Send verification code, please try again.',
  ],
  sendEmailTooFrequently: [
    '发送过于频繁，请{seconds}秒后再试',
    '發送過於頻繁，請{seconds}秒後再試',
    'Sending too frequently, please retry after {seconds} seconds.',
  ],
  zivraNumberIsEmpty: [
    '岚栖号为空，请填写',
    '嵐棲號為空，請填寫',
    'The Corvala ID is empty. Please fill it in.',
  ],
  zivraNumberTooLong: [
    '岚栖号过长，请重新填写（15个字符以内）',
    '嵐棲號過長，請重新填寫（15個字符以內）',
    'The Corvala ID is too long. Please re-enter (within 15 characters).',
  ],
  zivraNumberFormatError: [
    '岚栖号不合规（仅限英文和数字），请重新填写',
    '嵐棲號不合規（僅限英文和數字），請重新填寫',
    'The Corvala ID is not compliant (only English letters and numbers allowed). Please re-enter.',
  ],
  zivraNumberIsExists: [
    '岚栖号已存在，请更换一个',
    '嵐棲號已存在，請更換一個',
    'The Corvala ID already exists. Please choose a different one.',
  ],
  nicknameIsEmpty: [
    '昵称为空，请填写',
    '昵稱為空，請填寫',
    'The nickname is empty. Please fill it in.',
  ],
  nicknameTooLong: [
    '昵称太长，请重新填写（15个字符以内）',
    '昵稱太長，請重新填寫（15個字符以內）',
    'The nickname is too long. Please re-enter (within 15 characters).',
  ],
  emailIsEmpty: ['邮箱为空，请填写', '郵箱為空，請填寫', 'The email is empty. Please fill it in.'],
  verificationCodeError: ['验证码不正确', '驗證碼不正確', 'The verification code is error'],
  passwordIsEmpty: [
    '密码为空，请填写',
    '密碼為空，請填寫',
    'The password is empty. Please fill it in.',
  ],
  refused: [
    '发生其他未知错误，请稍后重试',
    '發生其他未知錯誤，請稍後重試',
    'An unknown error has occurred, please try again later.',
  ],
} satisfies Texts;
