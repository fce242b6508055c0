import { getLocales } from 'expo-localization';

import { whenBack } from './whenBack';
import type { LocaleService, SystemLanguage } from './types';

export type * from './types';

function read(): SystemLanguage {
  const first = getLocales()[0];
  return {
    languageCode: first?.languageCode ?? 'en',
    scriptCode: first?.languageScriptCode?.toLowerCase() ?? '',
  };
}

/** Does nothing: on devices screen readers take an app's language from the system. */
function tell() {}

export const locale: LocaleService = { read, tell, listen: whenBack(read) };
