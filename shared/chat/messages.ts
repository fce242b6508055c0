import { now } from '@/core/device/clock';
import { cutText } from '@/core/cutText';
import { isRecord } from '@/core/isRecord';
import type { Reader } from '@/core/loading/read';
import { keep, type Kept } from '@/core/state/keep';
import { boundedText, pictureAddress, plainText, readWorkId } from '@/shared/works/clean';
import type { CatalogWork } from '@/shared/works/records';

/** What the listener or Yinyin has said. */
export interface Message {
  id: string;
  role: 'user' | 'assistant';
  content: string;
  /** The music that Yinyin has picked. */
  works?: CatalogWork[];
  /** A piece that came with the message. */
  work?: AttachedWork;
}

/** Greatest length of each text of an attached piece. */
const attachedTexts = {
  id: 500,
  title: 500,
  artist: 500,
  albumTitle: 500,
  albumId: 500,
  artwork: 2048,
  titleCHS: 500,
  titleCHT: 500,
  titleENG: 500,
  description: 2048,
};

type AttachedWork = Partial<Record<keyof typeof attachedTexts, string>> & { duration?: number };

const readAttached: Reader<AttachedWork> = (value) => {
  if (!isRecord(value)) return undefined;
  const work: Record<string, string | number> = {};
  for (const [name, length] of Object.entries(attachedTexts)) {
    const field = value[name];
    const isText = typeof field === 'string' || (typeof field === 'number' && /id$/i.test(name));
    if (isText) work[name] = cutText(String(field), length);
  }
  const { duration } = value;
  if (typeof duration === 'number' && duration >= 0) work.duration = duration;
  return Object.keys(work).length > 0 ? work : undefined;
};

const MOST_WORKS = 6;

const readWork: Reader<CatalogWork> = (value) => {
  if (!isRecord(value)) return undefined;
  const source = value.sourceType ?? value.source_type ?? 'Album';
  const id = readWorkId(value.id);
  const albumId = readWorkId(value.albumId);
  const title = plainText(value.title, 180);
  if (source !== 'Album' || !id || !albumId || !title) return undefined;
  const artwork = pictureAddress(value.artwork);
  const reason = plainText(value.reason, 600);
  return {
    id,
    albumId,
    title,
    artist: plainText(value.artist, 400),
    albumTitle: plainText(value.albumTitle, 180),
    ...(artwork && { artwork }),
    ...(reason && { reason }),
  };
};

/** Reads picked works, each as it comes first. */
export function readWorks(value: unknown): CatalogWork[] {
  const works = (Array.isArray(value) ? value.slice(0, 100) : []).flatMap(
    (work) => readWork(work) ?? [],
  );
  return works
    .filter(({ id }, index) => works.findIndex((work) => work.id === id) === index)
    .slice(0, MOST_WORKS);
}

/** How many messages are kept of a conversation. */
const MOST_MESSAGES = { chat: 60, music: 40 };

/** Greatest length of one message. */
export const LONGEST = { chat: 12_000, music: 4000 };

export type Mode = keyof typeof MOST_MESSAGES;

const readMessages =
  (mode: Mode): Reader<Message[]> =>
  (value) => {
    const messages = (Array.isArray(value) ? value : [])
      .flatMap((message): Omit<Message, 'id'>[] => {
        if (!isRecord(message)) return [];
        const { role, content, works: picked } = message;
        if (role !== 'user' && role !== 'assistant') return [];
        const isMusic = mode === 'music';
        const works = isMusic && role === 'assistant' ? readWorks(picked) : [];
        const work = isMusic ? undefined : readAttached(message.work);
        const said = typeof content === 'string' ? content : '';
        const words = (isMusic ? boundedText : cutText)(said, LONGEST[mode]);
        if (words.trim() === '' && works.length === 0) return [];
        const { id } = message;
        return [
          {
            ...(id ? { id: String(id) } : {}),
            role,
            content: words,
            ...(works.length > 0 && { works }),
            ...(work && { work }),
          },
        ];
      })
      .slice(-MOST_MESSAGES[mode])
      .map((message, index) => ({ id: `restored-${index}`, ...message }));
    return messages.length > 0 ? messages : undefined;
  };

const entries = { chat: 'history', music: 'recommendations' };

/** A user's conversation of one kind. Those of guests are never kept. */
export const conversationOf = (userId: number, mode: Mode): Kept<Message[]> =>
  keep(userId < 0 ? undefined : `@corvala/yinyin/${entries[mode]}/v1/${userId}`, {
    read: readMessages(mode),
    first: [],
    mends: true,
  });

let count = 0;

export const newMessage = (message: Omit<Message, 'id'>, mode: Mode = 'chat'): Message => ({
  id: `${mode === 'music' ? 'pick-' : ''}${now()}-${++count}`,
  ...message,
});

/** Adds messages to those before them, unless they stand there already. */
export const joined = (before: Message[], added: readonly Message[]) => [
  ...before,
  ...added.filter(({ id }) => !before.some((message) => message.id === id)),
];
