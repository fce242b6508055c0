import type { Texts } from '@/core/state/language';

export const texts = {
  menu: ['更多操作', '更多操作'],
  favorite: ['收藏', '收藏'],
  unfavorite: ['取消收藏', '取消收藏'],
  favorited: ['收藏成功', '收藏成功'],
  unfavorited: ['取消收藏成功', '取消收藏成功'],
} satisfies Texts;
