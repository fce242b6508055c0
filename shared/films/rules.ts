import type { Language } from '@/core/state/records';
import { localized } from '@/core/state/language';
import type { ShortVideoRecord } from '@/shared/shortVideos/records';
import { titleWithin } from '@/shared/shortVideos/rules';
import type { FilmEntry, ZivraMovieRecord, ZivraMovieScheduleRecord } from './records';

/** A row of the episode card. */
export interface EpisodeItem {
  key: string;
  title: string;
  content: ZivraMovieScheduleRecord;
}

/** A poster of the grid: a film or a series. */
export interface SeriesItem {
  key: string;
  title: string;
  cover: string;
  episodes: EpisodeItem[];
}

type Film = Pick<
  ZivraMovieRecord,
  'zivra_movie_id' | 'unlock_mode' | 'product' | 'purchasable_item'
>;

/** An episode of a film, with the film's lock. */
export const buildEpisodeContent = (
  { zivra_movie_id, unlock_mode, product, purchasable_item }: Film,
  short_video: ShortVideoRecord,
): ZivraMovieScheduleRecord => ({
  zivra_movie_schedule_id: `${zivra_movie_id}-${short_video.short_video_id}`,
  unlock_mode,
  product,
  purchasable_item,
  short_video,
});

export const isFilm = (entry: FilmEntry): entry is FilmEntry & Film =>
  entry.zivra_movie_id !== undefined;

/** What the grid shows: films with their episodes, or else episodes gathered into their series. */
export function buildSeriesItems(entries: readonly FilmEntry[], language: Language): SeriesItem[] {
  if (!entries.some(({ videos }) => videos)) return gather(entries, language);
  return entries.filter(isFilm).flatMap((film) => {
    const [first] = film.videos ?? [];
    if (!first) return [];
    const episodes = film.videos!.map((video) => {
      const content = buildEpisodeContent(film, video);
      const whole = localized(video, 'title', language);
      const title = titleWithin(film, whole) || whole;
      return { key: content.zivra_movie_schedule_id, title, content };
    });
    const title = localized(film, 'title', language);
    return [
      { key: String(film.zivra_movie_id), title, cover: film.cover || first.cover, episodes },
    ];
  });
}

function gather(entries: readonly FilmEntry[], language: Language): SeriesItem[] {
  const series = new Map<string, SeriesItem>();
  for (const entry of entries) {
    const { series: of, zivra_movie_schedule_id: own } = entry;
    const title = localized(entry, 'title', language);
    const { series_id, album_id, collection_id, group_id } = entry;
    const ids = [series_id, of?.id, album_id, collection_id, group_id];
    const id = ids.find((one) => one && one !== '0');
    const name =
      entry.series_title || of?.title || entry.collection_title || entry.album_title || title;
    const key = id ? `id ${id}` : name ? `title ${name}` : `alone ${own}`;
    const cover =
      entry.series_cover || of?.cover || entry.collection_cover || entry.album_cover || entry.cover;
    const item = series.get(key) ?? { key, title: name, cover, episodes: [] };
    const shown = titleWithin({ title: name }, title) || title;
    item.episodes.push({ key: own, title: shown, content: entry });
    series.set(key, item);
  }
  return [...series.values()];
}

/** Whether two records are the same episode, by any of the ways in which it is known. */
export function isSameEpisode(
  one: ZivraMovieScheduleRecord,
  other: ZivraMovieScheduleRecord | undefined,
) {
  if (!other) return false;
  const [video, played] = [one.short_video, other.short_video];
  return (
    one.zivra_movie_schedule_id === other.zivra_movie_schedule_id ||
    Boolean(
      video &&
      played &&
      (video.short_video_id === played.short_video_id ||
        (video.video_url !== '' && video.video_url === played.video_url)),
    )
  );
}
