import { personFields } from '@/core/loading/person';
import {
  flag,
  id,
  inLanguages,
  list,
  maybe,
  needed,
  number,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/loading/read';

const titles = {
  chinese_title: text(),
  traditional_chinese_title: text(),
  english_title: text(),
};

const common = {
  ...titles,
  animation_id: id(),
  cover: text(),
  square_cover: maybe(text()),
  /** The album with the animation's soundtrack. */
  ost: maybe(record({ ...titles, album_id: id(), album_type: number(0), album_image_url: text() })),
};

/** An animation in the list of all. */
export const readListed = record({
  ...common,
  ...inLanguages('copyright_information'),
  ...inLanguages('creative_information'),
  release_year: text(),
  has_images: flag(),
});
export type ListedAnimation = Read<typeof readListed>;

/** Somebody in the hall, with the number of their seat, counted row by row from 0. */
const readViewer = record({ index: needed(number()), photo: personFields.photo });
export type ViewerRecord = Read<typeof readViewer>;

/** A list without which the record is of no use. */
const given =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value) =>
    Array.isArray(value) ? list(read)(value) : undefined;

export const readHall = record({ viewers: needed(given(readViewer)) });

const readPart = record({
  ...inLanguages('part_name'),
  cover: text(),
  can_view: flag(),
  /** 0 means that the film is watched with the device on its side. */
  fullscreen_orientation: number(1),
  video: maybe(record({ video_url: text() })),
});
/** @public */
export type AnimationPartRecord = Read<typeof readPart>;

const readCredit = record({
  ...inLanguages('display_name'),
  ...inLanguages('identity'),
  show_avatar: flag(),
  /** Missing for people who have no page of their own. */
  profile: maybe(record({ username: text(), photo: personFields.photo })),
});

export const readAnimation = record({
  ...common,
  ...inLanguages('introduction'),
  ...inLanguages('custom_album_label'),
  ...inLanguages('admire_tip_text'),
  /** 1 is unlocked by a membership, 2 by a purchase that this version doesn't know. */
  unlock_mode: number(0),
  in_favorites: flag(),
  admire_enabled: flag(),
  staff: list(record({ ...inLanguages('group_name'), staff_profiles: list(readCredit) })),
  animation_parts: needed(given(readPart)),
});
export type AnimationRecord = Read<typeof readAnimation>;
