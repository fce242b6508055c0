import { personFields } from '@/core/loading/person';
import { inLanguages, needed, record, text, type Read } from '@/core/loading/read';

/** One of the people who made a video. */
export const readAuthor = record({
  user: needed(record({ username: text() })),
  ...personFields,
  /** What the person did for this video. */
  ...inLanguages('identity'),
});
export type AuthorRecord = Read<typeof readAuthor>;
