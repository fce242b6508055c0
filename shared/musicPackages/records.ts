import { flag, id, list, maybe, record, text, type Read } from '@/core/loading/read';
import { membershipFields } from '@/shared/membership/records';
import { readAudio } from '@/shared/playback/records';

export const readMusicPackage = record({
  ...membershipFields,
  music_package_id: id(),
  title: text(),
  title_cht: maybe(text()),
  title_eng: maybe(text()),
  introduction: maybe(text()),
  introduction_cht: maybe(text()),
  introduction_eng: maybe(text()),
  /** The artwork that the player shows. */
  cover_image_url: text(),
  tolvane_image_url: text(),
  tolvane_tight_image_url: maybe(text()),
  audios: list(readAudio),
  in_favorites: maybe(flag()),
});
export type MusicPackageRecord = Read<typeof readMusicPackage>;
