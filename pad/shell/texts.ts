import type { Texts } from '@/core/state/language';

export const sectionTitles = {
  Home: ['首页', '首頁'],
  Works: ['听曲', '聽曲'],
  Discover: ['探索', '探索'],
  Store: ['岚铺', '嵐鋪'],
  MyPage: ['我的', '我的'],
} satisfies Texts;

export const topBarTexts = {
  back: ['返回', '返回'],
  settings: ['设置', '設定'],
  search: ['搜索', '搜尋'],
  language: ['语言设置', '語言設定'],
} satisfies Texts;

/** Names of the languages, each in the language itself. */
export const languageNames = { CHS: '中文（简）', CHT: '中文（繁）' } as const;

export const headerTexts = {
  more: ['更多', '更多'],
  share: ['分享', '分享'],
} satisfies Texts;
