import {
  flag,
  id,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';
import { membershipFields } from '@/shared/membership/records';
import { audioFields } from '@/shared/playback/records';

const titles = { title: text(), title_cht: maybe(text()), title_eng: maybe(text()) };

const readEpisode = record({
  ...audioFields,
  /** What is paid for or for members is open to this listener. */
  is_unlocked: maybe(flag()),
  /** This device may not play it. */
  is_limited: maybe(flag()),
  /** 1: by a membership, 2 or 3: by coins, with the whole season. */
  unlock_mode: number(0),
});
export type EpisodeRecord = Read<typeof readEpisode>;

/** One season of a compilation. */
const readAudioDrama = record({
  ...titles,
  audio_drama_id: id(),
  season_title: text(),
  season_title_cht: maybe(text()),
  season_title_eng: maybe(text()),
  cover_image_url: text(),
  staff: maybe(text()),
  staff_cht: maybe(text()),
  staff_eng: maybe(text()),
  audios: list(readEpisode),
  /** Of the whole season. 0: nothing is locked, 1: by a membership, 2: by coins. */
  unlock_mode_tag: number(0),
  is_unlocked_all_by_buy: flag(),
  buy_all_purchasable_item: maybe(
    record({
      purchasable_item_id: number(),
      price: needed(number()),
      vip_price: needed(number()),
    }),
  ),
  product: maybe(record({ product_id: number() })),
});
export type AudioDramaRecord = Read<typeof readAudioDrama>;

const readSeasons = list(readAudioDrama);

export const readAudioDramaComp = record({
  ...membershipFields,
  ...titles,
  audio_drama_comp_id: id(),
  introduction: text(),
  introduction_cht: maybe(text()),
  introduction_eng: maybe(text()),
  authors: list(record({ nickname: text() })),
  /** Hundredths of a megahertz. */
  fm_value: number(7600),
  /** 0: more is to come, 1: finished. */
  status: number(),
  /** A single season has a tab all the same. */
  show_bar_when_one_season: flag(),
  audio_dramas: needed((value) => (Array.isArray(value) ? readSeasons(value) : undefined)),
  cover_image_url: text(),
  is_new: maybe(flag()),
});
export type AudioDramaCompRecord = Read<typeof readAudioDramaComp>;
