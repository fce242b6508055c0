/*
 * Asks the server for the texts, picture and address with which the app itself is shared, and
 * turns them into the same kind of card that content gets, worded in the given language.
 */
import { loadRecord } from '@/core/loading/ask';
import { inLanguages, record, text } from '@/core/loading/read';
import { exactText, localized } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import type { ShareCard } from './channels';

const readShareInfo = record({
  ...inLanguages('title'),
  ...inLanguages('description'),
  image_url: text(),
  page_url: text(),
});

/** The card that shares the app itself; undefined when the server has none. */
export async function getShareInfo(language: Language): Promise<ShareCard | undefined> {
  const request = { path: ['app', 'share_info'], base: '/api/', isAnonymous: true };
  const info = await loadRecord(request, readShareInfo);
  // An empty address counts as no card at all, since the card would lead nowhere.
  if (!info?.page_url) return undefined;
  return {
    title: localized(info, 'title', language),
    description: exactText(info, 'description', language),
    imageUrl: info.image_url,
    pageUrl: info.page_url,
  };
}
