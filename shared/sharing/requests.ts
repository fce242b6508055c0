import { request, succeeded } from '@/core/server/request';
import type { Language } from '@/core/state/records';
import type { ShareCard } from './channels';

type ShareInfoRecord = Partial<Record<string, string>>;

const suffixes = { CHS: '', CHT: '_cht', ENG: '_eng' };

/** The card of the app itself, or nothing when there is none to share. */
export async function getShareInfo(language: Language): Promise<ShareCard | undefined> {
  const reply = await request<ShareInfoRecord | null>({
    path: ['app', 'share_info'],
    base: '/api/',
    isAnonymous: true,
  });
  if (!reply.answered || !succeeded(reply.status) || !reply.data?.page_url) return undefined;
  const { [`title${suffixes[language]}`]: title = '', image_url = '', page_url } = reply.data;
  const description = reply.data[`description${suffixes[language]}`] ?? '';
  return { title, description, imageUrl: image_url, pageUrl: page_url };
}
