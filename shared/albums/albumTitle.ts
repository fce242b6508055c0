import type { Language } from '@/core/state/records';

interface Titles {
  chinese_title: string;
  traditional_chinese_title?: string;
  english_title?: string;
}

/**
 * The title in a language, else the simplified one. Works for animations too, which have the same
 * fields.
 */
export const albumTitle = (of: Titles, language: Language | '') =>
  ({
    CHS: of.chinese_title,
    CHT: of.traditional_chinese_title,
    ENG: of.english_title,
  })[language || 'CHS'] || of.chinese_title;
