import type { Reader } from '@/core/loading/read';
import { resolveExpressionKey } from './contentTypes';
import {
  readIpReply,
  type ContentBook,
  type IpContentRecord,
  type IpContentReply,
  type IpDetailRecord,
  type IpReply,
} from './records';
import { isContentHere } from './rules';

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
  for (const content of reply.contents.filter(isContentHere)) {
    open(content.content_type).push({
      ...content,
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
