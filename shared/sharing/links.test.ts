/*
 * Checks what leaves the app when content is shared: the links for each use, and the words and
 * pictures of the cards. Most cases are tables of a kind, a record and the expected result, run
 * through `buildLink` or `shareCard` with the same sharer. Records of series and films first pass
 * through the functions of `episodes.ts`, so the fields these put together are tested along with
 * the links and cards.
 */
import { expect, it } from 'vitest';
import { shownEpisode, shownFilmEpisode } from './episodes';
import { buildLink, shareCard, type Sharer } from './links';

const sharer: Sharer = {
  site: 'https://m.example',
  system: 'ios',
  language: 'CHS',
  profileId: 345,
  time: 9,
};

/**
 * The first episode has no English title and the second has one, but the series has its own, so a
 * card in English can mix a Chinese title with an English description.
 */
const series = {
  short_video_comp_id: 5,
  title: '茶园一日',
  title_eng: 'A day at the tea garden',
  square_cover: 'series',
  short_videos: [
    { short_video_id: 8, title: '清晨', square_cover: 'morning' },
    { short_video_id: 9, title: '正午', title_eng: 'Noon', square_cover: 'noon' },
  ],
};
/**
 * Has no square covers, so the wide ones stand in for them.
 */
const film = {
  zivra_movie_id: 4,
  title: '渡口',
  cover: 'wide film',
  videos: [{ title: '上', cover: 'wide first' }, { title: '下' }],
};
/**
 * The id of a disc stays whole in links, with the album's number before the underscore.
 */
const entry = { audio_id: 7, music_source: 'AlbumDisk', music_source_id: '12_3' };

// After the kind and the record come the paths for sent, copied and code; a row without the last
// skips that check. `album_type` is an index into the kind's folders, so 2 gives `request_albums`.
// An episode of a series is named by its id, 9, but one of a film by its index, 1. Links whose
// form has `system` say `from=pad`, the others `from=app`.
it.each([
  [
    'album',
    { album_id: 1, album_type: 0 },
    '/#/our_works/ost_albums/1?from=app&type=album&id=1&time=9&uid=345',
    '/our_works/ost_albums/1',
    '/#/our_works/ost_albums/1?from=pad&system=ios&id=1&time=9&uid=345',
  ],
  [
    'album',
    { album_id: 1, album_type: 2 },
    '/#/our_works/request_albums/1?from=app&type=album&id=1&time=9&uid=345',
    '/our_works/request_albums/1',
    '/#/our_works/request_albums/1?from=pad&system=ios&id=1&time=9&uid=345',
  ],
  [
    'musicPackage',
    { music_package_id: 1 },
    '/#/music_package/1?from=app&type=music_package&id=1&time=9&uid=345',
    '/music_package/1',
    '/music_package/1?from=pad&system=ios&id=1&time=9&uid=345',
  ],
  [
    'score',
    { score_id: 1 },
    '/#/score/1?from=app&type=score&id=1&time=9&uid=345',
    '/score/1',
    '/score/1?from=pad&system=ios&id=1&time=9&uid=345',
  ],
  [
    'book',
    { book_id: 1 },
    '/#/book/1?from=app&type=book&id=1&time=9&uid=345',
    '/book/1',
    '/book/1?from=pad&system=ios&id=1&time=9&uid=345',
  ],
  [
    'article',
    { article_id: 1 },
    '/#/article/1?from=app&type=article&id=1&time=9&uid=345',
    '/article/1',
    '/article/1?from=app&type=article&id=1&time=9&uid=345',
  ],
  [
    'animation',
    { animation_id: 1 },
    '/#/animation/1?from=app&type=animation&id=1&time=9&uid=345',
    '/animation/1',
    '/animation/1?from=app&type=animation&id=1&time=9&uid=345',
  ],
  [
    'musicVideo',
    { music_video_id: 1 },
    '/#/music_video/1?from=app&type=music_video&id=1&time=9&uid=345',
    '/music_video/1',
    '/#/music_video/1?from=app&type=music_video&id=1&time=9&uid=345',
  ],
  [
    'portraitMusicVideo',
    { music_video_id: 1 },
    '/#/music_video/1?from=app&type=music_video&videoType=short&id=1&time=9&uid=345',
    '/music_video/1?videoType=short',
  ],
  [
    'audioDrama',
    { audio_drama_comp_id: 1 },
    '/#/audio_drama_comp/1?from=app&type=audio_drama_comp&id=1&time=9&uid=345',
    '/audio_drama_comp/1',
    '/audio_drama_comp/1',
  ],
  [
    'theme',
    { theme_id: 1 },
    '/#/theme/1?from=app&type=theme&id=1&time=9&uid=345',
    '/theme/1',
    '/theme/1?from=app&id=1&time=9&uid=345',
  ],
  [
    'shortVideo',
    shownEpisode(series, 1)!,
    '/#/short_video_comp/5/9?from=app&type=short_video_comp&id=5&time=9&uid=345',
    '/short_video_comp/5/9',
    '/short_video_comp/5/9?from=app&id=5&time=9&uid=345',
  ],
  [
    'film',
    shownFilmEpisode(film, 1)!,
    '/#/zivra_movie/4/1?from=app&type=zivra_movie&id=4&time=9&uid=345',
    '/zivra_movie/4/1',
    '/zivra_movie/4/1?from=app&id=4&time=9&uid=345',
  ],
  [
    'audio',
    entry,
    '/#/audio/7?from=app&type=audio&id=7&time=9&uid=345&source=AlbumDisk&source_id=12_3',
    '/audio/7?source=AlbumDisk&source_id=12_3',
    '/#/audio/7?from=app&type=audio&id=7&source=AlbumDisk&source_id=12_3&time=9&uid=345',
  ],
] as const)('links to %s %j', (kind, record, sent, copied, code?) => {
  expect(buildLink(kind, record, 'sent', sharer)).toBe(sharer.site + sent);
  expect(buildLink(kind, record, 'copied', sharer)).toBe(sharer.site + copied);
  if (code) expect(buildLink(kind, record, 'code', sharer)).toBe(sharer.site + code);
});

