import { flag, id, list, maybe, number, record, text, type Read } from '@/core/loading/read';
import { membershipFields } from '@/shared/membership/records';
import { audioFields, readAudio } from '@/shared/playback/records';

const readDisk = record({
  disk_id: number(),
  /** Sorts the discs, highest first; one more is the number in the disc's label. */
  index: number(),
  name: maybe(text()),
  name_cht: maybe(text()),
  name_eng: maybe(text()),
  /** Take the place of an empty `name`. */
  disk_name: maybe(text()),
  disk_name_cht: maybe(text()),
  disk_name_eng: maybe(text()),
  description: maybe(text()),
  description_cht: maybe(text()),
  description_eng: maybe(text()),
  cover: maybe(text()),
  audios: maybe(list(readAudio)),
});
export type AlbumDiskRecord = Read<typeof readDisk>;

/** The whole album mastered as one track. */
const readMaster = record({ ...audioFields, audio_url: text() });
export type MasterAudioRecord = Read<typeof readMaster>;

const titleFields = { title: text(), title_cht: maybe(text()), title_eng: maybe(text()) };

export const readAlbum = record({
  ...membershipFields,
  album_id: id(),
  /** 0 soundtrack, 1 original, 2 request. */
  album_type: number(),
  chinese_title: text(),
  traditional_chinese_title: maybe(text()),
  english_title: maybe(text()),
  /** The cover that pages draw. */
  album_image_url: text(),
  /** The artwork that the player and share cards show. */
  cover_image_url: text(),
  release_date: maybe(text()),
  release_year: maybe(text()),
  introduction: maybe(text()),
  introduction_cht: maybe(text()),
  introduction_eng: maybe(text()),
  copyright_information: maybe(text()),
  copyright_information_cht: maybe(text()),
  copyright_information_eng: maybe(text()),
  contributors: maybe(text()),
  contributors_cht: maybe(text()),
  contributors_eng: maybe(text()),
  is_new: maybe(flag()),
  audios: maybe(list(readAudio)),
  disks: maybe(list(readDisk)),
  master_visible: maybe(flag()),
  master_audio: maybe(readMaster),
  video_comps: maybe(
    list(
      record({
        ...titleFields,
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
        product_name: text(),
        product_name_cht: maybe(text()),
        product_name_eng: maybe(text()),
      }),
    ),
  ),
  themes: maybe(list(record({ theme_id: id(), title: text() }))),
  music_videos: maybe(list(record({ ...titleFields, music_video_id: id() }))),
  articles: maybe(list(record({ ...titleFields, article_id: id() }))),
  scores: maybe(
    list(record({ ...titleFields, score_id: id(), cover: text(), unlock_mode: number(0) })),
  ),
  in_favorites: maybe(flag()),
});
export type AlbumRecord = Read<typeof readAlbum>;
