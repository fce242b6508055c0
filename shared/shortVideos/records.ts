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
import { priced } from '@/shared/payments/money';
import { readAuthor } from '@/shared/video/authors';

/** Content that belongs to a series or a film: its soundtrack, and goods from the workshop. */
export const relatedFields = {
  album: maybe(
    record({
      album_id: id(),
      album_type: number(0),
      album_image_url: text(),
      chinese_title: text(),
      traditional_chinese_title: maybe(text()),
      english_title: maybe(text()),
    }),
  ),
  related_product: maybe(
    record({
      product_id: id(),
      cover_for_store: text(),
      ...inLanguages('product_name'),
    }),
  ),
};

/** The goods that are bought to unlock something. Prices are hundredths of a coin. */
export const readItem = priced(
  record({
    purchasable_item_id: id(),
    price: needed(number()),
    vip_price: needed(number()),
  }),
);

export const readProductId = record({ product_id: id() });

/** One video: an episode of a series or of a film. */
export const readShortVideo = record({
  ...inLanguages('title'),
  short_video_id: id(),
  ...inLanguages('short_title', maybe(text())),
  ...inLanguages('description', maybe(text())),
  cover: text(),
  square_cover: maybe(text()),
  /** 0 is landscape, all others are upright. */
  orientation: number(1),
  /** Length of the whole video in seconds, also where only a preview may be watched. */
  duration: number(0),
  /** Addresses of the streams; empty when this user may not watch the whole video. */
  video_url: text(),
  video_url_eng: text(),
  video_url_for_pad: text(),
  audition_url: text(),
  /** Where the preview begins in the whole video, in seconds. */
  audition_offset: number(0),
  audition_duration: number(0),
  /** 0 is free, 1 unlocked by a membership, 2 by coins; higher numbers need a newer app. */
  unlock_mode: number(),
  is_unlocked: maybe(flag()),
  can_view: maybe(flag()),
  authors: list(readAuthor),
});
export type ShortVideoRecord = Read<typeof readShortVideo>;

/** A series of short videos. */
export const readShortVideoComp = record({
  ...inLanguages('title'),
  ...relatedFields,
  short_video_comp_id: id(),
  cover: text(),
  square_cover: maybe(text()),
  /** 1 is watched upright, all others in landscape. */
  orientation: number(0),
  /** Number of episodes; 0 while the first is being made. */
  video_count: number(0),
  made_by_self: flag(),
  product: maybe(readProductId),
  buy_all_purchasable_item: maybe(readItem),
  short_videos: list(readShortVideo),
});
export type ShortVideoCompRecord = Read<typeof readShortVideoComp>;
