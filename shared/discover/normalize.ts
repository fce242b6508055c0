import type { Reader } from '@/core/loading/read';
import { getLayout } from '@/core/state';
import { resolveExpressionKey } from './contentTypes';
import {
  readIpReply,
  type ContentBook,
  type ContentNavigation,
  type IpContentRecord,
  type IpContentReply,
  type IpDetailRecord,
  type IpReply,
} from './records';

const byIndex = (one: { index: number }, other: { index: number }) => one.index - other.index;

const titlesOf = ({
  title,
  title_cht,
  title_eng,
}: Pick<ContentBook, 'title' | 'title_cht' | 'title_eng'>) => ({
  title,
  title_cht,
  title_eng,
});

/** The books of a compilation; a single book counts as a compilation of one. */
export function normalizeContentBooks(content: IpContentReply): ContentBook[] {
  const { content_type, object_id, content_object, cover } = content;
  if (content_type === 'bookcomp') {
    return (content_object?.books ?? [])
      .flatMap((book) => {
        const { book_id, cover_image_url, index } = book;
        if (book_id === undefined) return [];
        return [{ ...titlesOf(book), book_id, cover: cover_image_url || null, index }];
      })
      .sort(byIndex);
  }
  if (content_type !== 'book' || object_id === undefined) return [];
  const own = content_object?.cover_image_url || cover || null;
  return [{ ...titlesOf(content), book_id: object_id, cover: own, index: 0 }];
}

function toSeries(content: IpContentReply): ContentNavigation | null {
  const { object_id, content_object: series } = content;
  const id =
    (getLayout() === 'tablet' && (series?.short_video_comp_id || series?.comp_id)) || object_id;
  if (!id) return null;
  return series?.orientation === 1
    ? { screen: 'PortraitShortVideoComp', params: { id, initPage: 0 } }
    : { screen: 'LandscapeShortVideoComp', params: { id, initPage: 0, ...titlesOf(content) } };
}

function toFirstBook(content: IpContentReply): ContentNavigation | null {
  const [first] = content.content_object?.books ?? [];
  if (!first?.book_id) return null;
  const { title, title_cht, title_eng } = content;
  return {
    screen: 'Book',
    params: {
      id: first.book_id,
      title: first.title || title,
      title_cht: first.title_cht || title_cht,
      title_eng: first.title_eng || title_eng,
    },
  };
}

function toNamedPage({ mode_type, screen_name, content_object }: IpContentReply) {
  const mode = mode_type ?? content_object?.mode_type;
  const name = screen_name || content_object?.screen_name;
  return { screen: mode === 1 && name ? name : 'NeedAppUpgrade', params: {} };
}

const pages: Readonly<Record<string, string>> = {
  audiodramacomp: 'AudioDrama',
  product: 'Product',
  musicvideo: 'MusicVideo',
  article: 'Article',
  book: 'Book',
  game: 'GameHall',
};

export function buildContentNavigation(content: IpContentReply): ContentNavigation | null {
  const { content_type: type, object_id: id } = content;
  if (type === 'shortvideocomp') return toSeries(content);
  if (type === 'bookcomp') return toFirstBook(content);
  if (type === 'miniprogram') return toNamedPage(content);
  const screen = Object.hasOwn(pages, type) && pages[type];
  if (!screen || id === undefined) return null;
  const isTitled =
    type === 'musicvideo' || type === 'book' || (type === 'article' && getLayout() === 'tablet');
  return { screen, params: { id, ...(isTitled && titlesOf(content)) } };
}

/** Groups the contents by the forms that they take, in the order of the reply. */
export function normalizeDetailIp(reply: IpReply): IpDetailRecord {
  const groups = new Map<string, IpContentRecord[]>();
  const open = (type: string) => {
    const key = resolveExpressionKey(type);
    const group = groups.get(key) ?? [];
    groups.set(key, group);
    return group;
  };
  reply.content_types.forEach(open);
  for (const content of reply.contents) {
    open(content.content_type).push({
      ...content,
      navigation: buildContentNavigation(content),
      books: normalizeContentBooks(content),
    });
  }
  const filled = [...groups].filter(([, contents]) => contents.length > 0);
  return {
    ...reply,
    content_types: filled.map(([key]) => key),
    contents: Object.fromEntries(filled.map(([key, contents]) => [key, contents.sort(byIndex)])),
  };
}

export const readIpDetail: Reader<IpDetailRecord> = (value) => {
  const reply = readIpReply(value);
  return reply && normalizeDetailIp(reply);
};
