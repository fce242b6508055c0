import { albumById } from '../../content';
import { countIds, type State } from '../../state';
import {
  ofDramaListeners,
  ofFriends,
  ofListeners,
  ofPlayers,
  ofReaders,
  ofViewers,
} from './firstMessages';

/** A kind of content with a board under each of its pieces. */
type Kind = {
  /** Name of the field with the message's id. */
  idField: string;
  /** Name of the field with the content's id, in a list's address and in a new message. */
  filter: string;
  contentField: string;
  nextId(state: State): number;
  /** Messages with which the boards start. */
  lines: typeof ofListeners;
  /** Number of these messages; a few when left out. */
  count?: (content: string) => number;
  /** Time of the first message. */
  since?: (content: string) => string | undefined;
};

const kind = (name: string, filter: string, rest: Pick<Kind, 'lines' | 'count'>): Kind => ({
  idField: `${name}_message_id`,
  filter,
  contentField: `${name}_id`,
  nextId: countIds(),
  ...rest,
});

/** Kinds of content by the names of their resources. */
export const kinds: Record<string, Kind> = {
  message: {
    idField: 'message_id',
    filter: 'album__album_id',
    contentField: 'album_id',
    nextId: countIds(),
    lines: ofListeners,
    // Album 12 has a long board, with several pages.
    count: (id) => (id === '12' ? 25 : Number(id) % 5),
    since: (id) => albumById.get(Number(id))?.released,
  },
  article_message: kind('article', 'article__article_id', {
    lines: ofReaders,
    count: (id) => (id === '1' ? 13 : 1 + (Number(id) % 5)),
  }),
  score_message: kind('score', 'score__score_id', {
    lines: ofPlayers,
    count: (id) => Number(id) % 6,
  }),
  music_video_message: kind('music_video', 'music_video', { lines: ofListeners }),
  short_video_message: kind('short_video', 'short_video', {
    lines: ofViewers,
    count: (id) => (id === '1010' ? 23 : Number(id) % 7),
  }),
  animation_message: kind('animation', 'animation', {
    lines: ofViewers,
    count: (id) => (id === '8' ? 23 : 2 + (Number(id) % 5)),
  }),
  audio_drama_message: kind('audio_drama', 'audio_drama__audio_drama_id', {
    lines: ofDramaListeners,
    count: (id) => (id === '101' ? 0 : 2 + (Number(id) % 7)),
  }),
  update_message: kind('update', 'update', { lines: [] }),
  product_message: {
    ...kind('product', 'product__product_key', {
      lines: ofFriends,
      count: (key) => (key === 'tolvane' ? ofFriends.length : 0),
    }),
    contentField: 'product_key',
  },
};
