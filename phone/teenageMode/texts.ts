import type { Texts } from '@/core/state/language';

const common = {
  alertTitle: ['温馨提示', '溫馨提示', 'Friendly Reminder'],
  ok: ['好的', '好的', 'OK'],
} satisfies Texts;

export const modeTexts = {
  ...common,
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in. Please log in/register first',
  ],
  notEmail: [
    '您尚未设置邮箱，请先设置邮箱。该邮箱可用于找回青少年模式密码',
    '您尚未設定信箱，請先設定信箱。該信箱可用於找回青少年模式密碼',
    'You have not set an email. Please set an email. This email can be used to retrieve the teenage mode password',
  ],
  nextTime: ['再看看', '再看看', 'Next Time'],
  loginText: ['前往登录', '前往登入', 'Login'],
  setEmailText: ['前往设置', '前往設定', 'Setting'],

  centre: [
    '欢迎来到“青少年守护中心”。',
    '歡迎來到“青少年守護中心”。',
    'Welcome to the Teenage Protection Center.',
  ],
  purpose: [
    '您可以在这里开启或关闭青少年模式。',
    '您可以在這裡開啟或關閉青少年模式。',
    'Teenage Mode can be turned on or off here.',
  ],
  heading: ['青少年模式说明', '青少年模式說明', 'Teenage Mode Description'],
  areas: [
    '· 青少年模式正在为青少年适配内容，计划关闭“动态”、“专辑”、“短有声”、“文章”、“书籍”、“视频”、“空间”和“创作基地”，以及“搜索功能”。在适配完成之前，这些内容在开启后仍可使用，请监护人陪伴。',
    '· 青少年模式正在為青少年適配內容，計劃關閉“動態”、“專輯”、“短有聲”、“文章”、“書籍”、“視訊”、“空間”和“創作基地”，以及“搜索功能”。在適配完成之前，這些內容在開啟後仍可使用，請監護人陪伴。',
    '· Content is being adapted for teenagers. Teenage Mode is meant to close dynamics, albums, short audios, articles, books, videos, spaces and creative bases, together with the search function. Until that is done, all of them stay available while it is on, so please keep your child company.',
  ],
  password: [
    '· 开启青少年模式需要设置独立的密码；关闭它、登出或注销账号之前，都需要输入该密码。忘记密码时，可以通过找回密码来重置。',
    '· 開啟青少年模式需要設定獨立的密碼；關閉它、登出或註銷賬號之前，都需要輸入該密碼。忘記密碼時，可以通過找回密碼來重置。',
    '· Turning it on needs a separate password, which is asked for before it can be turned off, and so before logging out or removing the account. A forgotten password can be reset through password recovery.',
  ],
  state: ['当前状态：', '當前狀態：', 'Current Status:'],
  on: ['已开启', '已開啟', 'Enabled'],
  off: ['已关闭', '已關閉', 'Disabled'],
  open: ['开启青少年模式', '開啟青少年模式', 'Enable Teenage Mode'],
  close: ['关闭青少年模式', '關閉青少年模式', 'Disable Teenage Mode'],
} satisfies Texts;

export const openTexts = {
  ...common,
  set: ['设置密码', '設定密碼', 'Set Password'],
  repeat: ['再次输入密码', '再次輸入密碼', 'Enter Password Again'],
  enter: ['请输入青少年模式密码', '請輸入青少年模式密碼', 'Please Enter Teenage Mode Password'],
  hint: [
    '关闭青少年模式时，需要输入该密码',
    '關閉青少年模式時，需要輸入該密碼',
    'When disabling Teenage Mode, you will need to enter this password.',
  ],
  forgotten: [
    '忘记密码？点此重置',
    '忘記密碼？點此重置',
    'Forgot your password? Click here to reset.',
  ],
  passwordNotSame: [
    '两次输入的密码不一致，请重新输入',
    '兩次輸入的密碼不一致，請重新輸入',
    'The passwords entered do not match. Please try again',
  ],
  passwordError: [
    '您输入的密码不正确，请重新输入',
    '您輸入的密碼不正確，請重新輸入',
    'The password you entered is incorrect. Please try again',
  ],
  setAndOpenSuccessfully: [
    '设置成功，并开启了青少年模式',
    '設定成功，併開啟了青少年模式',
    'Set successfully and teenage mode has been enabled',
  ],
  openSuccessfully: [
    '开启青少年模式成功',
    '開啟青少年模式成功',
    'Teenage mode enabled successfully',
  ],
  resetPasswordSuccessfully: [
    '重置青少年模式密码成功，该密码已经清除，请重新设置',
    '重置青少年模式密碼成功，該密碼已經清除，請重新設定',
    'Reset teenage mode password successfully. The password has been cleared, please set a new one',
  ],
} satisfies Texts;

