import { nameIn } from '@/core/state/language';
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
  nameIn(
    { chs: of.chinese_title, cht: of.traditional_chinese_title, eng: of.english_title },
    language,
  );
