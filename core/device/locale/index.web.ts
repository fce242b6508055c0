import { whenBack } from './whenBack';
import type { SystemLanguage } from './types';

export type * from './types';

function read(): SystemLanguage {
  const first = typeof navigator === 'undefined' ? undefined : navigator.languages[0];
  if (!first) return { languageCode: 'en', scriptCode: '' };
  // Browsers name Taiwan's Chinese "zh-TW", without its script.
  const { language, script } = new Intl.Locale(first).maximize();
  return { languageCode: language, scriptCode: script?.toLowerCase() ?? '' };
}

export const locale = { read, listen: whenBack(read) };
