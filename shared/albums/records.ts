import {
  flag,
  id,
  inLanguages,
  list,
  maybe,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';
import { membershipFields } from '@/shared/membership/records';
import { audioFields, readAudio } from '@/shared/playback/records';

const readDisk = record({
  disk_id: number(),
  /** Order of the discs, highest first. The disc's label shows this number plus one. */
  index: number(),
  ...inLanguages('name', maybe(text())),
  /** Used when `name` is empty. */
  ...inLanguages('disk_name', maybe(text())),
  ...inLanguages('description', maybe(text())),
  cover: maybe(text()),
  audios: maybe(list(readAudio)),
});
export type AlbumDiskRecord = Read<typeof readDisk>;

/** The whole album mastered as one track. */
const readMaster = record({ ...audioFields, audio_url: text() });
export type MasterAudioRecord = Read<typeof readMaster>;

export const readAlbum = record({
  ...membershipFields,
  album_id: id(),
  /** 0 is a soundtrack, 1 an original, 2 a request. */
  album_type: number(),
  chinese_title: text(),
  traditional_chinese_title: maybe(text()),
  english_title: maybe(text()),
  /** Cover on the album's pages. */
  album_image_url: text(),
  /** Cover in the player and on share cards. */
  cover_image_url: text(),
  release_date: maybe(text()),
  release_year: maybe(text()),
  ...inLanguages('introduction', maybe(text())),
  ...inLanguages('copyright_information', maybe(text())),
  ...inLanguages('contributors', maybe(text())),
  is_new: maybe(flag()),
  audios: maybe(list(readAudio)),
  disks: maybe(list(readDisk)),
  master_visible: maybe(flag()),
  master_audio: maybe(readMaster),
  video_comps: maybe(
    list(
      record({
        ...inLanguages('title'),
        short_video_comp_id: id(),
        cover: text(),
        orientation: number(0),
      }),
    ),
  ),
  products: maybe(
    list(
      record({
        product_id: id(),
        cover_for_album: maybe(text()),
        cover_for_store: maybe(text()),
        ...inLanguages('product_name'),
      }),
    ),
  ),
  themes: maybe(list(record({ theme_id: id(), title: text() }))),
  music_videos: maybe(list(record({ ...inLanguages('title'), music_video_id: id() }))),
  articles: maybe(list(record({ ...inLanguages('title'), article_id: id() }))),
  scores: maybe(
    list(
      record({ ...inLanguages('title'), score_id: id(), cover: text(), unlock_mode: number(0) }),
    ),
  ),
  in_favorites: maybe(flag()),
});
export type AlbumRecord = Read<typeof readAlbum>;

/** What the opener of an album's page knows of it, if that is enough for the page to begin with. */
export function readKnownAlbum(value: unknown): AlbumRecord | undefined {
  const album = readAlbum(value);
  return album?.chinese_title && album.album_image_url ? album : undefined;
}
