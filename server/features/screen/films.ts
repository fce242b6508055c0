import { named } from '../../content/records';
import { animations } from '../../content/screen/animations';
import { films, type Film } from '../../content/screen/films';
import { page } from '../../http/paging';
import { json } from '../../http/reply';
import { route, type Call } from '../../http/router';
import { pictureUrl } from '../../media';
import { videoUrl, type FilmName } from '../../videos';
import { episodeRecord, goodFields, relatedFields, unlockModes } from './records';

const poster = ({ id, title, isWhite }: Film, origin: string, size: '400x566' | '400x400') =>
  pictureUrl(origin, 'video', `film${id}`, {
    title: title[0],
    ...(isWhite && { paper: 'white' }),
    size,
  });

const filmRecord = (film: Film, call: Call) => ({
  zivra_movie_id: film.id,
  ...named('title', film.title),
  cover: poster(film, call.origin, '400x566'),
  square_cover: poster(film, call.origin, '400x400'),
  unlock_mode: unlockModes[film.lock],
  ...goodFields(film.good),
  ...relatedFields(film, call),
  videos: film.episodes.map((episode) => episodeRecord(episode, film, call)),
});

const missing = json({ error_message: 'No such film' }, 404);

/** Finds an episode by the ids of its film and its own, such as "12-1120". */
function schedule(call: Call) {
  const [filmId, episodeId] = (call.params.id ?? '').split('-').map(Number);
  const film = films.find(({ id }) => id === filmId);
  const episode = film?.episodes.find(({ id }) => id === episodeId);
  if (!film || !episode) return missing;
  return {
    zivra_movie_schedule_id: call.params.id,
    unlock_mode: unlockModes[film.lock],
    ...goodFields(film.good),
    short_video: episodeRecord(episode, film, call),
  };
}

const screened: FilmName[] = ['mountains', 'snow', 'whale'];

/** What the theatre shows today: the films first, then what is drawn. */
const programme = [
  ...films.map((film, index) => ({
    id: film.id,
    title: film.title,
    cover: (origin: string) => poster(film, origin, '400x566'),
    film: screened[index % screened.length]!,
  })),
  ...animations.slice(0, 5).map(({ id, title, film }) => ({
    id: 100 + id,
    title,
    cover: (origin: string) =>
      pictureUrl(origin, 'video', `animation${id}`, { title: title[0], size: '400x566' }),
    film,
  })),
];

export const filmRoutes = [
  route('GET', 'zivra_movie', (call) => page(call, films, (film) => filmRecord(film, call))),
  route('GET', 'zivra_movie/:id', (call) => {
    const film = films.find(({ id }) => id === Number(call.params.id));
    return film ? filmRecord(film, call) : missing;
  }),
  route('GET', 'zivra_movie_schedule/:id', schedule),
  route('GET', 'screen_schedule', (call) =>
    page(call, programme, ({ id, title, cover, film }) => ({
      screen_schedule_id: id,
      ...named('title', title),
      cover: cover(call.origin),
      video: { video_url: videoUrl(call.origin, film) },
    })),
  ),
];
