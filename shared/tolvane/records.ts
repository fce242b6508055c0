import { isRecord } from '@/core/isRecord';
import { inLanguages, list, record, text, type Read } from '@/core/loading/read';

/** A step of the development; the server writes its date as a text. */
const readProgress = record({
  creation_time_text: text(),
  ...inLanguages('text'),
  photos: list((photo) => (typeof photo === 'string' && photo !== '' ? photo : undefined)),
});
export type ProductProgressRecord = Read<typeof readProgress>;

const readList = record({ objects: list(readProgress) });

/** Only the first page of the steps is ever shown. */
export const readProgressList = (reply: unknown) =>
  isRecord(reply) && Array.isArray(reply.objects) ? readList(reply) : undefined;
