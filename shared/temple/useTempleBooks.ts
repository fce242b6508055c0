import { isRecord } from '@/core/isRecord';
import { useRecord } from '@/core/loading';
import {
  id,
  inLanguages,
  list,
  needed,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/loading/read';

const readBook = record({
  cover: text(),
  book: needed(record({ book_id: id(), ...inLanguages('title') })),
});

/** A book as it stands on the temple's shelf. */
export type TempleBookRecord = Read<typeof readBook>;

const readReply: Reader<{ books: readonly TempleBookRecord[] }> = (reply) => ({
  books: isRecord(reply) ? list(readBook)(reply.objects) : [],
});

/** The temple's books; none until they have come, and none if they can't be had. */
export const useTempleBooks = () =>
  useRecord({ request: { path: ['temple_book'] }, read: readReply }).record?.books ?? [];
