import { inLanguages, needed, record, text, type Read } from '@/core/loading/read';

/** Somebody of the team, or one of its AI beings. */
export const readMember = record({
  ...inLanguages('name'),
  ...inLanguages('introduction'),
  profile: needed(
    record({
      photo: text(),
      user: needed(record({ username: needed(text()) })),
    }),
  ),
});

export type MemberRecord = Read<typeof readMember>;
