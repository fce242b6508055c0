import type { Texts } from '@/core/state/language';

export const texts = {
  menu: ['更多操作', '更多操作'],
  favorite: ['收藏', '收藏'],
  unfavorite: ['取消收藏', '取消收藏'],
  favorited: ['收藏成功', '收藏成功'],
  unfavorited: ['取消收藏成功', '取消收藏成功'],
} satisfies Texts;

/** The animation menu has its own word for signing in. */
export const animationLoginTexts = {
  message: ['您还没有登录/注册哦', '您還沒有登錄/註冊哦'],
  signIn: ['前往登录/注册', '前往登錄/註冊'],
} satisfies Texts;
