import type { Texts } from '@/core/state/language';

export const texts = {
  search: ['搜索', '搜索', 'Search'],
  cancel: ['取消', '取消', 'Cancel'],
  clear: ['清空', '清空', 'Clear'],
} satisfies Texts;
