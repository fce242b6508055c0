export interface MessageAuthor {
  id: number;
  nickname: string;
  photo: string;
  user: { username: string };
}

/** A message that somebody left under some content. Its id has a name of its own on each board. */
export interface MessageRecord {
  context: string;
  creation_time: string;
  /** False while it waits for review. */
  approved?: boolean;
  profile: MessageAuthor;
}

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
