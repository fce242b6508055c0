import { settings } from '@/core/device/settings';
import { getLayout, type Layout } from '@/core/state';
import { localized, textsFor, type TextRow } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import { openSeason } from '@/shared/content/openSeason';
import type { SharedList, UpdateRecord } from './records';

/** How a piece of content looks in an update. */
export interface Card {
  id: number;
  cover: string;
  title: string;
  /** The shape of its picture. */
  form: Form;
  /** Pictures of films carry a play sign. */
  isFilm?: boolean;
  open: () => void;
}

export type Form = 'wide' | 'poster' | 'upright' | 'label' | 'page';

interface SharedKind<Item> {
  /** What the update is called when it shares this kind alone. */
  label: TextRow;
  /** The same in tablets' traditional Chinese, where that differs. */
  tabletLabel?: string;
  onlyPhones?: boolean;
  /** Kinds with a caption stand in rows, the others show a picture alone. */
  caption?: TextRow;
  card: (item: Item, language: Language) => Omit<Card, 'form'> & { form?: Form };
}

export type CardKind = Exclude<SharedList, 'audios'>;

type Kinds = { [List in CardKind]: SharedKind<UpdateRecord[List][number]> };

/** The kinds of content in the order in which an update shows them. Audios are played in place. */
export const kinds: Kinds = {
  animations: {
    label: ['分享了动画', '分享了動畫', 'shared an animation'],
    onlyPhones: true,
    card: (item) => ({
      id: item.animation_id,
      form: 'poster',
      isFilm: true,
      cover: item.cover,
      title: item.chinese_title,
      open: () => openContent('animation', item),
    }),
  },
  music_videos: {
    label: ['分享了视频', '分享了視訊', 'shared a video'],
    tabletLabel: '分享了視頻',
    card: (item, language) => ({
      id: item.music_video_id,
      form: isUpright(item) ? 'upright' : 'wide',
      isFilm: true,
      cover: item.cover,
      title: localized(item, 'title', language),
      open: () => openContent(isUpright(item) ? 'portraitMusicVideo' : 'musicVideo', item),
    }),
  },
  short_videos: {
    label: ['分享了视频', '分享了視訊', 'shared a video'],
    onlyPhones: true,
    card: ({ cover, comp }) => ({
      id: comp.short_video_comp_id,
      form: 'upright',
      isFilm: true,
      cover,
      title: '',
      open: () => openContent('portraitSeries', comp),
    }),
  },
  music_packages: {
    label: ['分享了音乐包', '分享了音樂包', 'shared a music package'],
    card: (item, language) => ({
      id: item.music_package_id,
      form: 'label',
      cover: item.tolvane_image_url,
      title: localized(item, 'title', language),
      open: () => openContent('musicPackage', item),
    }),
  },
  scores: {
    label: ['分享了琴谱', '分享了琴譜', 'shared a score'],
    card: (item, language) => ({
      id: item.score_id,
      form: 'page',
      cover: item.cover,
      title: localized(item, 'title', language),
      open: () => openContent('score', item),
    }),
  },
  books: {
    label: ['分享了文集', '分享了文集', 'shared a book'],
    card: (item, language) => ({
      id: item.book_id,
      form: 'page',
      cover: item.cover_image_url,
      title: localized(item, 'title', language),
      open: () => openContent('book', item),
    }),
  },
  products: {
    // Products never name an update.
    label: ['', ''],
    onlyPhones: true,
    caption: ['产品', '產品', 'Product'],
    card: (item, language) => ({
      id: item.product_id,
      cover: item.cover,
      title: localized(item, 'product_name', language),
      open: () => openContent('product', item),
    }),
  },
  audio_dramas: {
    label: ['分享了短有声', '分享了短有聲', 'shared a audio drama'],
    onlyPhones: true,
    caption: ['短有声', '短有聲', 'Audio Drama'],
    card: (item, language) => ({
      id: item.audio_drama_id,
      cover: item.cover_image_url,
      title: localized(item, 'title', language),
      open: () => void openSeason({ ...item, id: item.audio_drama_id }),
    }),
  },
  articles: {
    label: ['分享了文章', '分享了文章', 'shared an article'],
    caption: ['文章', '文章', 'Article'],
    card: (item, language) => ({
      id: item.article_id,
      cover: item.square_cover,
      title: localized(item, 'title', language),
      open: () => openContent('article', item),
    }),
  },
  albums: {
    label: ['分享了专辑', '分享了專輯', 'shared an album'],
    caption: ['专辑', '專輯', 'Album'],
    card: (item, language) => ({
      id: item.album_id,
      cover: item.cover_image_url,
      title: albumTitle(item, language),
      open: () => openContent('album', item),
    }),
  },
  themes: {
    label: ['分享了创作页', '分享了創作頁', 'shared workhub'],
    caption: ['创作页', '創作頁', 'Workhub'],
    card: (item) => ({
      id: item.theme_id,
      cover: settings.emptyCoverUrl,
      title: item.title,
      open: () => openContent('theme', item),
    }),
  },
};

/** The cards of one kind, as the layout shows them. */
export function cardsOf<List extends CardKind>(
  update: UpdateRecord,
  list: List,
  language: Language,
): Card[] {
  const { card } = kinds[list] as SharedKind<UpdateRecord[List][number]>;
  const items: readonly UpdateRecord[List][number][] = update[list];
  return items.map((item) => ({ form: 'page', ...card(item, language) }));
}

/** Music videos of this class stand upright; tablets show all of them wide. */
const UPRIGHT_CLASS = 6;

const isUpright = ({ music_video_class }: UpdateRecord['music_videos'][number]) =>
  getLayout() === 'phone' && music_video_class?.music_video_class_id === UPRIGHT_CLASS;

const audios: Pick<SharedKind<never>, 'label' | 'tabletLabel' | 'onlyPhones'> = {
  label: ['分享了音乐', '分享了音樂', 'shared a music'],
};

const several: typeof audios = {
  label: ['发布了动态', '發布了動態', 'posted a update'],
  tabletLabel: '發佈了動態',
};

/** What the poster did: shared one kind of content, or posted an update. */
export function getUpdateType(update: UpdateRecord, language: Language, layout: Layout): string {
  const counted = Object.entries({ ...kinds, audios }).filter(
    ([list, { onlyPhones }]) =>
      list !== 'products' &&
      update[list as SharedList].length > 0 &&
      !(onlyPhones && layout === 'tablet'),
  );
  const { label, tabletLabel } = counted.length === 1 ? counted[0]![1] : several;
  if (layout === 'tablet' && language === 'CHT' && tabletLabel) return tabletLabel;
  return textsFor({ label }, language).label;
}