export const closeTexts = {
  ...common,
  enter: ['请输入青少年模式密码', '請輸入青少年模式密碼', 'Please enter the Teenage Mode password'],
  forgotten: openTexts.forgotten,
  passwordError: openTexts.passwordError,
  closeTeenageModeSuccessfully: [
    '关闭青少年模式成功',
    '關閉青少年模式成功',
    'Teenage mode disabled successfully',
  ],
  resetPasswordSuccessfully: [
    '重置青少年模式密码成功，该密码已被清除并关闭了青少年模式',
    '重置青少年模式密碼成功，該密碼已被清除併關閉了青少年模式',
    'Reset teenage mode password successfully. The password has been cleared, and teenage mode has been disabled',
  ],
} satisfies Texts;

const unknownError = [
  '发生未知错误，请稍后重试',
  '發生未知錯誤，請稍後重試',
  'An unknown error occurred. Please try again later',
] as const;
const noAnswer = [
  `[Error]${unknownError[0]}`,
  `[Error]${unknownError[1]}`,
  `[Error]${unknownError[2]}`,
] as const;

export const resetTexts = {
  ...common,
  explanation: [
    '请点击“获取验证码”，即将向邮箱“{protectedEmail}”发送验证码。',
    '請點選“獲取驗證碼”，即將嚮信箱“{protectedEmail}”發送驗證碼。',
    'Please click "Get Verification Code" to send a code to the email "{protectedEmail}".',
  ],
  code: ['请输入验证码', '請輸入驗證碼', 'Enter verification code'],
  getCode: ['获取验证码', '獲取驗證碼', 'Get Verification Code'],
  reset: ['重置青少年模式密码', '重置青少年模式密碼', 'Reset Teenage Mode Password'],
  holdForSend: ['正在获取验证码', '正在獲取驗證碼', 'Fetching verification code'],
  sent: [
    '发送验证码成功，请留意查收',
    '發送驗證碼成功，請留意查收',
    'Verification code sent successfully. Please check your inbox',
  ],
  sendEmailTooFrequently: [
    '发送过于频繁，请{seconds}秒后再试',
    '發送過於頻繁，請{seconds}秒後再試',
    'Sending too frequently, please retry after {seconds} seconds.',
  ],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in. Please log in/register first',
  ],
  notBindEmail: [
    '您尚未绑定邮箱，请先绑定',
    '您尚未綁定信箱，請先綁定',
    'You have not bound an email. Please bind one first',
  ],
  emailFormatError: [
    '您的邮箱格式错误，请重新绑定',
    '您的信箱格式錯誤，請重新綁定',
    'The format of your email is incorrect. Please rebind',
  ],
  notInputVerificationCode: [
    '请先输入验证码',
    '請先輸入驗證碼',
    'Please enter the verification code first',
  ],
  notGetVerificationCode: [
    '您尚未获取验证码，请先获取',
    '您尚未獲取驗證碼，請先獲取',
    'You have not obtained the verification code. Please get it first',
  ],
  verificationCodeError: ['验证码错误', '驗證碼錯誤', 'Incorrect verification code'],
  refused: unknownError,
  sendVerificationCodeFailed: unknownError,
  neverSent: noAnswer,
  unknown: noAnswer,
} satisfies Texts;
