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

/** Screen readers take an app's language from the device. */
function tell() {}

export const locale: LocaleService = { read, tell, listen: whenBack(read) };
