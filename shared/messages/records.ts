import { personFields } from '@/core/loading/person';
import { flag, id, maybe, needed, record, text, type Read } from '@/core/loading/read';
import type { Layout } from '@/core/state';

const readAuthor = record({
  id: id(),
  ...personFields,
  user: needed(record({ username: text() })),
});

/** A message under some content. Each kind of board has its own name for the message's id. */
export const readMessage = record({
  context: text(),
  creation_time: text(),
  /** False while the message waits for review. */
  approved: maybe(flag()),
  profile: needed(readAuthor),
});
export type MessageRecord = Read<typeof readMessage>;

/** How the server names a kind of board, and what is particular to it. */
export interface Board {
  resource: string;
  /** Name of the field with the message's id. */
  idField: string;
  /** Name of the query value that selects the content's messages. */
  filter: string;
  /** Name of the field that holds the content's id in a new message. */
  contentField: string;
  pageSize?: number | Readonly<Record<Layout, number>>;
  /** True when further pages load only when `loadMore` is called. */
  isPaged?: boolean;
  /** True when the server knows the author by the session alone. */
  isUnsigned?: boolean;
  /** Layouts whose request to delete has no query. */
  deletesBare?: readonly Layout[];
  /** True when empty texts aren't sent; elsewhere the server refuses them. */
  skipsEmpty?: boolean;
  /** True when a deleted message disappears at once, and comes back if the server refuses. */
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
 * The message boards of all kinds of content. A page can change one: `useMessageBoard({
 * ...boards.musicVideo, isPaged: true }, id)`.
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
  /** Filtered by a product's key, such as "tolvane", not by an id. */
  product: {
    ...boardOf('product', 'product__product_key'),
    contentField: 'product_key',
    isPaged: true,
    deletesBare: ['tablet'],
  },
} satisfies Record<string, Board>;
