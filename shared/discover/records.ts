import { isRecord } from '@/core/isRecord';
import {
  id,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/loading/read';

const titleFields = { title: text(), title_cht: text(), title_eng: text() };

/** The page that an entry opens, if it doesn't stand for a story. */
const namedPage = { mode_type: number(), screen_name: maybe(text()) };

const readLinkedBook = record({
  ...titleFields,
  book_id: number(),
  cover_image_url: maybe(text()),
  index: number(0),
});

const readContent = record({
  ...titleFields,
  ...namedPage,
  influential_property_content_id: number(),
  content_type: needed((value) => text()(value) || undefined),
  object_id: number(),
  cover: maybe(text()),
  /** Position within its group. */
  index: number(0),
  /** The linked content. */
  content_object: maybe(
    record({
      ...namedPage,
      /** 1 is an upright series, everything else counts as 0. */
      orientation: (value: unknown) => (value === 1 ? 1 : 0),
      short_video_comp_id: number(),
      comp_id: number(),
      cover_image_url: maybe(text()),
      books: list(readLinkedBook),
    }),
  ),
});
export type IpContentReply = Read<typeof readContent>;

const ipFields = {
  ...namedPage,
  influential_property_id: id(),
  name: text(),
  name_cht: text(),
  name_eng: text(),
  slogan: text(),
  slogan_cht: text(),
  slogan_eng: text(),
  cover: maybe(text()),
  cover_for_pad: maybe(text()),
};

/** A story that lives in music, books, plays and more; or a page of the app, when its mode is 1. */
export const readIp = record(ipFields);
export type IpRecord = Read<typeof readIp>;

const readWhole = record({
  ...ipFields,
  description: text(),
  description_cht: text(),
  description_eng: text(),
  /** The album from which the story grew. */
  album: maybe(
    record({
      album_id: number(),
      chinese_title: text(),
      traditional_chinese_title: text(),
      english_title: text(),
      album_image_url: maybe(text()),
      cover_image_url: maybe(text()),
    }),
  ),
  /** The types of its contents in their order. */
  content_types: list(text()),
  contents: list(readContent),
});
export type IpReply = Read<typeof readWhole>;

/** A reply whose contents aren't a list is of no use. */
export const readIpReply: Reader<IpReply> = (value) =>
  isRecord(value) && Array.isArray(value.contents ?? []) ? readWhole(value) : undefined;

export interface ContentBook {
  book_id: number;
  cover: string | null;
  title: string;
  title_cht: string;
  title_eng: string;
  index: number;
}

export interface IpContentRecord extends IpContentReply {
  books: ContentBook[];
}

export interface IpDetailRecord extends Omit<IpReply, 'contents'> {
  /** The contents by their forms, see `CONTENT_TYPE_META`. */
  contents: Record<string, IpContentRecord[]>;
}
