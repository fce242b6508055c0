import { films, type Film, type FilmName } from './films';

export { films, type FilmName } from './films';

export type StreamLanguage = 'zh' | 'en';

const streams = (Object.entries(films) as [FilmName, Film][]).filter(
  ([, { hasQualities }]) => hasQualities,
);

/**
 * The stream that an episode shows. A series begins with the one that fits its title, or else with
 * the next in turn, and each further episode shows another one than that before it.
 */
export function streamOf(title: string, turn: number, episode: number, isTall: boolean): FilmName {
  const choice = streams.filter(([, film]) => film.isTall === isTall);
  const fitting = choice.findIndex(([, { fits }]) => fits?.test(title));
  return choice[((fitting < 0 ? turn : fitting) + episode) % choice.length]![0];
}

/** A film as one file with sound, 24 seconds long. */
export const videoUrl = (origin: string, film: FilmName) => `${origin}/media/videos/${film}.mp4`;

/**
 * The master playlist of a stream of any length, for which the film goes round and round. It has
 * three clarities, each with a general and a mixed sound.
 */
export const streamUrl = (
  origin: string,
  film: FilmName,
  seconds: number,
  language: StreamLanguage = 'zh',
) => `${origin}/media/videos/${film}/${seconds}/${language}/master.m3u8`;
