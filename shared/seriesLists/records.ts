import { inLanguages, maybe, needed, record, type Read } from '@/core/loading/read';
import { readShortVideoComp } from '@/shared/shortVideos/records';

export const readAnime = record({
  short_video_comp: needed(readShortVideoComp),
  /** Kind of the series. */
  comp_type: maybe(record({ ...inLanguages('type_text') })),
});
/** @public */
export type ZivraAnimeRecord = Read<typeof readAnime>;

export const readCulture = record({ short_video_comp: needed(readShortVideoComp) });
export type ZivraViewChinaRecord = Read<typeof readCulture>;

export const idOf = ({ short_video_comp }: ZivraViewChinaRecord) =>
  short_video_comp.short_video_comp_id;
