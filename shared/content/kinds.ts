interface KindRow {
  /** Name of the field that holds the id in records of this kind. */
  id?: string;
  /** Names of the fields with the titles, when these aren't `title`, `title_cht` and `title_eng`. */
  titles?: readonly [chs: string, cht: string, eng: string];
  /** All names by which servers call the kind. */
  names?: readonly string[];
}

/** Every kind of content that has a page of its own; `pages.ts` names the pages. */
export const kinds = {
  album: { id: 'album_id', names: ['Album', 'album', 'AlbumDisk', 'AlbumMaster'] },
  musicPackage: { id: 'music_package_id', names: ['MusicPackage', 'music_package'] },
  /** Shown by tablets alone, which call it a music package. */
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
  /** A music video that covers a tablet's top bar too. On phones there is no difference. */
  fullScreenMusicVideo: {
    id: 'music_video_id',
    names: ['MusicVideo', 'music_video', 'musicvideo'],
  },
  portraitMusicVideo: { id: 'music_video_id' },
  /** Short videos that belong together. Those with `orientation` 1 open as `portraitSeries`. */
  series: { id: 'short_video_comp_id', names: ['LandscapeShortVideoComp', 'shortvideocomp'] },
  portraitSeries: { id: 'short_video_comp_id', names: ['ShortVideoComp'] },
  /** Products with certain keys open as one of the three kinds below. */
  product: {
    id: 'product_id',
    titles: ['product_name', 'product_name_cht', 'product_name_eng'],
    names: ['Product', 'product'],
  },
  membership: { names: ['VIP'] },
  tolvane: { names: ['Tolvane'] },
  blindBox: { names: ['BlindBox'] },
  /** An entry of the discover page. */
  story: { id: 'influential_property_id' },
} as const satisfies Record<string, KindRow>;

export type ContentKind = keyof typeof kinds;

type IdField<Kind extends ContentKind> = (typeof kinds)[Kind] extends {
  id: infer Field extends string;
}
  ? Field
  : never;

/** Optional fields of a record that change which page opens, or what it shows at once. */
export interface ContentDetails {
  title?: string;
  title_cht?: string;
  title_eng?: string;
  album_type?: number;
  product_key?: string;
  /** 1 is portrait. */
  orientation?: number;
  /** Position of the video that a series opens on, from zero. */
  episode_index?: number;
}

/** Any record that has the content's id. Nothing opens when the id is undefined. */
export type ContentRecord<Kind extends ContentKind> = Record<IdField<Kind>, number | undefined> &
  ContentDetails;

export const kindNamed = (name: string): ContentKind | undefined =>
  (Object.keys(kinds) as ContentKind[]).find((kind) =>
    (kinds[kind] as KindRow).names?.includes(name),
  );

const usualTitles = ['title', 'title_cht', 'title_eng'] as const;

/** Reads the parameters for the page of a record. */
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
