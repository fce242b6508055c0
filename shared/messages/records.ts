import { flag, id, maybe, needed, record, text, type Read } from '@/core/loading/read';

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

/** How the server names a kind of board. */
export interface Board {
  resource: string;
  /** The message's id. */
  idField: string;
  /** The content in a list's address. */
  filter: string;
  /** The content in a new message. */
  contentField: string;
  pageSize?: number;
}

export const albumBoard: Board = {
  resource: 'message',
  idField: 'message_id',
  filter: 'album__album_id',
  contentField: 'album_id',
  pageSize: 10,
};
