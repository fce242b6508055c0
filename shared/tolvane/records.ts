import { isRecord } from '@/core/isRecord';
import { inLanguages, list, record, text, type Read } from '@/core/loading/read';

/** A step of its development, with a date in the server's words. */
const readProgress = record({
  creation_time_text: text(),
  ...inLanguages('text'),
  photos: list((photo) => (typeof photo === 'string' && photo !== '' ? photo : undefined)),
});
export type ProductProgressRecord = Read<typeof readProgress>;

const readList = record({ objects: list(readProgress) });

/** The first page is all that ever shows. */
export const readProgressList = (reply: unknown) =>
  isRecord(reply) && Array.isArray(reply.objects) ? readList(reply) : undefined;
