import type { Texts } from '@/core/state/language';

export const texts = {
  none: ['不使用主题', '不使用主題', 'None'],
  alert: ['提示', '提示', 'Alert'],
  ok: ['好', '好', 'OK'],
  signInMessage: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  notNow: ['再看看', '再看看', 'Next time'],
  signIn: ['前往登录', '前往登入', 'Login'],
  upgrade: [
    '该主题需要最新版本的App才能使用，请先升级App',
    '該主題需要最新版本的App才能使用，請先升級App',
    'This theme requires the latest version of the app to be used. Please upgrade the app first.',
  ],
  tooNew: [
    '该主题只能在App {version}版本或以下版本使用',
    '該主題只能在App {version}版本或以下版本使用',
    'This theme can only be used with app version {version} or earlier',
  ],
  applying: ['正在应用主题', '正在應用主題', 'Applying theme'],
  applied: ['应用主题成功', '應用主題成功', 'Apply theme successfully'],
  removing: ['正在设置', '正在設置', 'Setting'],
  removed: ['设置成功', '設置成功', 'Set none theme successfully'],
  failed: [
    '发生错误，请检查网络并重试',
    '發生錯誤，請檢查網絡並重試',
    'An network error has occurred, please check network and try again later.',
  ],
} satisfies Texts;
