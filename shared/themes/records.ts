import { personFields } from '@/core/loading/person';
import {
  flag,
  id,
  inLanguages,
  list,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';
import { readAudio } from '@/shared/playback/records';

const readPerson = record({
  ...personFields,
  user: (value) => readUser(value) ?? { username: '' },
});
const readUser = record({ username: text() });
export type Person = Read<typeof readPerson>;

const nobody: Person = { photo: '', nickname: '', user: { username: '' } };
const person = (value: unknown) => readPerson(value) ?? nobody;

/** The beginning of a creation theme, as lists and searches show it. */
export const readThemePreview = record({
  theme_id: id(),
  title: text(),
  text: text(),
  theme_status: text(),
  poster: person,
});
export type ThemePreviewRecord = Read<typeof readThemePreview>;

export const idOfTheme = (theme: { theme_id: number }) => theme.theme_id;

const readPicture = record({ image_url: needed((value) => text()(value) || undefined) });

export const readApplication = record({ application_status: number(0), user_profile: person });
/** A musician who would like to fill a position. */
export type ApplicationRecord = Read<typeof readApplication>;

/** What somebody delivered for a position, with what others said about it. */
const readReply = record({
  reply_id: id(),
  images: list(readPicture),
  audios: list(readAudio),
  compressed_files: list(record({ filename: text() })),
  text: text(),
  suggestions: list(record({ suggestion_id: id(), user_profile: person, text: text() })),
});
export type ProposalReplyRecord = Read<typeof readReply>;

const readProposalName = record(inLanguages('proposal_type_text'));

export const readProposal = record({
  proposal_id: id(),
  proposal_type: (value) => readProposalName(value) ?? { proposal_type_text: '' },
  applications: list(readApplication),
  /** 0: the reader may apply; 1: the reader has applied and waits. */
  application_status_for_logged_in_user: number(-1),
  replies: list(readReply),
});
/** One position to be filled. */
export type ProposalRecord = Read<typeof readProposal>;

/** Something to be created together, as a user has asked for it. */
export const readTheme = record({
  theme_id: id(),
  title: text(),
  // A reply without it is no theme; an empty one is.
  text: needed((value) => (typeof value === 'string' ? value : undefined)),
  theme_status: text(),
  theme_type: number(-1),
  only_visible_to_labourer: flag(),
  poster: person,
  images: list(readPicture),
  audios: list(readAudio),
  proposals: list(readProposal),
});
export type ThemeRecord = Read<typeof readTheme>;

/** Status of a theme that staff has yet to approve. */
export const WAITS_FOR_REVIEW = 'toApprove';

export const readProposalType = record({ proposal_type_id: id(), proposal_type_text: text() });
