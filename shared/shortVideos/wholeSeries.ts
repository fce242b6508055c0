import { info } from '@/core/device/info';
import { isRecord } from '@/core/isRecord';
import type { Fields, Reader } from '@/core/loading/read';
import { playable } from '@/shared/video/playable';
import { readShortVideoComp, type ShortVideoCompRecord, type ShortVideoRecord } from './records';

/** Fields that count as missing when they are empty. */
const filled = [
  'title',
  'title_cht',
  'title_eng',
  'description',
  'description_cht',
  'description_eng',
  'duration',
  'audition_url',
];
const given = ['audition_offset', 'audition_duration', 'unlock_mode'];
/** Fields for which the value in `video` comes first. */
const streams = ['video_url_for_pad', 'video_url'];

/**
 * Brings an episode into its usual form: for tablets the stream, the texts and the lock are
 * sometimes in its `video`.
 */
export function normalizeEpisode(episode: unknown): unknown {
  if (!isRecord(episode) || !isRecord(episode.video)) return episode;
  const { video } = episode;
  const lacking = [
    ...filled.filter((name) => !episode[name]),
    ...given.filter((name) => episode[name] === undefined || episode[name] === null),
    ...streams.filter((name) => video[name]),
  ];
  const found = Object.fromEntries(lacking.map((name) => [name, video[name]]));
  return { ...episode, ...found };
}

const normalize = (series: Fields): Fields => ({
  ...series,
  short_videos: Array.isArray(series.short_videos) ? series.short_videos.map(normalizeEpisode) : [],
});

/** A series with its episodes; without any there is nothing to watch. */
export const readWholeSeries: Reader<ShortVideoCompRecord> = (reply) => {
  const isDeep = info.layout === 'tablet' && isRecord(reply);
  const series = readShortVideoComp(isDeep ? normalize(reply) : reply);
  return series && series.short_videos.length > 0 ? series : undefined;
};

/** Turns a music video into a series of one episode. */
export function adaptMusicVideoToComp(reply: unknown): unknown {
  if (!isRecord(reply)) return { short_videos: [] };
  const { music_video_id: id, ost, album } = reply;
  const episode = { ...reply, short_video_id: id };
  return { ...reply, short_video_comp_id: id, album: ost || album, short_videos: [episode] };
}

export const readMusicVideoAsSeries: Reader<ShortVideoCompRecord> = (reply) =>
  readWholeSeries(adaptMusicVideoToComp(reply));

/** An index within the list. A link may name an episode that doesn't exist any more. */
export const placeWithin = (place: number, { length }: readonly unknown[]) =>
  Math.max(0, Math.min(place, length - 1));

type Streams = Pick<ShortVideoRecord, 'video_url' | 'video_url_eng' | 'video_url_for_pad'>;

/** Streams of an episode in the order of the languages; '' for a language without one. */
export function streamsOf({ video_url, video_url_eng, video_url_for_pad }: Streams) {
  if (info.layout === 'phone') return [video_url, video_url_eng] as const;
  return [playable(video_url_for_pad || video_url), video_url_eng] as const;
}
