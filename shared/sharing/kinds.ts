/** A fact that a link can have in its query. */
type LinkFact =
  'from' | 'system' | 'type' | 'videoType' | 'id' | 'source' | 'source_id' | 'time' | 'uid';

/** How a link starts after the site's origin, and the facts in its query, in order. */
type LinkForm = readonly [start: '/' | '/#/', ...facts: LinkFact[]];

/** Name of a field that has translations beside it, or the names of all three. */
type Fields = string | readonly [chs: string, cht: string, eng: string];

export interface SharedKind {
  /** The kind's name in links. */
  type: string;
  idField: string;
  /** Field with the number of the shared part, which links add to their path. */
  partField?: string;
  /**
   * Folders of its pages on the mobile site, if they aren't under the kind's name. Links may use
   * any of them.
   */
  folders?: readonly string[];
  /** Field that chooses a record's folder; without it the first one is used. */
  folderField?: string;
  title: Fields;
  description: Fields;
  /** Replaces a description that isn't translated by the simplified one, as all do with titles. */
  fallsBack?: true;
  picture: string;
  /** Field with a different picture for QQ. */
  qqPicture?: string;
  /**
   * Adds the time to the picture's address, as WeChat would otherwise show the one it kept of an
   * earlier share.
   */
  renewsPicture?: boolean;
  /** Form of the links that are sent to friends, copied, and shown as a code on tablets. */
  sent?: LinkForm;
  copied?: LinkForm;
  code?: LinkForm;
  /** True when a scanned link to the download page opens the content that it names. */
  isOpened?: boolean;
  /** True when the scanner knows the kind's own links, and not only those to the download page. */
  isScanned?: boolean;
}

const sent: LinkForm = ['/#/', 'from', 'type', 'id', 'time', 'uid'];
const copied: LinkForm = ['/'];
const fromHeader: LinkForm = ['/', 'from', 'id', 'time', 'uid'];
const fromMenu: LinkForm = ['/', 'from', 'type', 'id', 'time', 'uid'];
const fromTablet: LinkForm = ['/', 'from', 'system', 'id', 'time', 'uid'];

export const usualForms = { sent, copied, code: fromHeader };

/** All kinds of content that can be shared, with their links and cards. */
export const kinds = {
  album: {
    type: 'album',
    idField: 'album_id',
    folders: ['our_works/ost_albums', 'our_works/original_albums', 'our_works/request_albums'],
    folderField: 'album_type',
    title: ['chinese_title', 'traditional_chinese_title', 'english_title'],
    description: 'introduction',
    picture: 'cover_image_url',
    code: ['/#/', 'from', 'system', 'id', 'time', 'uid'],
    isOpened: true,
    isScanned: true,
  },
  musicPackage: {
    type: 'music_package',
    idField: 'music_package_id',
    folders: ['music_package', 'our_works/music_package'],
    title: 'title',
    description: 'description',
    picture: 'cover_image_url',
    code: fromTablet,
    isOpened: true,
    isScanned: true,
  },
  score: {
    type: 'score',
    idField: 'score_id',
    title: 'title',
    description: 'description',
    picture: 'square_cover',
    code: fromTablet,
    isOpened: true,
    isScanned: true,
  },
  book: {
    type: 'book',
    idField: 'book_id',
    title: 'title',
    description: 'description',
    fallsBack: true,
    picture: 'square_cover_image_url',
    code: fromTablet,
  },
  article: {
    type: 'article',
    idField: 'article_id',
    title: 'title',
    description: 'introduction',
    fallsBack: true,
    picture: 'square_cover',
    code: fromMenu,
    isOpened: true,
  },
  animation: {
    type: 'animation',
    idField: 'animation_id',
    title: ['chinese_title', 'traditional_chinese_title', 'english_title'],
    description: 'introduction',
    fallsBack: true,
    picture: 'square_cover',
    code: fromMenu,
  },
  musicVideo: {
    type: 'music_video',
    idField: 'music_video_id',
    title: 'title',
    description: 'description',
    fallsBack: true,
    picture: 'square_cover',
    code: sent,
    isOpened: true,
  },
  portraitMusicVideo: {
    type: 'music_video',
    idField: 'music_video_id',
    title: 'title',
    description: 'description',
    picture: 'square_cover',
    sent: ['/#/', 'from', 'type', 'videoType', 'id', 'time', 'uid'],
    copied: ['/', 'videoType'],
    code: ['/', 'videoType'],
  },
  audioDrama: {
    type: 'audio_drama_comp',
    idField: 'audio_drama_comp_id',
    title: 'title',
    description: 'introduction',
    fallsBack: true,
    picture: 'cover_image_url',
    code: copied,
  },
  theme: {
    type: 'theme',
    idField: 'theme_id',
    title: 'title',
    description: 'description',
    fallsBack: true,
    picture: 'cover_image_url',
    renewsPicture: true,
    isOpened: true,
  },
  /** One episode of a series or a film, as `episodes.ts` puts it together. */
  shortVideo: {
    type: 'short_video_comp',
    idField: 'short_video_comp_id',
    partField: 'short_video_id',
    title: 'title',
    description: 'description',
    fallsBack: true,
    picture: 'cover',
    qqPicture: 'episode_cover',
  },
  film: {
    type: 'zivra_movie',
    idField: 'zivra_movie_id',
    partField: 'episode',
    title: 'title',
    description: 'description',
    fallsBack: true,
    picture: 'cover',
    qqPicture: 'episode_cover',
  },
  /** One entry of the playlist. */
  audio: {
    type: 'audio',
    idField: 'audio_id',
    title: 'title',
    description: 'album',
    fallsBack: true,
    picture: 'artwork',
    sent: ['/#/', 'from', 'type', 'id', 'time', 'uid', 'source', 'source_id'],
    copied: ['/', 'source', 'source_id'],
    code: ['/#/', 'from', 'type', 'id', 'source', 'source_id', 'time', 'uid'],
  },
} satisfies Record<string, SharedKind>;

export type ContentKind = keyof typeof kinds;

export const foldersOf = ({ folders, type }: SharedKind) => folders ?? [type];

/** The site's page where one can download the app. */
export const downloadPath = '/download/app';
