import { localized, textsFor, useLanguage } from '@/core/state/language';
import type { IpRecord } from './records';
import { texts } from './texts';

/** Title and description of an entry, in the app's language. */
export function useIpWords(ip: IpRecord) {
  const language = useLanguage();
  const title = localized(ip, 'name', language);
  const subtitle =
    ip.screen_name === 'MusicCards'
      ? textsFor(texts, language).cardSubtitle
      : localized(ip, 'slogan', language);
  return { title, subtitle, label: [title, subtitle].filter(Boolean).join('，') };
}
