import {
  inLanguages,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
  type RecordOf,
} from '@/core/loading/read';
import { membershipFields } from '@/shared/membership/records';
import { audioFields, readAudio } from '@/shared/playback/records';

/** Where an audio of a mixed list comes from. */
const originFields = {
  source_type: text(),
  object_id: number(0),
  ...inLanguages('source_title'),
  cover_image_url: text(),
};
export type AudioOrigin = RecordOf<typeof originFields>;

/** A phrase for a mood or a moment, with the audios that the server chose for it. */
export const readSmartLabel = record({
  ...membershipFields,
  /** Id of the label; -1 when the server sent none, which still can be shown. */
  smart_label_id: number(-1),
  /** May hold the two characters \n, where a bubble breaks the line. */
  ...inLanguages('label_text'),
  audios: list(record({ ...audioFields, ...originFields })),
  /** Only in the record of a single label, not in lists. */
  tolvane_image_url: maybe(text()),
  /** Noted by the phone's home: when the label came from the server, and for whom. */
  came: maybe(record({ at: number(0), listener: text() })),
});
export type SmartLabelRecord = Read<typeof readSmartLabel>;

/** An audio of a smart list with the content that it comes from. */
export const readSmartListRow = record({
  ...originFields,
  audio: needed(readAudio),
  /** The album or package that the audio comes from, for its cover. */
  content_object: maybe(record({ cover_image_url: maybe(text()) })),
});
export type SmartListRecord = Read<typeof readSmartListRow>;
