import type { Texts } from '@/core/state/language';

export const texts = {
  search: ['搜索', '搜索', 'Search'],
  cancel: ['取消', '取消', 'Cancel'],
  clear: ['清空', '清空', 'Clear'],
  popular: ['热门搜索', '熱門搜索', 'Popular searches'],
  history: ['搜索历史', '搜索歴史', 'Search History'],
  clearHistory: ['清空搜索历史', '清空搜索歴史', 'Clear Search History'],
  searching: ['搜索中', '搜索中', 'Searching'],
  results: ['搜索结果：', '搜索結果：', 'Search results: '],
  none: [
    '搜索不到“{text}”的相关作品',
    '搜索不到“{text}”的相關作品',
    'No relevant works found for "{text}" in the search',
  ],
} satisfies Texts;
