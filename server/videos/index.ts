import type { FilmName } from './films';

export { films, type FilmName } from './films';

export type StreamLanguage = 'zh' | 'en';

type StreamedFilm = 'mountains' | 'lanterns';

/** A film as one file with sound, 24 seconds long. */
export const videoUrl = (origin: string, film: FilmName) => `${origin}/media/videos/${film}.mp4`;

/**
 * The master playlist of a stream of any length, for which the film goes round and round. It has
 * three clarities, each with a general and a mixed sound.
 */
export const streamUrl = (
  origin: string,
  film: StreamedFilm,
  seconds: number,
  language: StreamLanguage = 'zh',
) => `${origin}/media/videos/${film}/${seconds}/${language}/master.m3u8`;
