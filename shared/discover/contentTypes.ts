import film from '@/assets/pictures/discover/film.svg';
import game from '@/assets/pictures/discover/game.svg';
import goods from '@/assets/pictures/discover/goods.svg';
import radio from '@/assets/pictures/discover/radio.svg';
import reading from '@/assets/pictures/discover/reading.svg';
import series from '@/assets/pictures/discover/series.svg';
import wechat from '@/assets/pictures/services/wechat.svg';
import type { ImageSource } from '@/core/kit/images';
import { localized } from '@/core/state/language';
import type { Language } from '@/core/state/records';

/** The forms that a story can take, in the order in which they are shown. */
export const EXPRESSION_ORDER = [
  'reading',
  'audiodramacomp',
  'shortvideocomp',
  'musicvideo',
  'game',
  'product',
  'miniprogram',
] as const;

type Expression = (typeof EXPRESSION_ORDER)[number];

/** The form that each type of content belongs to. */
export const CONTENT_TYPE_TO_EXPRESSION: Readonly<Record<string, Expression>> = {
  article: 'reading',
  book: 'reading',
  bookcomp: 'reading',
  audiodramacomp: 'audiodramacomp',
  shortvideocomp: 'shortvideocomp',
  musicvideo: 'musicvideo',
  game: 'game',
  product: 'product',
  miniprogram: 'miniprogram',
};

interface ContentTypeMeta {
  key: Expression;
  label: string;
  label_cht: string;
  label_eng: string;
  short_label: string;
  short_label_cht: string;
  short_label_eng: string;
  icon: ImageSource;
  /** The content types that the form gathers, if it isn't just the one of its own name. */
  source_types?: readonly string[];
}

type Labels = readonly [chs: string, cht: string, eng: string];

const meta = (
  key: Expression,
  [label, label_cht, label_eng]: Labels,
  [short_label, short_label_cht, short_label_eng]: Labels,
  icon: ImageSource,
): ContentTypeMeta => ({
  key,
  label,
  label_cht,
  label_eng,
  short_label,
  short_label_cht,
  short_label_eng,
  icon,
});

export const CONTENT_TYPE_META: Readonly<Record<Expression, ContentTypeMeta>> = {
  reading: {
    ...meta('reading', ['读物', '讀物', 'Reading'], ['岚栖读物', '嵐棲讀物', 'Reading'], reading),
    source_types: ['article', 'book', 'bookcomp'],
  },
  audiodramacomp: meta(
    'audiodramacomp',
    ['有声', '有聲', 'Audio'],
    ['岚栖有声', '嵐棲有聲', 'zivraRadio'],
    radio,
  ),
  shortvideocomp: meta(
    'shortvideocomp',
    ['剧集', '劇集', 'Series'],
    ['岚看剧集', '岚看劇集', 'Series'],
    series,
  ),
  musicvideo: meta('musicvideo', ['影片', '影片', 'Film'], ['岚看影片', '岚看影片', 'Film'], film),
  game: meta('game', ['游戏', '遊戲', 'Game'], ['岚玩游戏', '岚玩遊戲', 'Game'], game),
  product: meta(
    'product',
    ['美物', '美物', 'Goods'],
    ['岚铺美物', '嵐鋪美物', 'Shop Goods'],
    goods,
  ),
  miniprogram: meta(
    'miniprogram',
    ['小程序', '小程序', 'Mini Program'],
    ['小程序', '小程序', 'Mini Program'],
    wechat,
  ),
};

const own = <Value>(table: Readonly<Record<string, Value>>, key: string): Value | undefined =>
  Object.hasOwn(table, key) ? table[key] : undefined;

/** The form of a content type. An unknown type is a form of its own. */
export const resolveExpressionKey = (type: string) => own(CONTENT_TYPE_TO_EXPRESSION, type) ?? type;

const metaOf = (type: string) =>
  own<ContentTypeMeta>(CONTENT_TYPE_META, resolveExpressionKey(type));

export const sourceTypesOf = (type: string): readonly string[] =>
  metaOf(type)?.source_types ?? [resolveExpressionKey(type)];

export const getContentTypeLabel = (type: string, language: Language) =>
  localized(metaOf(type), 'label', language) || type;

export const getContentTypeShortLabel = (type: string, language: Language) =>
  localized(metaOf(type), 'short_label', language);

/** @public */
export const getContentTypeIcon = (type: string) => metaOf(type)?.icon ?? game;
