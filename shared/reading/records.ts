import { personFields } from '@/core/loading/person';
import {
  flag,
  id,
  inLanguages,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';
import { membershipFields } from '@/shared/membership/records';
import { readAudio } from '@/shared/playback/records';

/** 0 is free, 1 for members, 2 has to be bought. */
const unlockMode = number(0);

/** An article as lists and books show it. */
export const readArticleCard = record({
  ...inLanguages('title'),
  article_id: id(),
  ...inLanguages('introduction'),
  cover: maybe(text()),
  square_cover: text(),
  is_new: maybe(flag()),
  unlock_mode: unlockMode,
});
export type ArticleCard = Read<typeof readArticleCard>;

export const readArticle = record({
  ...membershipFields,
  ...inLanguages('title'),
  article_id: id(),
  square_cover: text(),
  unlock_mode: unlockMode,
  creation_time: text(),
  /** The article's text, as HTML. */
  ...inLanguages('context'),
  author_profiles: list(record({ ...personFields, user: needed(record({ username: text() })) })),
  audio: maybe(readAudio),
  albums: list(
    record({
      album_id: id(),
      album_type: number(),
      chinese_title: text(),
      traditional_chinese_title: maybe(text()),
      english_title: maybe(text()),
    }),
  ),
});
export type ArticleRecord = Read<typeof readArticle>;

const bookFields = { ...inLanguages('title'), book_id: id(), cover_image_url: text() };

/** A book in the reading room. */
export const readBookCard = record({
  ...bookFields,
  is_new: maybe(flag()),
  new_article_ids: list(number()),
});
export type BookCard = Read<typeof readBookCard>;

export const readBook = record({
  ...bookFields,
  ...inLanguages('description'),
  square_cover_image_url: maybe(text()),
  in_favorites: maybe(flag()),
  articles: needed((value) => (Array.isArray(value) ? list(readArticleCard)(value) : undefined)),
});
export type BookRecord = Read<typeof readBook>;

/** A score in a list. */
export const readScoreCard = record({
  ...inLanguages('title'),
  score_id: id(),
  cover: text(),
  is_new: maybe(flag()),
});
export type ScoreCard = Read<typeof readScoreCard>;

const readPages = list(record({ image_url: needed(text()) }));

export const readScore = record({
  ...membershipFields,
  ...inLanguages('title'),
  score_id: id(),
  cover: maybe(text()),
  square_cover: text(),
  score_images: needed((value) => (Array.isArray(value) ? readPages(value) : undefined)),
  /** Number of pages, also of those that the reader doesn't get. */
  score_page_count: number(0),
  unlock_mode: unlockMode,
  /** False when only members see more than the first page in full size. */
  free: maybe(flag()),
  in_favorites: maybe(flag()),
  audio: maybe(readAudio),
  score_audio: maybe(readAudio),
  music_videos: list(record({ ...inLanguages('title'), music_video_id: id() })),
});
export type ScoreRecord = Read<typeof readScore>;
