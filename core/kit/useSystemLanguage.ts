import { useEffect, useState } from 'react';

import { locale } from '@/core/device/locale';

/** The device's language and script, read again whenever the app comes to the foreground. @public */
export function useSystemLanguage() {
  const [language, setLanguage] = useState(locale.read);
  useEffect(() => locale.listen(setLanguage), []);
  return language;
}
