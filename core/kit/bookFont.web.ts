import type { TextStyle } from 'react-native';
import type { Language } from '@/core/state/records';

const fonts: Record<Language, string> = {
  CHS: "'Noto Serif CJK SC','Source Han Serif SC','Songti SC',SimSun,serif",
  CHT: "'Noto Serif CJK TC','Source Han Serif TC','Songti TC',PMingLiU,serif",
  ENG: "Georgia,'Source Serif 4','Noto Serif CJK SC',serif",
};

/**
 * Breaks lines one after the other: balanced over the paragraph, full lines would have wide gaps.
 * English quotation marks keep their own width, also in a font that has Chinese ones.
 */
export const bookFont = (language: Language) =>
  ({
    fontFamily: fonts[language],
    textWrapStyle: 'auto',
    ...(language === 'ENG' && { fontFeatureSettings: "'pwid'" }),
  }) as TextStyle;
