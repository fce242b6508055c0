import { whenBack } from './whenBack';
import type { LocaleService, SystemLanguage } from './types';

export type * from './types';

/** Browsers name Taiwan's Chinese "zh-TW", without its script. */
const traditional = /^zh-(hant|tw|hk|mo)\b/i;

function read(): SystemLanguage {
  const first = typeof navigator === 'undefined' ? undefined : navigator.languages[0];
  if (!first) return { languageCode: 'en', scriptCode: '' };
  // `Intl.Locale` would know as well, but takes a noticeable part of the start to load.
  const [languageCode = ''] = first.split('-');
  return { languageCode, scriptCode: traditional.test(first) ? 'hant' : '' };
}

function tell(tag: string) {
  const page = document.documentElement;
  if (page.lang !== tag) page.lang = tag;
}

export const locale: LocaleService = { read, tell, listen: whenBack(read) };
