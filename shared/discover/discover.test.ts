import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { dispatch, openState } from '@/core/state';
import { setZivraGameVisible } from '@/core/state/actions';
import {
  CONTENT_TYPE_META,
  EXPRESSION_ORDER,
  getContentTypeLabel,
  getContentTypeShortLabel,
} from './contentTypes';
import { readIpDetail } from './normalize';
import { openLinked } from './open';
import { readIp, readIpReply } from './records';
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

/** The pages that were opened, each with its id. */
const opened = vi.hoisted(() => [] as string[]);
vi.mock('@/core/navigation', () => {
  const open = (name: string, { id }: { id?: unknown } = {}) =>
    !['', 'Unknown'].includes(name) && opened.push(id ? `${name} ${id}` : name) > 0;
  return { openRoute: open, openNamedRoute: open };
});

/** The page that a press on a story's only content opens. */
const leadsTo = (content: object) => {
  const ip = detail({ contents: [{ object_id: 5, title: 'a', ...content }] });
  openLinked(getTypeContents(ip, ip.content_types[0]!)[0]!);
  return opened.splice(0).join();
};
const books = [
  { book_id: 3, title: 'late', index: 2 },
  { title: 'lost' },
  { book_id: 2, title: 'early', index: 1 },
];
const cards = { mode_type: 1, screen_name: 'MusicCards' };

test.each([
  ['article', {}, 'Article 5'],
  ['book', {}, 'Book 5'],
  ['bookcomp', { content_object: { books } }, 'Book 3'],
  ['bookcomp', { content_object: { books: [] } }, ''],
  ['audiodramacomp', {}, 'AudioDrama 5'],
  ['musicvideo', {}, 'MusicVideo 5'],
  ['product', {}, 'Product 5'],
  ['game', {}, 'GameHall'],
  ['shortvideocomp', { content_object: { orientation: 1 } }, 'PortraitShortVideoComp 5'],
  ['shortvideocomp', { content_object: { orientation: '1' } }, 'LandscapeShortVideoComp 5'],
  ['miniprogram', { ...cards, mode_type: '1' }, 'MusicCards'],
  ['miniprogram', { content_object: cards }, 'MusicCards'],
  ['miniprogram', { mode_type: 0, content_object: cards }, 'NeedAppUpgrade'],
  ['miniprogram', { mode_type: 1 }, 'NeedAppUpgrade'],
  ['miniprogram', { mode_type: 1, screen_name: 'Unknown' }, 'NeedAppUpgrade'],
  ['opera', {}, ''],
  ['constructor', {}, ''],
])('a content of the type %s with %j leads to "%s"', (content_type, more, page) => {
  dispatch(setZivraGameVisible(true));
  expect(leadsTo({ content_type, ...more })).toBe(page);
});

test('tablets open a series by its own id', async () => {
  await openState('tablet');
  const content_object = { comp_id: 7 };
  expect(leadsTo({ content_type: 'shortvideocomp', content_object })).toBe(
    'LandscapeShortVideoComp 7',
  );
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

  it.each([
    [
      [of('musicvideo'), of('article'), of('game'), of('book')],
      ['musicvideo', 'reading', 'game'],
    ],
    [[], ['reading', 'product']],
  ])('are found in a reply that isn’t grouped yet', (contents, keys) => {
    const content_types = ['book', '', 'product', 'article'];
    const ip = readIpReply({ influential_property_id: 1, content_types, contents })!;
    expect(getContentTypeKeys(ip, all)).toEqual(keys);
    const found = getTypeContents(ip, 'bookcomp').map(({ content_type }) => content_type);
    expect(found).toEqual(contents.length > 0 ? ['article', 'book'] : []);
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
