import { id, inLanguages, list, maybe, number, record, text, type Read } from '@/core/loading/read';
import {
  readItem,
  readProductId,
  readShortVideo,
  relatedFields,
} from '@/shared/shortVideos/records';

const lock = {
  /** 1 is unlocked by a membership, 2 by coins; higher numbers need a newer app. */
  unlock_mode: number(0),
  product: maybe(readProductId),
};

/** One episode with its lock, as the player and the unlocking expect it. */
const scheduleFields = {
  ...lock,
  zivra_movie_schedule_id: text(),
  purchasable_item: maybe(readItem),
  short_video: maybe(readShortVideo),
};
export const readSchedule = record(scheduleFields);
export type ZivraMovieScheduleRecord = Read<typeof readSchedule>;

/** A film with its episodes. */
export const readFilm = record({
  ...inLanguages('title'),
  ...lock,
  ...relatedFields,
  zivra_movie_id: id(),
  cover: text(),
  square_cover: maybe(text()),
  videos: list(readShortVideo),
  purchasable_item: maybe(readItem),
  buy_all_purchasable_item: maybe(readItem),
});
export type ZivraMovieRecord = Read<typeof readFilm>;

const group = maybe(record({ id: maybe(text()), title: maybe(text()), cover: maybe(text()) }));

/** An entry of the films' list: a film, or a single episode that says which series it belongs to. */
export const readEntry = record({
  ...inLanguages('title'),
  ...scheduleFields,
  zivra_movie_id: maybe(number()),
  cover: text(),
  videos: maybe(list(readShortVideo)),
  series: group,
  series_id: text(),
  series_title: text(),
  series_cover: text(),
  album_id: text(),
  album_title: text(),
  album_cover: text(),
  collection_id: text(),
  collection_title: text(),
  collection_cover: text(),
  group_id: text(),
});
export type FilmEntry = Read<typeof readEntry>;
