import { named } from '../../content/records';
import {
  allSeries,
  anime,
  culture,
  episodeById,
  seriesById,
  type Series,
} from '../../content/screen/series';
import { page } from '../../http/paging';
import { json } from '../../http/reply';
import { route, type Call } from '../../http/router';
import { pictureUrl } from '../../media';
import { episodeRecord, goodFields, relatedFields } from './records';

const seriesRecord = (series: Series, { origin }: Call) => {
  const picture = (size: `${number}x${number}`) =>
    pictureUrl(origin, 'video', `series${series.id}`, { about: series.title[0], size });
  return {
    short_video_comp_id: series.id,
    ...named('title', series.title),
    cover: picture('450x600'),
    square_cover: picture('400x400'),
    orientation: series.orientation,
    video_count: series.episodes.length,
    made_by_self: series.isSelfMade,
  };
};

const wholeSeries = (series: Series, call: Call) => ({
  ...seriesRecord(series, call),
  ...goodFields(series.good),
  ...relatedFields(series, call),
  short_videos: series.episodes.map((episode) => episodeRecord(episode, series, call)),
});

/** Types of series that a list can be asked for. */
const types: Record<string, readonly Series[]> = { 1: anime, 2: culture };

const missing = json({ error_message: 'No such video' }, 404);

export const seriesRoutes = [
  route('GET', 'zivra_anime', (call) =>
    page(call, anime, (series) => ({
      zivra_anime_id: series.id,
      short_video_comp: seriesRecord(series, call),
      comp_type: named('type_text', series.kind),
    })),
  ),
  route('GET', 'zivra_view_china', (call) =>
    page(call, culture, (series) => ({
      zivra_view_china_id: series.id,
      short_video_comp: wholeSeries(series, call),
    })),
  ),
  route('GET', 'short_video_comp', (call) =>
    page(call, types[call.query.get('comp_type') ?? ''] ?? allSeries, (series) =>
      seriesRecord(series, call),
    ),
  ),
  route('GET', 'short_video_comp/:id', (call) => {
    const series = seriesById.get(Number(call.params.id));
    return series ? wholeSeries(series, call) : missing;
  }),
  route('GET', 'short_video/:id', (call) => {
    const found = episodeById.get(Number(call.params.id));
    return found ? episodeRecord(found.episode, found.series, call) : missing;
  }),
  route('PATCH', 'short_video/add_view_count/:id', ({ params }) =>
    episodeById.has(Number(params.id)) ? { success: true } : missing,
  ),
];
