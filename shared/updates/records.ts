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
} from '@/core/loading/read';
import { audioFields } from '@/shared/playback/records';

/** Where an audio of an update comes from, such as its album. */
const readSource = record({
  source_type: needed((value) => text()(value) || undefined),
  source_id: id(),
  ...inLanguages('title'),
  cover_image_url: text(),
});

const readAudio = record({
  ...audioFields,
  /** Updates may come without this; their audios are then heard in full. */
  can_listen: (value) => value !== false,
  /** Colour of its bar; anything but six hexadecimal digits counts as none. */
  background_color: (value) => {
    const color = text()(value);
    return /^#[0-9a-f]{6}$/i.test(color) ? color : undefined;
  },
  source: readSource,
});

const albumTitles = {
  chinese_title: text(),
  traditional_chinese_title: text(),
  english_title: text(),
};

/** The content that updates share, each kind in a list of its own. */
const sharedFields = {
  animations: list(record({ animation_id: id(), chinese_title: text(), cover: text() })),
  music_videos: list(
    record({
      music_video_id: id(),
      ...inLanguages('title'),
      cover: text(),
      music_video_class: record({ music_video_class_id: number() }),
    }),
  ),
  short_videos: list(
    record({
      cover: text(),
      comp: needed(record({ short_video_comp_id: id(), episode_index: number(0) })),
    }),
  ),
  images: list(record({ image_url: needed((value) => text()(value) || undefined) })),
  music_packages: list(
    record({ music_package_id: id(), ...inLanguages('title'), tolvane_image_url: text() }),
  ),
  scores: list(record({ score_id: id(), ...inLanguages('title'), cover: text() })),
  books: list(record({ book_id: id(), ...inLanguages('title'), cover_image_url: text() })),
  audios: list(readAudio),
  products: list(record({ product_id: id(), ...inLanguages('product_name'), cover: text() })),
  audio_dramas: list(
    record({ audio_drama_id: id(), ...inLanguages('title'), cover_image_url: text() }),
  ),
  articles: list(record({ article_id: id(), ...inLanguages('title'), square_cover: text() })),
  albums: list(
    record({ album_id: id(), ...albumTitles, cover_image_url: text(), album_type: number() }),
  ),
  themes: list(record({ theme_id: id(), title: text() })),
};

export const readUpdate = record({
  update_id: id(),
  profile: needed(
    record({
      ...personFields,
      user: needed(record({ username: text() })),
    }),
  ),
  /** A date-time text or milliseconds since 1970. */
  creation_time: maybe((value) => (typeof value === 'number' ? value : text()(value))),
  text: text(),
  text_eng: text(),
  in_favorites: flag(),
  favorite_count: number(0),
  ...sharedFields,
});

export type UpdateRecord = Read<typeof readUpdate>;
export type UpdateAudio = UpdateRecord['audios'][number];
export type SharedList = Exclude<keyof typeof sharedFields, 'images'>;
