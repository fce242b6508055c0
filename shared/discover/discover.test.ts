import { beforeEach, describe, expect, it, test } from 'vitest';
import { openState } from '@/core/state';
import {
  CONTENT_TYPE_META,
  EXPRESSION_ORDER,
  getContentTypeLabel,
  getContentTypeShortLabel,
} from './contentTypes';
import { readIpDetail } from './normalize';
import { readIp } from './records';
import {
  getAlbumTitle,
  getContentTypeKeys,
  getContentTypePreviewCovers,
  getTypeContents,
  isListed,
  isOpen,
} from './rules';

beforeEach(() => openState('phone'));

const detail = (fields: object) => readIpDetail({ influential_property_id: 1, ...fields })!;
const all = { chat_yinyin_visible: true, zivra_game_visible: true };
const none = { chat_yinyin_visible: false, zivra_game_visible: false };

/** The page that a story's only content opens. */
const leadsTo = (content: object) => {
  const ip = detail({ contents: [{ object_id: 5, title: 'a', ...content }] });
  const { navigation } = getTypeContents(ip, ip.content_types[0]!)[0]!;
  return navigation && { [navigation.screen]: navigation.params };
};
const titles = { title: 'a', title_cht: '', title_eng: '' };
const books = [
  { book_id: 3, title: 'late', index: 2 },
  { title: 'lost' },
  { book_id: 2, title: 'early', index: 1 },
];

test.each([
  ['article', {}, { Article: { id: 5 } }],
  ['book', {}, { Book: { id: 5, ...titles } }],
  ['bookcomp', { content_object: { books } }, { Book: { id: 3, ...titles, title: 'late' } }],
  ['bookcomp', { content_object: { books: books.slice(1) } }, null],
  ['bookcomp', { content_object: { books: [] } }, null],
  ['audiodramacomp', {}, { AudioDrama: { id: 5 } }],
  ['musicvideo', {}, { MusicVideo: { id: 5, ...titles } }],
  ['product', {}, { Product: { id: 5 } }],
  ['game', {}, { GameHall: { id: 5 } }],
  [
    'shortvideocomp',
    { content_object: { orientation: 1 } },
    { PortraitShortVideoComp: { id: 5, initPage: 0 } },
  ],
  [
    'shortvideocomp',
    { content_object: { orientation: '1' } },
    { LandscapeShortVideoComp: { id: 5, initPage: 0, ...titles } },
  ],
  ['miniprogram', { mode_type: '1', screen_name: 'MusicCards' }, { MusicCards: {} }],
  [
    'miniprogram',
    { content_object: { mode_type: 1, screen_name: 'MusicCards' } },
    { MusicCards: {} },
  ],
  [
    'miniprogram',
    { mode_type: 0, content_object: { mode_type: 1, screen_name: 'MusicCards' } },
    { NeedAppUpgrade: {} },
  ],
  ['miniprogram', { mode_type: 1 }, { NeedAppUpgrade: {} }],
  ['opera', {}, null],
  ['constructor', {}, null],
])('a content of the type %s with %j leads to %j', (content_type, more, expected) => {
  expect(leadsTo({ content_type, ...more })).toEqual(expected);
});

test('tablets open a series by its own id, and articles with their titles', async () => {
  await openState('tablet');
  const content_object = { comp_id: 7 };
  expect(leadsTo({ content_type: 'shortvideocomp', content_object })).toMatchObject({
    LandscapeShortVideoComp: { id: 7 },
  });
  expect(leadsTo({ content_type: 'article' })).toEqual({ Article: { id: 5, ...titles } });
});

describe('the contents of a story', () => {
  const of = (content_type: string, index?: number, id = 0) => ({
    content_type,
    index,
    object_id: id,
  });

  it('stand in groups, in the order of the reply', () => {
    const ip = detail({
      content_types: ['book', 'product', 'musicvideo'],
      contents: [of('musicvideo'), of('article'), of('game'), of(''), null],
    });
    expect(getContentTypeKeys(ip, all)).toEqual(['reading', 'musicvideo', 'game']);
    expect(getContentTypeKeys(ip, none)).toEqual(['reading', 'musicvideo']);
  });

  it('follow their places within a group', () => {
    const ip = detail({
      contents: [of('book', 2, 1), of('article', 2, 2), of('book', undefined, 3)],
    });
    expect(getTypeContents(ip, 'book').map(({ object_id }) => object_id)).toEqual([3, 1, 2]);
  });

  it('hold the books that can be opened, in their order', () => {
    const ip = detail({ contents: [{ ...of('bookcomp'), content_object: { books } }] });
    const [content] = getTypeContents(ip, 'reading');
    expect(content!.books.map(({ title }) => title)).toEqual(['early', 'late']);
  });

  it('make the reply useless when they are no list', () => {
    expect(readIpDetail({ influential_property_id: 1, contents: {} })).toBeUndefined();
    expect(detail({ album: 12 }).album).toBeUndefined();
  });

  it('lend their covers to their group, or the story lends its own', () => {
    const covers = ['a', 'b', 'a', 'c'].map((cover) => ({ ...of('book'), cover }));
    const ip = detail({
      cover: 'ip',
      contents: covers,
      type_covers: { game: [{ cover: 'g' }, 'h'] },
    });
    const shown = (type: string, limit?: number) => getContentTypePreviewCovers(ip, type, limit);
    expect([shown('reading'), shown('book', 0), shown('game'), shown('product')]).toEqual([
      ['a', 'b'],
      [],
      ['g', 'h'],
      ['ip'],
    ]);
  });
});

test('the chat shows and opens only while it is switched on', () => {
  const chat = { influential_property_id: 1, screen_name: 'ChatYinyin' };
  const listed = (mode_type: unknown, switches: typeof all) =>
    isListed(readIp({ ...chat, mode_type })!, switches);
  expect([listed('1', none), listed(1, all), listed(0, none)]).toEqual([false, true, true]);
  const ip = detail({ contents: [{ ...chat, content_type: 'miniprogram', mode_type: 1 }] });
  const [content] = getTypeContents(ip, 'miniprogram');
  expect([isOpen(content!, none), isOpen(content!, all)]).toEqual([false, true]);
});

test('each form has its labels, and an unknown one is called by its type', () => {
  expect(EXPRESSION_ORDER.map((key) => CONTENT_TYPE_META[key].key)).toEqual(EXPRESSION_ORDER);
  expect(getContentTypeLabel('bookcomp', 'CHT')).toBe('讀物');
  expect(getContentTypeLabel('album', 'ENG')).toBe('album');
  expect(getContentTypeShortLabel('audiodramacomp', 'ENG')).toBe('zivraRadio');
  expect(getContentTypeShortLabel('album', 'ENG')).toBe('');
});

test('an album without a title in a language shows its Chinese one', () => {
  const { album } = detail({ album: { chinese_title: '慢船', traditional_chinese_title: '' } });
  expect(getAlbumTitle(album!, 'CHT')).toBe('慢船');
});
