import { expect, test } from 'vitest';
import { readEntry, type FilmEntry } from './records';
import { buildSeriesItems, isSameEpisode } from './rules';

const read = (entry: object) => readEntry(entry) as FilmEntry;
const video = (short_video_id: number, more: object = {}) => ({ short_video_id, ...more });

/** Each series by its title and cover, with its episodes' ids and titles. */
const gridOf = (entries: object[], language: 'CHS' | 'CHT' | 'ENG' = 'CHS') =>
  buildSeriesItems(entries.map(read), language).map(({ title, cover, episodes }) => [
    title,
    cover,
    ...episodes.map(({ key, title: name }) => `${key} ${name}`.trim()),
  ]);

test.each([
  {
    says: 'films with their episodes, but none without any',
    entries: [
      {
        zivra_movie_id: 12,
        title: '灯',
        cover: 'a',
        videos: [video(345, { title: '一' }), video(6)],
      },
      { zivra_movie_id: 13, title: '雨', videos: [video(7, { cover: 'of the first' })] },
      { zivra_movie_id: 14, title: '雪', videos: [] },
      { zivra_movie_id: 15, title: '风' },
    ],
    grid: [
      ['灯', 'a', '12-345 一', '12-6'],
      ['雨', 'of the first', '13-7'],
    ],
  },
  {
    says: 'single episodes gathered by their series, in the order of its first',
    entries: [
      { zivra_movie_schedule_id: 'x', title: '上', series_id: 4, series_title: '山', cover: 'c' },
      { zivra_movie_schedule_id: 'y', title: '独', series_id: 0 },
      { zivra_movie_schedule_id: 'z', title: '下', series: { id: 4, title: '别名' } },
      { zivra_movie_schedule_id: 'w', title: '又', collection_title: '独' },
      { zivra_movie_schedule_id: 'v', title: '孤', series_id: 0 },
    ],
    grid: [
      ['山', 'c', 'x 上', 'z 下'],
      ['独', '', 'y 独', 'w 又'],
      ['孤', '', 'v 孤'],
    ],
  },
])('the grid shows $says', ({ entries, grid }) => expect(gridOf(entries)).toEqual(grid));

test('an empty translation shows the simplified title', () => {
  const film = {
    zivra_movie_id: 1,
    title: '灯',
    title_cht: '燈',
    title_eng: '',
    videos: [video(2)],
  };
  expect([gridOf([film], 'CHT')[0]![0], gridOf([film], 'ENG')[0]![0]]).toEqual(['燈', '灯']);
});

test('an episode is still the same after it was unlocked', () => {
  const film = read({ zivra_movie_id: 12, unlock_mode: 2, videos: [video(1), video(2)] });
  const contents = buildSeriesItems([film], 'CHS')[0]!.episodes.map(({ content }) => content);
  const second = contents[1]!;
  const whole = { ...second, short_video: { ...second.short_video!, video_url: 'all' } };
  expect(contents.map((content) => isSameEpisode(content, whole))).toEqual([false, true]);
});
