/*
 * Turns a package's record into entries for playback; each entry carries the package's titles,
 * cover and id beside its own audio.
 */
import type { ListedAudio } from '@/shared/playback/records';
import type { MusicPackageRecord } from './records';

export const listMusicPackage = (record: MusicPackageRecord): ListedAudio[] =>
  record.audios.map((audio) => ({
    audio,
    container: {
      title: record.title,
      title_cht: record.title_cht,
      title_eng: record.title_eng,
      cover: record.cover_image_url,
    },
    source: 'MusicPackage',
    sourceId: record.music_package_id,
  }));
