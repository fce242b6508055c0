import { encodeQuery } from '@/core/server/url';
import { columns, exactText } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import type { ShareCard } from './channels';
import { foldersOf, kinds, usualForms, type ContentKind, type SharedKind } from './kinds';

/** Facts about a share: who, where and when. */
export interface Sharer {
  /** Origin of the mobile site. */
  site: string;
  system: string;
  language: Language;
  /** Id of the sharer; -1 for a guest. */
  profileId: number;
  time: number;
}

type Fields = Record<string, unknown>;

function pathOf(kind: SharedKind, record: Fields): string {
  const folders = foldersOf(kind);
  const folder = folders[Number(kind.folderField && record[kind.folderField])] ?? folders[0]!;
  const ids = [kind.idField, kind.partField].flatMap((field) => (field ? [record[field]] : []));
  return [folder, ...ids.map((id) => encodeURIComponent(String(id)))].join('/');
}

/** The page of a piece of content on the mobile site, as a link of one of the three uses. */
export function buildLink(
  name: ContentKind,
  content: object,
  use: 'sent' | 'copied' | 'code',
  { site, system, profileId, time }: Sharer,
): string {
  const kind: SharedKind = kinds[name];
  const record = content as Fields;
  const [start, ...named] = kind[use] ?? usualForms[use];
  const facts = {
    from: named.includes('system') ? 'pad' : 'app',
    system,
    type: kind.type,
    videoType: 'short',
    id: String(record[kind.idField]),
    source: String(record.music_source),
    source_id: String(record.music_source_id),
    time,
    uid: profileId || -1,
  };
  const query = encodeQuery(...named.map((fact) => ({ [fact]: facts[fact] })));
  return `${site}${start}${pathOf(kind, record)}${query && `?${query}`}`;
}

function textOf(
  record: Fields,
  fields: SharedKind['title'],
  language: Language,
  fallsBack = false,
) {
  const read = (wanted: Language) =>
    typeof fields === 'string'
      ? exactText(record, fields, wanted)
      : String(record[fields[columns[wanted]]!] ?? '');
  return read(language) || (fallsBack ? read('CHS') : '');
}

/** The card that friends see, with a link that tells who shared it. */
export function shareCard(name: ContentKind, content: object, sharer: Sharer): ShareCard {
  const kind: SharedKind = kinds[name];
  const record = content as Fields;
  const { language, time } = sharer;
  const picture = String(record[kind.picture] ?? '');
  return {
    title: textOf(record, kind.title, language, true),
    description: textOf(record, kind.description, language, kind.fallsBack),
    imageUrl: kind.renewsPicture
      ? `${picture}${picture.includes('?') ? '&' : '?'}_=${time}`
      : picture,
    ...(kind.qqPicture && { qqImageUrl: String(record[kind.qqPicture] ?? '') }),
    pageUrl: buildLink(name, content, 'sent', sharer),
  };
}
