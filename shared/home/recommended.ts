import {
  flag,
  inLanguages,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
} from '@/core/loading/read';
import type { Request } from '@/core/server/request';

/** An item that the server recommends; what `content_object` holds depends on the section. */
const readRecommend = record({
  ...inLanguages('title'),
  subtitle: maybe(text()),
  subtitle_cht: maybe(text()),
  english_title: maybe(text()),
  cover_image_url: text(),
  copyright_information: maybe(text()),
  copyright_information_cht: maybe(text()),
  copyright: maybe(text()),
  copyright_cht: maybe(text()),
  release_date: maybe(text()),
  is_new: maybe(flag()),
  content_object: maybe(
    record({
      smart_label_id: number(),
      album_id: number(),
      album_type: number(),
      product_id: number(),
      ...inLanguages('product_name', maybe(text())),
      slogan: maybe(text()),
      slogan_cht: maybe(text()),
    }),
  ),
});
export type RecommendContentRecord = Read<typeof readRecommend>;

const sections = {
  smart_label: list(readRecommend),
  ost_album: list(readRecommend),
  original_album: list(readRecommend),
  product: list(readRecommend),
};
export type SectionKey = keyof typeof sections;

/** Asks for a new batch of every section, or of the one that is named. */
export const recommendsRequest = (...section: [SectionKey] | []): Request => ({
  path: ['recommend_content', ...section],
});

const readSections = record(sections);
export const readRecommends = record({ data: needed((value) => readSections(value ?? {})) });
export const readSection = record({ data: list(readRecommend) });
