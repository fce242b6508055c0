import { flag, id, maybe, needed, record, text, type Read } from '@/core/loading/read';
import type { Layout } from '@/core/state';

const readAuthor = record({
  id: id(),
  nickname: text(),
  photo: text(),
  user: needed(record({ username: text() })),
});

/** A message that somebody left under some content. Its id has a name of its own on each board. */
export const readMessage = record({
  context: text(),
  creation_time: text(),
  /** False while it waits for review. */
  approved: maybe(flag()),
  profile: needed(readAuthor),
});
export type MessageRecord = Read<typeof readMessage>;

/** How the server names a kind of board, and what is particular to it. */
export interface Board {
  resource: string;
  /** The message's id. */
  idField: string;
  /** The content in a list's address. */
  filter: string;
  /** The content in a new message. */
  contentField: string;
  pageSize?: number | Readonly<Record<Layout, number>>;
  /** Only the first page comes by itself; further ones are asked for by `loadMore`. */
  isPaged?: boolean;
  /** The server knows the author by the session alone. */
  isUnsigned?: boolean;
  /** The layouts that delete without a query. */
  deletesBare?: readonly Layout[];
  /** An empty text stays here; elsewhere the server refuses it. */
  skipsEmpty?: boolean;
  /** A deleted message goes at once, and comes back when the server refuses. */
  removesAtOnce?: boolean;
}

const both: readonly Layout[] = ['phone', 'tablet'];

const boardOf = (kind: string, filter = kind) => ({
  resource: `${kind}_message`,
  idField: `${kind}_message_id`,
  filter,
  contentField: `${kind}_id`,
});

/**
 * The boards of all content. A page with ways of its own says so:
 * `useMessageBoard({ ...boards.musicVideo, isPaged: true }, id)`.
 */
export const boards = {
  album: {
    resource: 'message',
    idField: 'message_id',
    filter: 'album__album_id',
    contentField: 'album_id',
    pageSize: 10,
  },
  article: {
    ...boardOf('article', 'article__article_id'),
    pageSize: { phone: 10, tablet: 6 },
    isUnsigned: true,
  },
  score: { ...boardOf('score', 'score__score_id'), pageSize: 10 },
  musicVideo: { ...boardOf('music_video'), deletesBare: both, skipsEmpty: true },
  shortVideo: {
    ...boardOf('short_video'),
    isPaged: true,
    deletesBare: both,
    skipsEmpty: true,
    removesAtOnce: true,
  },
  animation: { ...boardOf('animation'), deletesBare: ['tablet'] },
  audioDrama: {
    ...boardOf('audio_drama', 'audio_drama__audio_drama_id'),
    pageSize: 100,
    isPaged: true,
    removesAtOnce: true,
  },
  update: { ...boardOf('update'), isPaged: true, deletesBare: both, skipsEmpty: true },
  /** Its content is a product's key, such as "tolvane". */
  product: {
    ...boardOf('product', 'product__product_key'),
    contentField: 'product_key',
    isPaged: true,
    deletesBare: ['tablet'],
  },
} satisfies Record<string, Board>;
