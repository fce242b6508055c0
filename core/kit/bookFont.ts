import type { TextStyle } from 'react-native';
import { info } from '@/core/device/info';
import type { Language } from '@/core/state/records';

const ofApple: Record<Language, string> = { CHS: 'Songti SC', CHT: 'Songti TC', ENG: 'Georgia' };

/**
 * The typeface of printed books, for long texts and their titles. An iPhone that hasn't loaded the
 * Chinese ones for some other app shows its usual letters.
 */
export const bookFont = (language: Language): TextStyle => ({
  fontFamily: info.os === 'ios' ? ofApple[language] : 'serif',
});
