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
import { priced } from '@/shared/payments/money';
import { audioFields } from '@/shared/playback/records';

const readEpisode = record({
  ...audioFields,
  /** Whether this listener may hear an episode that has to be paid for or is for members. */
  is_unlocked: maybe(flag()),
  /** True when the episode may not be played on this device. */
  is_limited: maybe(flag()),
  /** 1 is unlocked by a membership, 2 and 3 by coins with the whole season. */
  unlock_mode: number(0),
});
export type EpisodeRecord = Read<typeof readEpisode>;

/** A season of an audio drama. */
const readAudioDrama = record({
  ...inLanguages('title'),
  audio_drama_id: id(),
  ...inLanguages('season_title'),
  cover_image_url: text(),
  ...inLanguages('staff', maybe(text())),
  audios: list(readEpisode),
  /** Lock of the whole season: 0 is free, 1 unlocked by a membership, 2 by coins. */
  unlock_mode_tag: number(0),
  is_unlocked_all_by_buy: flag(),
  buy_all_purchasable_item: maybe(
    priced(
      record({
        purchasable_item_id: number(),
        price: needed(number()),
        vip_price: needed(number()),
      }),
    ),
  ),
  product: maybe(record({ product_id: number() })),
});
export type AudioDramaRecord = Read<typeof readAudioDrama>;

const readSeasons = list(readAudioDrama);

const cardFields = {
  ...inLanguages('title'),
  audio_drama_comp_id: id(),
  ...inLanguages('introduction'),
  authors: list(record({ nickname: text() })),
  /** Frequency in hundredths of a megahertz. */
  fm_value: number(7600),
  /** 0 means that more is to come, 1 that the drama is finished. */
  status: number(),
};

/** An audio drama as the list shows it, which may come without its seasons. */
export const readAudioDramaCard = record({ ...cardFields, is_new: maybe(flag()) });
export type AudioDramaCard = Read<typeof readAudioDramaCard>;

export const readAudioDramaComp = record({
  ...membershipFields,
  ...cardFields,
  /** Shows the season tabs even when there is only one season. */
  show_bar_when_one_season: flag(),
  audio_dramas: needed((value) => (Array.isArray(value) ? readSeasons(value) : undefined)),
  cover_image_url: text(),
});
export type AudioDramaCompRecord = Read<typeof readAudioDramaComp>;
