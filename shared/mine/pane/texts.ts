import type { Texts } from '@/core/state/language';

export const texts = {
  playAll: ['播放全部', '播放全部', 'Play All'],
  fold: ['折叠显示', '摺疊顯示', 'Show less'],
  loadMore: ['继续载入', '繼續載入', 'Load more'],
} satisfies Texts;
