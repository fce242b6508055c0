import { expect, test } from 'vitest';
import type { Layout } from '@/core/state';
import type { Language } from '@/core/state/records';
import { getUpdateType } from './kinds';
import { readUpdate } from './records';
import { barColor, formatCreationTime, likeCount, toList } from './rules';

const update = (fields: object) =>
  readUpdate({ update_id: 7, profile: { user: { username: 'staff' } }, ...fields })!;

const albums = [{ album_id: 1 }, { album_id: 2 }];
const music_videos = [{ music_video_id: 1 }];
const short_videos = [{ comp: { short_video_comp_id: 1 } }];

test.each<[string, object, Language, Layout, string]>([
  ['pictures alone', { images: [{ image_url: 'a' }] }, 'CHS', 'phone', '发布了动态'],
  ['goods alone', { products: [{ product_id: 1 }] }, 'ENG', 'phone', 'posted a update'],
  ['two albums', { albums }, 'CHS', 'phone', '分享了专辑'],
  ['an album and a film', { albums, music_videos }, 'CHS', 'phone', '发布了动态'],
  ['two kinds of film', { music_videos, short_videos }, 'CHT', 'phone', '發布了動態'],
  ['the same on a tablet', { music_videos, short_videos }, 'CHT', 'tablet', '分享了視頻'],
  ['what tablets lack', { short_videos }, 'CHT', 'tablet', '發佈了動態'],
])('names an update with %s', (_, fields, language, layout, type) => {
  expect(getUpdateType(update(fields), language, layout)).toBe(type);
});

test('dates, likes and colours', () => {
  const time = new Date(2024, 2, 5, 9, 7).getTime();
  expect(formatCreationTime(time)).toBe('2024年03月05日 09:07');
  expect(formatCreationTime(time, 'ENG')).toBe('2024.03.05 09:07');
  expect(formatCreationTime('')).toBe('');
  expect([999, 1000].map(likeCount)).toEqual(['999', '999+']);
  expect([undefined, '#ffffff'].map((color) => barColor(color).isDark)).toEqual([true, false]);
});

test('each audio of the queue keeps the content that it comes from', () => {
  const source = { source_type: 'Album', source_id: 3, title: 'Slow Boat' };
  const audios = [{ audio_id: 1, source }, { audio_id: 2, source: {} }, { audio_id: 3 }];
  const list = toList(update({ creation_time: new Date(2024, 2, 5).getTime(), audios }), 'cover');
  expect(list.map((one) => [one.source, one.sourceId, one.container.title])).toEqual([
    ['Album', 3, 'Slow Boat'],
    ['Update', 7, '2024年03月05日的动态'],
    ['Update', 7, '2024年03月05日的动态'],
  ]);
});

test('an audio can be heard in full unless the update says otherwise', () => {
  const audios = [{ audio_id: 1 }, { audio_id: 2, can_listen: false }];
  expect(update({ audios }).audios.map((audio) => audio.can_listen)).toEqual([true, false]);
});
