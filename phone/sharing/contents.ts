import { encodeQuery } from '@/core/server/url';
import { exactText, localized } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import type { ShareCard } from '@/shared/sharing/channels';

type SharedRecord = Record<string, unknown>;
type Fields = string | readonly [chs: string, cht: string, eng: string];

interface Content {
  /** Its name in links; the field of its id is named after it. */
  type: string;
  idField: string;
  path?: (record: SharedRecord) => string;
  title: Fields;
  description: string;
  picture: string;
  /** An empty translation gives way to the simplified text. */
  fallsBack?: boolean;
}

const albumPaths = ['ost_albums', 'original_albums', 'request_albums'];

/** What each kind of content shares of itself. */
export const contents = {
  album: {
    type: 'album',
    idField: 'album_id',
    path: ({ album_type }) => `our_works/${albumPaths[Number(album_type)] ?? albumPaths[0]}`,
    title: ['chinese_title', 'traditional_chinese_title', 'english_title'],
    description: 'introduction',
    picture: 'cover_image_url',
  },
  musicPackage: {
    type: 'music_package',
    idField: 'music_package_id',
    title: 'title',
    description: 'description',
    picture: 'cover_image_url',
  },
} satisfies Record<string, Content>;

export type ContentKind = keyof typeof contents;

function textOf(record: SharedRecord, fields: Fields, language: Language, fallsBack?: boolean) {
  if (typeof fields === 'string') {
    return (fallsBack ? localized : exactText)(record, fields, language);
  }
  const own = record[fields[{ CHS: 0, CHT: 1, ENG: 2 }[language]]!];
  return String((own || (fallsBack && record[fields[0]])) ?? '');
}

const pathOf = (content: Content, record: SharedRecord) =>
  `${content.path?.(record) ?? content.type}/${encodeURIComponent(String(record[content.idField]))}`;

/** The plain link to the content on the mobile site. */
export const copyLink = (kind: ContentKind, record: object, site: string) =>
  `${site}/${pathOf(contents[kind], record as SharedRecord)}`;

interface Sharer {
  site: string;
  language: Language;
  profileId: number;
  time: number;
}

/** The card that others see, with a link that tells who shared it. */
export function shareCard(kind: ContentKind, shared: object, sharer: Sharer): ShareCard {
  const content: Content = contents[kind];
  const record = shared as SharedRecord;
  const { site, language, profileId, time } = sharer;
  const query = encodeQuery({
    from: 'app',
    type: content.type,
    id: String(record[content.idField]),
    time,
    uid: profileId || -1,
  });
  return {
    title: textOf(record, content.title, language, content.fallsBack),
    description: textOf(record, content.description, language, content.fallsBack),
    imageUrl: String(record[content.picture] ?? ''),
    pageUrl: `${site}/#/${pathOf(content, record)}?${query}`,
  };
}
