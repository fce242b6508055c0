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
import { readVersionCheck } from '@/shared/versions/records';
import { readAuthor } from '@/shared/video/authors';

const titles = inLanguages('title');

const albumTitles = {
  chinese_title: text(),
  traditional_chinese_title: maybe(text()),
  english_title: maybe(text()),
};

export const readMusicVideo = record({
  ...membershipFields,
  ...titles,
  music_video_id: id(),
  ...inLanguages('description'),
  ...inLanguages('subject', maybe(text())),
  cover: text(),
  square_cover: maybe(text()),
  video: maybe(record({ video_url: text(), video_url_for_pad: text() })),
  /** 0 is landscape, all others are portrait. */
  fullscreen_orientation: maybe(number()),
  can_view: maybe(flag()),
  /** 1 is for members, 2 has to be bought. */
  unlock_mode: number(0),
  ost: maybe(
    record({ ...albumTitles, album_id: id(), album_type: number(0), album_image_url: text() }),
  ),
  ...inLanguages('custom_album_label', maybe(text())),
  authors: list(readAuthor),
  creation_time: text(),
  in_favorites: flag(),
  favorite_count: number(0),
  message_count: number(0),
  is_new: maybe(flag()),
  related_music_package: maybe(record({ ...titles, music_package_id: id() })),
  related_score: maybe(record({ ...titles, score_id: id() })),
  related_book: maybe(record({ ...titles, book_id: id() })),
  related_article: maybe(record({ ...titles, article_id: id() })),
  related_animation: maybe(record({ ...albumTitles, animation_id: id() })),
  related_music_video: maybe(record({ ...titles, music_video_id: id() })),
  /** Whether a newer version of the app is offered, which the following texts describe. */
  tip_update_app: maybe(flag()),
  latest_version_info: maybe(readVersionCheck),
});
export type MusicVideoRecord = Read<typeof readMusicVideo>;

export const idOf = ({ music_video_id }: MusicVideoRecord) => music_video_id;
