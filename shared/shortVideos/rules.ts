import { localized } from '@/core/state/language';
import type { Language } from '@/core/state/records';

export interface Series {
  title: string;
  title_cht?: string;
  title_eng?: string;
}

interface Episode extends Series {
  short_title?: string;
  short_title_cht?: string;
  short_title_eng?: string;
}

/** What may follow a series' name, with the rest behind it: no letters, as in "Homecoming". */
const rest = /^(?:[\s·・:：—–|｜,，、-]+|(?=$|\d|[第（(《「【]))(.*)$/;

/**
 * An episode's title beside others of the series: without the series' name, with which all may begin.
 * Empty when nothing else is in it.
 */
export function titleWithin(series: Series | undefined, title: string): string {
  const names = [series?.title, series?.title_cht, series?.title_eng];
  const name = names.find((one) => one && title.startsWith(one));
  return (name && rest.exec(title.slice(name.length))?.[1]) ?? title;
}

/** What an episode is called where there is little room: by its number if it has no name of its own. */
export const episodeLabel = (
  series: Series | undefined,
  episode: Episode,
  position: number,
  language: Language,
) =>
  localized(episode, 'short_title', language) ||
  titleWithin(series, localized(episode, 'title', language)) ||
  String(position + 1);
