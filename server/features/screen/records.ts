import { profileRecord } from '../../accounts/users';
import { albumById } from '../../content';
import { productById } from '../../content/products';
import { albumRecord, named, productRecord } from '../../content/records';
import { mayWatch } from '../../content/screen/films';
import type { Episode, Lock } from '../../content/screen/types';
import type { Text } from '../../content/types';
import type { Call } from '../../http/router';
import { pictureUrl } from '../../media';
import type { Good } from '../../money/purchases';
import { streamOf, streamUrl } from '../../videos';

const PREVIEW_SECONDS = 30;

export const unlockModes: Record<Lock, number> = { free: 0, vip: 1, coins: 2 };

const roles: readonly Text[] = [
  ['作曲', '作曲', 'Music'],
  ['导演', '導演', 'Director'],
  ['编剧', '編劇', 'Script'],
  ['音效', '音效', 'Sound'],
];

/** The product and the item by which the whole of something is bought. */
export const goodFields = (good: Good | undefined) => {
  const item = good && {
    purchasable_item_id: good.itemId,
    price: good.price,
    vip_price: good.vipPrice,
  };
  return {
    product: good ? { product_id: good.productId } : null,
    purchasable_item: item ?? null,
    buy_all_purchasable_item: item ?? null,
  };
};

/** What belongs to a film or a series: its music, and something of the workshop. */
export function relatedFields(
  { album, product }: { album?: number; product?: number },
  call: Call,
) {
  const music = album === undefined ? undefined : albumById.get(album);
  const thing = product === undefined ? undefined : productById.get(product);
  return {
    album: music ? albumRecord(music, call) : null,
    related_product: thing ? productRecord(thing, call.origin) : null,
  };
}

interface Whole {
  id: number;
  title: Text;
  makers: readonly number[];
  good?: Good;
  episodes: readonly Episode[];
}

/** An episode as this user may see it: who may not watch it whole gets a preview. */
export function episodeRecord(episode: Episode, whole: Whole, call: Call) {
  const { title, makers, good, episodes } = whole;
  const { id, seconds, isTall, lock } = episode;
  const { state, user, origin } = call;
  const isOpen = mayWatch(lock, good, user);
  const film = streamOf(title[0], whole.id, episodes.indexOf(episode), isTall);
  const about = (episode === episodes[0] ? title : episode.title)[0];
  const start = Math.floor(seconds / 4);
  const preview = { offset: start, length: Math.min(PREVIEW_SECONDS, start) };
  return {
    short_video_id: id,
    ...named('title', episode.title),
    ...named('short_title', episode.label ?? ['', '', '']),
    ...named('description', episode.about),
    cover: pictureUrl(origin, 'video', id, { about, size: isTall ? '600x800' : '800x450' }),
    square_cover: pictureUrl(origin, 'video', id, { about, size: '400x400' }),
    orientation: isTall ? 1 : 0,
    duration: seconds,
    video_url: isOpen ? streamUrl(origin, film, seconds) : '',
    video_url_eng: isOpen ? streamUrl(origin, film, seconds, 'en') : '',
    video_url_for_pad: '',
    audition_url: isOpen ? '' : streamUrl(origin, film, preview.length),
    audition_offset: isOpen ? 0 : preview.offset,
    audition_duration: isOpen ? 0 : preview.length,
    unlock_mode: unlockModes[lock],
    is_unlocked: isOpen,
    // Tablets show no preview of episodes that are unlocked with coins.
    can_view: isOpen || lock === 'vip',
    authors: makers.flatMap((maker, index) => {
      const person = state.users.find((one) => one.id === maker);
      const role = named('identity', roles[index % roles.length]!);
      return person ? [{ ...profileRecord(person, user, origin), ...role }] : [];
    }),
  };
}
