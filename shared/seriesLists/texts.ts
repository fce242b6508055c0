import type { Texts } from '@/core/state/language';

export const texts = {
  empty: ['暂无任何内容', '暫無任何內容', 'No content'],
  close: ['关闭', '關閉', 'Close'],
} satisfies Texts;
