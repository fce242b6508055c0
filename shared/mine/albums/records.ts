import { isRecord } from '@/core/isRecord';
import {
  id,
  inLanguages,
  list,
  maybe,
  needed,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/loading/read';
import { audioFields, type ListedAudio } from '@/shared/playback/records';

export const readFavoriteAlbum = record({
  content_object: needed(
    record({
      album_id: id(),
      album_image_url: text(),
      chinese_title: text(),
      traditional_chinese_title: maybe(text()),
      english_title: maybe(text()),
    }),
  ),
});
export type FavoriteAlbumRecord = Read<typeof readFavoriteAlbum>;

/** A track of a favourite album, with the fields of the album that playing it needs. */
const readFavoriteAlbumAudio = record({
  ...audioFields,
  ...inLanguages('album_title'),
  cover_image_url: text(),
  source_type: text(),
  object_id: id(),
});
export type FavoriteAlbumAudioRecord = Read<typeof readFavoriteAlbumAudio>;

/** The tracks of all favourite albums. */
export const readAlbumAudios: Reader<FavoriteAlbumAudioRecord[]> = (reply) =>
  isRecord(reply) && Array.isArray(reply.data)
    ? list(readFavoriteAlbumAudio)(reply.data)
    : undefined;

export const listAlbumAudios = (audios: readonly FavoriteAlbumAudioRecord[]): ListedAudio[] =>
  audios.map((audio) => ({
    audio,
    container: {
      title: audio.album_title,
      title_cht: audio.album_title_cht,
      title_eng: audio.album_title_eng,
      cover: audio.cover_image_url,
    },
    source: audio.source_type,
    sourceId: audio.object_id,
  }));
