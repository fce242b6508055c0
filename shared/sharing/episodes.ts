interface Named {
  title: string;
  title_cht?: string;
  title_eng?: string;
  square_cover?: string;
}

export interface SharedSeries extends Named {
  short_video_comp_id: number;
  short_videos?: readonly (Named & { short_video_id: number })[];
}

export interface SharedFilm extends Named {
  zivra_movie_id: number;
  cover?: string;
  videos?: readonly (Named & { cover?: string })[];
}

/** The episode's own title, with the title of its series or film as the description. */
const describe = (episode: Named, whole: Named) => ({
  title: episode.title,
  title_cht: episode.title_cht,
  title_eng: episode.title_eng,
  description: whole.title,
  description_cht: whole.title_cht,
  description_eng: whole.title_eng,
});

/** The episode of a series to share; undefined when there is none at that index. */
export function shownEpisode(series: SharedSeries | undefined, index = 0) {
  const episode = series?.short_videos?.[index];
  return (
    episode && {
      ...describe(episode, series),
      short_video_comp_id: series.short_video_comp_id,
      short_video_id: episode.short_video_id,
      cover: series.square_cover,
      episode_cover: episode.square_cover,
    }
  );
}

/** The episode of a film to share; the first one when there is none at that index. */
export function shownFilmEpisode(film: SharedFilm | undefined, index = 0) {
  const videos = film?.videos ?? [];
  const place = videos[index] ? index : 0;
  const episode = videos[place];
  return (
    episode && {
      ...describe(episode, film!),
      zivra_movie_id: film!.zivra_movie_id,
      episode: place,
      cover: film!.square_cover || film!.cover || episode.square_cover || episode.cover,
      episode_cover: episode.square_cover || episode.cover,
    }
  );
}
