import { info } from '@/core/device/info';
import { localized, textsFor, type Texts } from '@/core/state/language';
import type { Language, PlaylistEntry } from '@/core/state/records';
import { trackTitle } from '../entries';

export const sheetTexts = {
  title: ['当前播放', '正在播放', 'Now playing'],
  clear: ['清空列表', '清空列錶', 'Clear list'],
  close: ['关闭', '關閉', 'Close'],
} satisfies Texts;

/** A row's title. Phones mark previews in it. */
export const pickPlaylistTitle = (entry: PlaylistEntry, language: Language) =>
  info.layout === 'phone' ? trackTitle(entry, language) : localized(entry, 'title', language);

export const pickPlaylistMeta = (entry: PlaylistEntry, language: Language) =>
  [localized(entry, 'artist', language), localized(entry, 'album', language)]
    .filter((part) => part !== '')
    .join(' · ');

export function countText(count: number, language: Language): string {
  const { before, after } = textsFor(countTexts, language);
  return before + count + (language === 'ENG' && count === 1 ? ' track' : after);
}

const countTexts = {
  before: ['共 ', '共 ', ''],
  after: [' 首', ' 首', ' tracks'],
} satisfies Texts;
