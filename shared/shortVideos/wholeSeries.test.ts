import { expect, test } from 'vitest';
import { readItem, readShortVideo } from './records';
import { normalizeEpisode, placeWithin } from './wholeSeries';

const video = { title: 'deep', video_url: 'deep.m3u8', unlock_mode: 1, audition_offset: 30 };

test.each([
  ['takes what it lacks from its video', { title: '', video }, video],
  [
    'keeps its own',
    { title: 'own', unlock_mode: 0, audition_offset: 0, video },
    { title: 'own', unlock_mode: 0, audition_offset: 0 },
  ],
  ['is watched as its video has it', { video_url: 'own.m3u8', video }, { video_url: 'deep.m3u8' }],
  ['needs no video', { title: 'own', video: null }, { title: 'own' }],
])('an episode %s', (_, episode, expected) => {
  expect(normalizeEpisode(episode)).toMatchObject(expected);
});

test.each([
  [0, 0],
  [2, 2],
  [99, 2],
])('of three episodes, place %i is %i', (asked, place) => {
  expect(placeWithin(asked, ['a', 'b', 'c'])).toBe(place);
});

test('an episode that tells of no orientation is upright', () => {
  expect(readShortVideo({ short_video_id: 1 })?.orientation).not.toBe(0);
});

test('members pay the usual price for videos that have none for them', () => {
  const item = { purchasable_item_id: 1, price: 990 };
  expect(readItem({ ...item, vip_price: null })).toEqual({ ...item, vip_price: 990 });
  expect(readItem({ ...item, vip_price: 0 })).toEqual({ ...item, vip_price: 0 });
});
