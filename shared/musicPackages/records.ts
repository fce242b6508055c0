/*
 * Describes how a music package's reply is read, from membership fields and texts by language to
 * its audios; the record's type is derived from the reader, so the two can't drift apart.
 */
import { flag, id, inLanguages, list, maybe, record, text, type Read } from '@/core/loading/read';
import { membershipFields } from '@/shared/membership/records';
import { readAudio } from '@/shared/playback/records';

export const readMusicPackage = record({
  ...membershipFields,
  music_package_id: id(),
  ...inLanguages('title'),
  ...inLanguages('introduction', maybe(text())),
  /** The artwork that the player shows. */
  cover_image_url: text(),
  tolvane_image_url: text(),
  tolvane_tight_image_url: maybe(text()),
  audios: list(readAudio),
  in_favorites: maybe(flag()),
});
export type MusicPackageRecord = Read<typeof readMusicPackage>;
