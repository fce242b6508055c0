import type { Language } from '@/core/state/records';

const fonts: Record<Language, string> = {
  CHS: "'Noto Serif CJK SC','Source Han Serif SC','Songti SC',SimSun,serif",
  CHT: "'Noto Serif CJK TC','Source Han Serif TC','Songti TC',PMingLiU,serif",
  ENG: "Georgia,'Source Serif 4','Noto Serif CJK KR',serif",
};

export const bookFont = (language: Language) => fonts[language];
