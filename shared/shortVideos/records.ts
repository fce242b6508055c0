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

/** What belongs to a series or a film: its soundtrack, and something of the workshop. */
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

/** By what something is bought with coins; prices are hundredths. */
export const readItem = record({
  purchasable_item_id: id(),
  price: needed(number()),
  vip_price: needed(number()),
});

export const readProductId = record({ product_id: id() });

const readAuthor = record({
  nickname: text(),
  photo: text(),
  user: needed(record({ username: text() })),
  /** What they did for the video. */
  ...inLanguages('identity'),
});

/** One video: an episode of a series or of a film. */
export const readShortVideo = record({
  ...inLanguages('title'),
  short_video_id: id(),
  ...inLanguages('short_title', maybe(text())),
  ...inLanguages('description', maybe(text())),
  cover: text(),
  square_cover: maybe(text()),
  /** 0 lies on its side; all others stand upright. */
  orientation: number(0),
  /** In seconds, also where only a preview may be watched. */
  duration: number(0),
  /** The streams; empty when this user may not watch it whole. */
  video_url: text(),
  video_url_eng: text(),
  video_url_for_pad: text(),
  audition_url: text(),
  /** Where the preview lies in the whole, in seconds. */
  audition_offset: number(0),
  audition_duration: number(0),
  /** 0 free, 1 by membership, 2 by coins; higher ones need a newer app. */
  unlock_mode: number(),
  is_unlocked: maybe(flag()),
  can_view: maybe(flag()),
  authors: list(readAuthor),
});
export type ShortVideoRecord = Read<typeof readShortVideo>;

/** A series. */
export const readShortVideoComp = record({
  ...inLanguages('title'),
  ...relatedFields,
  short_video_comp_id: id(),
  cover: text(),
  square_cover: maybe(text()),
  /** 1 is watched upright, everything else on its side. */
  orientation: number(0),
  /** 0 while it is being made. */
  video_count: number(0),
  made_by_self: flag(),
  product: maybe(readProductId),
  buy_all_purchasable_item: maybe(readItem),
  short_videos: list(readShortVideo),
});
export type ShortVideoCompRecord = Read<typeof readShortVideoComp>;
