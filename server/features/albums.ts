import { albumOrOriginal, albums, COPY_OFFSET, musicPackages } from '../content';
import { videosOf } from '../content/musicVideos';
import { products } from '../content/products';
import { articles, inThree } from '../content/reading';
import { scoresOf } from '../content/scores';
import { allSeries } from '../content/screen/series';
import { requests } from '../content/themes';
import type { Album } from '../content/types';
import {
  albumRecord,
  audioRecord,
  membershipFields,
  musicPackageRecord,
  named,
  productRecord,
  type Reader,
} from '../content/records';
import { page } from '../http/paging';
import { json } from '../http/reply';
import { route, type Call } from '../http/router';
import { audioUrl, pictureUrl } from '../media';
import { keep, type State } from '../state';
import { isFavorite } from './favorites';
import { videoTitle } from './musicVideos';

/** Least number of albums in the lists. Copies are added when there are fewer. */
const wanted = keep((_: State) => ({ count: 0 }));

/** The albums of a list; when a long list is asked for, copies under ids of their own fill it up. */
function listed(state: State, types: readonly number[]) {
  const real = albums.filter(({ type }) => types.includes(type));
  if (real.length === 0) return [];
  const copies = Array.from(
    { length: Math.max(0, wanted(state).count - real.length) },
    (_, index): Album => {
      const album = real[index % real.length]!;
      return { ...album, id: album.id + COPY_OFFSET * (1 + Math.floor(index / real.length)) };
    },
  );
  return [...real, ...copies];
}

function typesAsked(query: URLSearchParams) {
  const asked = query.get('album_type__in') ?? query.get('album_type') ?? '0,1,2';
  return asked.split(',').filter(Boolean).map(Number);
}

/** Content related to an album: its articles and scores, and some of everything else in turn. */
function relatedFields({ id }: Album, origin: string) {
  const share = <Item, Drawn>(
    items: readonly Item[],
    every: number,
    draw: (item: Item, id: number) => Drawn,
  ) => items.flatMap((item, index) => ((id + index) % every === 0 ? [draw(item, index + 1)] : []));
  return {
    video_comps: allSeries
      .filter(({ album }) => album === id)
      .map(({ id: seriesId, title, orientation }) => ({
        short_video_comp_id: seriesId,
        ...named('title', title),
        cover: pictureUrl(origin, 'video', `series${seriesId}`, { about: title[0] }),
        orientation,
      })),
    products: share(products, 10, (product) => productRecord(product, origin)),
    themes: share(requests.slice(0, 2), 3, ({ title }, itemId) => ({
      theme_id: itemId,
      ...named('title', inThree(title)),
    })),
    music_videos: videosOf(id).map(videoTitle),
    articles: articles
      .filter(({ album }) => album === id)
      .map((article) => ({ article_id: article.id, ...named('title', inThree(article.title)) })),
    scores: scoresOf(id).map((score) => ({
      score_id: score.id,
      ...named('title', score.title),
      cover: pictureUrl(origin, 'article', `score${score.id}`, { size: '500x700' }),
      unlock_mode: score.unlockMode,
    })),
  };
}

function albumDetail(album: Album, call: Call) {
  const reader: Reader = call;
  const { master } = album;
  return {
    ...albumRecord(album, reader),
    audios: album.audios.map((audio) => audioRecord(audio, reader)),
    disks: album.disks.map((disk) => ({
      disk_id: disk.id,
      index: disk.index,
      ...named('name', disk.name),
      ...named('description', disk.description),
      cover: pictureUrl(call.origin, 'album', `${album.id}${disk.id}`),
      audios: disk.audios.map((audio) => audioRecord(audio, reader)),
    })),
    master_visible: master !== null,
    ...(master && {
      master_audio: { ...audioRecord(master, reader), audio_url: audioUrl(call.origin, master.id) },
    }),
    ...relatedFields(album, call.origin),
    in_favorites: isFavorite(call, 'album', album.id),
    ...membershipFields(call.user),
  };
}

export const albumRoutes = [
  // Makes the album lists as long as asked, to try how long lists scroll.
  route('POST', '/__dev/albums', ({ state, body }) => {
    const count = Number(body.count);
    if (!Number.isInteger(count) || count < 0 || count > 10_000)
      return json({ error_message: 'count: 0 to 10000' }, 400);
    wanted(state).count = count;
    return { count };
  }),
  route('GET', 'album', (call) =>
    page(call, listed(call.state, typesAsked(call.query)), (album) => albumRecord(album, call)),
  ),
  route('GET', 'album/:id', (call) => {
    const id = Number(call.params.id);
    const album = albumOrOriginal(id);
    const exists = album && (id < COPY_OFFSET || wanted(call.state).count > 0);
    return exists
      ? albumDetail({ ...album, id }, call)
      : json({ error_message: 'No such album' }, 404);
  }),
  route('GET', 'music_package', (call) =>
    page(call, musicPackages, (pack) => musicPackageRecord(pack, call)),
  ),
  route('GET', 'music_package/:id', (call) => {
    const pack = musicPackages.find(({ id }) => id === Number(call.params.id));
    if (!pack) return json({ error_message: 'No such music package' }, 404);
    return {
      ...musicPackageRecord(pack, call),
      audios: pack.audios.map((audio) => audioRecord(audio, call)),
      unlock_mode: 0,
      in_favorites: isFavorite(call, 'musicpackage', pack.id),
      ...membershipFields(call.user),
    };
  }),
];
