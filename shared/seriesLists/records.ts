import {
  id,
  inLanguages,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';
import { readShortVideoComp } from '@/shared/shortVideos/records';

export const readAnime = record({
  short_video_comp: needed(readShortVideoComp),
  /** Kind of the series. */
  comp_type: maybe(record({ ...inLanguages('type_text') })),
});
/** @public */
export type ZivraAnimeRecord = Read<typeof readAnime>;

/** A video in the list, which opens by its place in the series and may come without its id. */
const readVideo = record({
  ...inLanguages('title'),
  ...inLanguages('short_title', maybe(text())),
  cover: text(),
});

export const readCulture = record({
  short_video_comp: needed(
    record({
      ...inLanguages('title'),
      short_video_comp_id: id(),
      orientation: number(0),
      short_videos: list(readVideo),
    }),
  ),
});
export type ZivraViewChinaRecord = Read<typeof readCulture>;

export const idOf = ({ short_video_comp }: ZivraViewChinaRecord) =>
  short_video_comp.short_video_comp_id;
