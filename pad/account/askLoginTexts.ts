import type { Texts } from '@/core/state/language';

/** Words of the alert that asks to sign in. Music videos use the phone's. */
export const askLoginTexts = {
  message: ['您还没有登录/注册哦', '您還沒有登錄/註冊哦'],
  notNow: ['再看看', '再看看'],
  signIn: ['前往登录/注册', '前往登錄/註冊'],
} satisfies Texts;
