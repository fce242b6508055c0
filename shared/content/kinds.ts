interface KindRow {
  /** Where its records hold their id. */
  id?: string;
  /** Where they hold their titles, if not in `title`, `title_cht` and `title_eng`. */
  titles?: readonly [chs: string, cht: string, eng: string];
  /** What servers call it. */
  names?: readonly string[];
}

/** Everything that has a page to open, whichever list, feed or search it stands in. */
export const kinds = {
  album: { id: 'album_id', names: ['Album', 'album', 'AlbumDisk', 'AlbumMaster'] },
  musicPackage: { id: 'music_package_id', names: ['MusicPackage', 'music_package'] },
  /** A music package of the tablet's home page. */
  smartLabel: { id: 'smart_label_id', names: ['SmartLabel'] },
  audioDrama: {
    id: 'audio_drama_comp_id',
    names: ['AudioDrama', 'audio_drama', 'audio_drama_comp', 'audiodramacomp'],
  },
  score: { id: 'score_id', names: ['Score', 'score'] },
  book: { id: 'book_id', names: ['Book', 'book'] },
  article: { id: 'article_id', names: ['Article', 'article'] },
  theme: { id: 'theme_id', names: ['Theme', 'theme'] },
  animation: {
    id: 'animation_id',
    titles: ['chinese_title', 'traditional_chinese_title', 'english_title'],
    names: ['Animation', 'animation'],
  },
  musicVideo: { id: 'music_video_id' },
  /** The same over everything, where a tablet would show it below the bar of its sections. */
  fullScreenMusicVideo: {
    id: 'music_video_id',
    names: ['MusicVideo', 'music_video', 'musicvideo'],
  },
  portraitMusicVideo: { id: 'music_video_id' },
  /** Short videos that belong together. With `orientation` 1 it is a portrait series. */
  series: { id: 'short_video_comp_id', names: ['LandscapeShortVideoComp', 'shortvideocomp'] },
  portraitSeries: { id: 'short_video_comp_id', names: ['ShortVideoComp'] },
  /** Goods. Three of them have a page of their own kind, by their `product_key`. */
  product: {
    id: 'product_id',
    titles: ['product_name', 'product_name_cht', 'product_name_eng'],
    names: ['Product', 'product'],
  },
  membership: { names: ['VIP'] },
  tolvane: { names: ['Tolvane'] },
  blindBox: { names: ['BlindBox'] },
  /** What the discover page lists. */
  story: { id: 'influential_property_id' },
} as const satisfies Record<string, KindRow>;

export type ContentKind = keyof typeof kinds;

type IdField<Kind extends ContentKind> = (typeof kinds)[Kind] extends {
  id: infer Field extends string;
}
  ? Field
  : never;

/** What else opening reads of a record, where it has it. */
export interface ContentDetails {
  title?: string;
  title_cht?: string;
  title_eng?: string;
  album_type?: number;
  /** Some goods have a page of their own kind. */
  product_key?: string;
  /** 1: portrait. */
  orientation?: number;
  /** The video that a series opens on, from zero. */
  episode_index?: number;
}

/** Any record will do that has the content's id. Without a value there is nothing to open. */
export type ContentRecord<Kind extends ContentKind> = Record<IdField<Kind>, number | undefined> &
  ContentDetails;

export const kindNamed = (name: string): ContentKind | undefined =>
  (Object.keys(kinds) as ContentKind[]).find((kind) =>
    (kinds[kind] as KindRow).names?.includes(name),
  );

const usualTitles = ['title', 'title_cht', 'title_eng'] as const;

/** The parameters that pages take from a record. */
export function paramsOf(kind: ContentKind, record: object) {
  const fields = record as Record<string, string | number | undefined>;
  const { id, titles = usualTitles }: KindRow = kinds[kind];
  const [title, title_cht, title_eng] = titles.map((field) => fields[field] || undefined);
  return {
    id: id && fields[id],
    title,
    title_cht,
    title_eng,
    albumType: fields.album_type,
    initPage: fields.episode_index ?? 0,
  };
}