// 0 is falsy and becomes -1, so both ways of having no profile give the same `uid`.
it.each([
  [0, '-1'],
  [-1, '-1'],
  [345, '345'],
])('tells the sharer with the profile id %i as %s', (profileId, uid) => {
  const link = buildLink('theme', { theme_id: 1 }, 'sent', { ...sharer, profileId });
  // The query is cut out by hand because it comes after `/#/`: a URL parser would count it as part
  // of the fragment and find no query.
  expect(new URLSearchParams(link.split('?')[1]).get('uid')).toBe(uid);
});

/**
 * The English fields are empty rather than absent, and an empty text must fall back just as a
 * missing one does.
 */
const sparse = { title: '雨天', title_eng: '', description: '按雨势排列', description_eng: '' };
const titled = { chinese_title: '雨天', english_title: '', introduction: '一座庭院' };

// A title always falls back to the simplified one, but a description does so only for kinds with
// `fallsBack`. That is why the first four rows expect an empty description although the record has
// a simplified one.
it.each([
  ['musicPackage', sparse, '雨天', ''],
  ['score', sparse, '雨天', ''],
  ['album', titled, '雨天', ''],
  ['portraitMusicVideo', sparse, '雨天', ''],
  ['book', sparse, '雨天', '按雨势排列'],
  ['musicVideo', sparse, '雨天', '按雨势排列'],
  ['theme', sparse, '雨天', '按雨势排列'],
  ['animation', titled, '雨天', '一座庭院'],
  ['article', { ...sparse, introduction: '短文' }, '雨天', '短文'],
  ['audioDrama', { ...sparse, introduction: '广播剧' }, '雨天', '广播剧'],
  ['shortVideo', shownEpisode(series, 0)!, '清晨', 'A day at the tea garden'],
] as const)('words the card of %s %j without English', (kind, record, title, description) => {
  expect(shareCard(kind, record, { ...sharer, language: 'ENG' })).toMatchObject({
    title,
    description,
  });
});

it('takes the translated fields where there are some', () => {
  // The title's translations have field names of their own, listed in the kind, while the
  // description's is found by the suffix `_cht`.
  const album = { ...titled, traditional_chinese_title: '雨天集', introduction_cht: '庭院' };
  expect(shareCard('album', album, { ...sharer, language: 'CHT' })).toMatchObject({
    title: '雨天集',
    description: '庭院',
  });
});

// A theme's picture gets the sharer's time, joined by `&` when the address already has a query, so
// that a signed address stays valid in form. Only series and films have a second picture for QQ:
// the episode's own instead of the whole's.
it.each([
  ['album', { cover_image_url: 'cover' }, 'cover', undefined],
  ['score', { square_cover: 'square' }, 'square', undefined],
  ['book', { square_cover_image_url: 'square' }, 'square', undefined],
  ['theme', { cover_image_url: 'theme.jpg' }, 'theme.jpg?_=9', undefined],
  ['theme', { cover_image_url: 'theme.jpg?sign=a' }, 'theme.jpg?sign=a&_=9', undefined],
  ['shortVideo', shownEpisode(series, 1)!, 'series', 'noon'],
  ['film', shownFilmEpisode(film, 0)!, 'wide film', 'wide first'],
] as const)('shows the pictures of %s %j', (kind, record, imageUrl, qqImageUrl) => {
  const card = shareCard(kind, record, sharer);
  expect([card.imageUrl, card.qqImageUrl]).toEqual([imageUrl, qqImageUrl]);
});

it('shares the first episode of a film in place of one that it lacks, and nothing without any', () => {
  expect(shownFilmEpisode(film, 5)?.episode).toBe(0);
  // A negative index finds no video either, so it also ends at the first one.
  expect(shownFilmEpisode(film, -1)?.episode).toBe(0);
  expect(shownFilmEpisode({ ...film, videos: [] }, 0)).toBeUndefined();
  // Unlike a film, a series has no fallback: index 2 is past its two episodes and gives nothing.
  expect(shownEpisode(series, 2)).toBeUndefined();
  expect(shownEpisode(undefined, 0)).toBeUndefined();
});
