import type { TextStyle } from 'react-native';
import type { Language } from '@/core/state/records';

const fonts: Record<Language, string> = {
  CHS: "'Noto Serif CJK SC','Source Han Serif SC','Songti SC',SimSun,serif",
  CHT: "'Noto Serif CJK TC','Source Han Serif TC','Songti TC',PMingLiU,serif",
  ENG: "Georgia,'Source Serif 4','Noto Serif CJK SC',serif",
};

/**
 * Lines are filled one after the other: evened out over the paragraph, full ones would gape. English
 * quotation marks are as wide as they look, also in a font that has them for Chinese.
 */
export const bookFont = (language: Language) =>
  ({
    fontFamily: fonts[language],
    textWrapStyle: 'auto',
    ...(language === 'ENG' && { fontFeatureSettings: "'pwid'" }),
  }) as TextStyle;
