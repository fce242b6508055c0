import { readPage } from '@/core/loading/ask';
import { flag, id, maybe, needed, record, text, type Read, type Reader } from '@/core/loading/read';

/** Somebody as others see them. */
export const readProfile = record({
  id: id(),
  nickname: text(),
  photo: text(),
  /** Frames the avatar of a member. */
  avatar_pendant: text(),
  sex: text(),
  music_styles: text(),
  interests: text(),
  signature: text(),
  is_vip: flag(),
  is_music_vip: flag(),
  /** The account is gone; only its page is left. */
  is_removed: flag(),
  /** The reader doesn't want to see this user's messages. */
  shielded: flag(),
});
export type PublicProfile = Read<typeof readProfile>;

/** Somebody whose messages the reader doesn't want to see. */
export const readShielded = record({ id: id(), nickname: text(), photo: text() });
export type ShieldedProfile = Read<typeof readShielded>;

/** A look-up by the username answers a list with one profile or none. */
export const readFound: Reader<PublicProfile> = (reply) => readPage(readProfile)(reply)?.items[0];

export const readArticleTitle = record({ article_id: id(), title: text(), title_cht: text() });

export const readTheme = record({ theme_id: id(), title: text(), theme_status: maybe(text()) });

/** A theme that somebody takes part in, and what they do there. */
export const readJoinedTheme = record({
  theme: needed(readTheme),
  proposal: maybe(record({ proposal_type_text: text(), proposal_type_text_cht: text() })),
});
export type JoinedTheme = Read<typeof readJoinedTheme>;

/** Somebody may do several things in one theme. */
export const idOfJoined = ({ theme, proposal }: JoinedTheme) =>
  `${theme.theme_id} ${proposal?.proposal_type_text}`;

/** What a listener can say of themselves. */
export const ownFields = ['nickname', 'sex', 'music_styles', 'interests', 'signature'] as const;
export type OwnFields = Record<(typeof ownFields)[number], string>;
