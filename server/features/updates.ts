import { profileRecord } from '../accounts/users';
import { albumById, albumOf, audioById, musicPackages } from '../content';
import { compilations } from '../content/audioDramas';
import { musicVideos } from '../content/musicVideos';
import { productById } from '../content/products';
import { articles, books } from '../content/reading';
import {
  albumCover,
  albumRecord,
  audioRecord,
  musicPackageRecord,
  named,
  productRecord,
} from '../content/records';
import { scores } from '../content/scores';
import { animations } from '../content/screen/animations';
import { seriesById } from '../content/screen/series';
import { requests } from '../content/themes';
import { updates, type Update } from '../content/updates';
import { page } from '../http/paging';
import { route, type Call } from '../http/router';
import { pictureUrl } from '../media';
import { userNamed } from '../state';
import { seasonRecord } from './audioDramas';
import { isFavorite } from './favorites';
import { musicVideoRecord } from './musicVideos';
import { articleRecord, bookRecord } from './reading';
import { scoreRecord } from './scores';
import { listed } from './screen/animations';

/** The records of these ids, without those that don't exist. */
const draw = <Item, Drawn>(
  ids: readonly number[] = [],
  find: (id: number) => Item | undefined,
  record: (item: Item) => Drawn,
) =>
  ids.flatMap((id) => {
    const item = find(id);
    return item === undefined ? [] : [record(item)];
  });

const byId =
  <Item extends { id: number }>(items: readonly Item[]) =>
  (id: number) =>
    items.find((item) => item.id === id);

/** Grounds for the bars of audios. Some have none, and the app gives them its own. */
const barColors = ['#3f5b4a', '#f0e6cf', undefined];

function audiosOf({ audios, hidesSources }: Update, call: Call) {
  return draw(
    audios,
    (id) => audioById.get(id),
    (audio) => {
      const album = albumOf(audio);
      return {
        ...audioRecord(audio, call),
        ...(!hidesSources && {
          background_color: barColors[audio.id % barColors.length],
          source: {
            source_type: 'Album',
            source_id: album.id,
            ...named('title', album.title),
            cover_image_url: albumCover(album, call.origin),
          },
        }),
      };
    },
  );
}

function updateRecord(update: Update, call: Call) {
  const { origin, user, state } = call;
  const isLiked = isFavorite(call, 'update', update.id);
  const poster = userNamed(state, update.by);
  return {
    update_id: update.id,
    profile: poster && profileRecord(poster, user, origin),
    creation_time: update.created,
    text: update.text,
    text_eng: update.eng ?? '',
    images: (update.pictures ?? []).map((about, index) => ({
      image_url: pictureUrl(origin, 'article', `update${update.id}n${index}`, {
        about,
        size: '900x900',
      }),
    })),
    audios: audiosOf(update, call),
    albums: draw(
      update.albums,
      (id) => albumById.get(id),
      (album) => albumRecord(album, call),
    ),
    music_packages: draw(update.packages, byId(musicPackages), (pack) =>
      musicPackageRecord(pack, call),
    ),
    music_videos: draw(update.musicVideos, byId(musicVideos), (video) => ({
      ...musicVideoRecord(video, call),
      music_video_class: { music_video_class_id: video.videoClass },
    })),
    short_videos: draw(
      update.series,
      (id) => seriesById.get(id),
      ({ id, title }) => ({
        cover: pictureUrl(origin, 'video', `series${id}`, { about: title[0], size: '600x800' }),
        comp: { short_video_comp_id: id, episode_index: 0 },
      }),
    ),
    animations: draw(update.animations, byId(animations), (one) => listed(one, call)),
    articles: draw(update.articles, byId(articles), (article) => articleRecord(article, call)),
    books: draw(update.books, byId(books), (book) => bookRecord(book, call)),
    scores: draw(update.scores, byId(scores), (score) => scoreRecord(score, call)),
    audio_dramas: draw(update.audioDramas, byId(compilations), (play) =>
      seasonRecord(play, play.seasons[0]!, call),
    ),
    themes: (update.themes ?? []).map((id) => ({
      theme_id: id,
      title: requests[id - 1]!.title[0],
    })),
    products: draw(
      update.products,
      (id) => productById.get(id),
      (product) => ({
        ...productRecord(product, origin),
        cover: pictureUrl(origin, 'product', product.id),
      }),
    ),
    favorite_count: update.likes + (isLiked ? 1 : 0),
    in_favorites: isLiked,
  };
}

export const updateRoutes = [
  route('GET', 'update', (call) => page(call, updates, (update) => updateRecord(update, call))),
];
