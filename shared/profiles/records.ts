import { readPage } from '@/core/loading/ask';
import { personFields } from '@/core/loading/person';
import { flag, id, maybe, needed, record, text, type Read, type Reader } from '@/core/loading/read';

/** A user's profile as others see it. */
const readProfile = record({
  id: id(),
  nickname: text(),
  photo: personFields.photo,
  /** Address of the frame around a member's picture. */
  avatar_pendant: text(),
  sex: text(),
  music_styles: text(),
  interests: text(),
  signature: text(),
  is_vip: flag(),
  is_music_vip: flag(),
  /** True when the account was removed and only its page is left. */
  is_removed: flag(),
  /** True when the reader has hidden this user's messages. */
  shielded: flag(),
});
export type PublicProfile = Read<typeof readProfile>;

/** What a profile's page begins with. The rest follows once it has loaded. */
export type KnownPerson = Pick<PublicProfile, 'nickname' | 'photo'> & Partial<PublicProfile>;

/** What the opener of somebody's page knows of them, if that is enough for the page to begin with. */
export function readKnownPerson(value: unknown): KnownPerson | undefined {
  const person = readNamed(value);
  return person?.nickname && person.photo ? person : undefined;
}
const readNamed = record({ nickname: text(), photo: text() });

/** A user whose messages the reader has hidden. */
export const readShielded = record({ id: id(), ...personFields });
export type ShieldedProfile = Read<typeof readShielded>;

/** A look-up by the username answers a list with one profile or none. */
export const readFound: Reader<PublicProfile> = (reply) => readPage(readProfile)(reply)?.items[0];

export const readArticleTitle = record({ article_id: id(), title: text(), title_cht: text() });

export const readTheme = record({ theme_id: id(), title: text(), theme_status: maybe(text()) });

/** A creation theme that the user takes part in, with their part in it. */
export const readJoinedTheme = record({
  theme: needed(readTheme),
  proposal: maybe(record({ proposal_type_text: text(), proposal_type_text_cht: text() })),
});
export type JoinedTheme = Read<typeof readJoinedTheme>;

/** Identifies an entry by all that it holds, as a user may even have the same part in a theme twice. */
export const idOfJoined = (joined: JoinedTheme) => JSON.stringify(joined);

/** The fields that listeners can change themselves. */
export const ownFields = ['nickname', 'sex', 'music_styles', 'interests', 'signature'] as const;
export type OwnFields = Record<(typeof ownFields)[number], string>;
