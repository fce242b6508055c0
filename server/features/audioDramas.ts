import { compilations, type Compilation, type Episode, type Season } from '../content/audioDramas';
import { audioRecord, membershipFields, named } from '../content/records';
import { inThree } from '../content/reading';
import { page } from '../http/paging';
import { json } from '../http/reply';
import { route, type Call } from '../http/router';
import { audioUrl, pictureUrl } from '../media';
import { sell } from '../money/purchases';
import { keep, type User } from '../state';

const boughtSeasons = keep((_: User) => new Set<number>());

/** Id under which a season is sold. These don't collide with the ids of the shop's goods. */
const idForSale = ({ id }: Season) => 700_000 + id;

for (const { title, seasons } of compilations) {
  for (const season of seasons) {
    const { id, name, unlocks } = season;
    if (typeof unlocks !== 'object') continue;
    sell({
      itemId: idForSale(season),
      productId: idForSale(season),
      ...unlocks,
      get name() {
        return inThree([`${title[0]} ${name[0]}`, `${title[1]}: ${name[1]}`]);
      },
      isOwned: (user) => boughtSeasons(user).has(id),
      deliver: (user) => boughtSeasons(user).add(id),
    });
  }
}

function episodeRecord(episode: Episode, { unlocks }: Season, isBought: boolean, call: Call) {
  const record = audioRecord(episode, call);
  if (episode.access === 'free') return record;
  const isForCoins = typeof unlocks === 'object';
  const isOpen = isBought || (!isForCoins && record.can_listen);
  return {
    ...record,
    can_listen: isOpen,
    mp3_url: isOpen ? audioUrl(call.origin, episode.id) : '',
    is_vip_audio: !isForCoins,
    is_buy_audio: isForCoins,
    is_unlocked: isOpen,
    unlock_mode: isForCoins ? 2 : 1,
  };
}

export function seasonRecord(play: Compilation, season: Season, call: Call) {
  const { id, name, unlocks, episodes } = season;
  const isForCoins = typeof unlocks === 'object';
  const isBought = call.user !== null && boughtSeasons(call.user).has(id);
  return {
    audio_drama_id: id,
    ...named('season_title', inThree(name)),
    ...named('title', inThree(play.title)),
    cover_image_url: coverOf(play, call),
    ...named('staff', season.staff()),
    audios: episodes.map((episode) => episodeRecord(episode, season, isBought, call)),
    unlock_mode_tag: isForCoins ? 2 : unlocks ? 1 : 0,
    is_unlocked_all_by_buy: isBought,
    ...(isForCoins && {
      buy_all_purchasable_item: {
        purchasable_item_id: idForSale(season),
        price: unlocks.price,
        vip_price: unlocks.vipPrice,
      },
      product: { product_id: idForSale(season) },
    }),
  };
}

const coverOf = ({ id, title, scene }: Compilation, { origin }: Call) =>
  pictureUrl(origin, 'album', `drama${id}`, { title: title[0], about: scene });

export const compilationRecord = (play: Compilation, call: Call) => ({
  audio_drama_comp_id: play.id,
  ...named('title', inThree(play.title)),
  ...named('introduction', inThree(play.introduction)),
  authors: play.by.map((nickname) => ({ nickname })),
  fm_value: play.frequency,
  status: play.status,
  show_bar_when_one_season: play.hasOneTab ?? false,
  cover_image_url: coverOf(play, call),
  is_new: play.isNew ?? false,
  audio_dramas: play.seasons.map((season) => seasonRecord(play, season, call)),
  ...membershipFields(call.user),
});

export const audioDramaRoutes = [
  route('GET', 'audio_drama_comp', (call) =>
    page(call, compilations, (play) => compilationRecord(play, call)),
  ),
  route('GET', 'audio_drama_comp/:id', (call) => {
    const play = compilations.find(({ id }) => id === Number(call.params.id));
    return play
      ? compilationRecord(play, call)
      : json({ error_message: 'No such audio drama' }, 404);
  }),
];
