import { localized, textsFor, useLanguage } from '@/core/state/language';
import { labels } from '@/shared/musicCards/texts';
import type { IpRecord } from './records';

/** Title and description of an entry, in the app's language. */
export function useIpWords(ip: IpRecord) {
  const language = useLanguage();
  const title = localized(ip, 'name', language);
  const subtitle =
    ip.screen_name === 'MusicCards'
      ? textsFor(labels, language).subtitle
      : localized(ip, 'slogan', language);
  return { title, subtitle, label: [title, subtitle].filter(Boolean).join('，') };
}
