import { getLocales } from 'expo-localization';

import { whenBack } from './whenBack';
import type { SystemLanguage } from './types';

export type * from './types';

function read(): SystemLanguage {
  const first = getLocales()[0];
  return {
    languageCode: first?.languageCode ?? 'en',
    scriptCode: first?.languageScriptCode?.toLowerCase() ?? '',
  };
}

export const locale = { read, listen: whenBack(read) };
