import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { listen } from '@/core/events';
import { createHeart } from './heart';

const entry = { audio_id: 7, music_source: 'Album', music_source_id: 12 };
const record = { favorite_music_id: 40, audio: { audio_id: 7 } };

type Answer = { status?: number; body?: unknown } | 'gone';
let answers: Answer[];
let asked: string[];
let shown: boolean[];
let refused: string[];
let events: unknown[];
let stop: () => void;

beforeEach(() => {
  [answers, asked, shown, refused, events] = [[], [], [], [], []];
  stop = listen('onChangeMusicFavoriteState', (event) => events.push(event));
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('fetch', async (address: string, { method = 'GET', body }: RequestInit) => {
    asked.push(`${method} ${address.split('?')[0]!.split('/v1/')[1]} ${body ?? ''}`.trim());
    const answer = answers.shift();
    if (!answer || answer === 'gone') throw new TypeError('gone');
    return new Response(answer.status === 204 ? null : JSON.stringify(answer.body), answer);
  });
});

afterEach(() => {
  stop();
  vi.unstubAllGlobals();
});

const open = (more: Partial<typeof entry> = {}) =>
  createHeart(
    { ...entry, ...more },
    -1,
    (isOn) => shown.push(isOn),
    (reason) => refused.push(reason),
  );
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

it.each<{ answer: Answer; ends: boolean; says?: string; emits?: boolean }>([
  { answer: { status: 201, body: record }, ends: true, emits: true },
  { answer: { body: { code: 10006, favorite_music_id: 40 } }, ends: true },
  { answer: { body: { code: 10004 } }, ends: false, says: 'missingParams' },
  { answer: { body: { code: 10005 } }, ends: false, says: 'canNotFindMusic' },
  { answer: { body: { code: 67001 } }, ends: false, says: 'canNotSupportFavoriteSource' },
  { answer: { body: { code: 67002 } }, ends: false, says: 'canNotFindMusicSource' },
  { answer: { body: { code: 15101 } }, ends: false, says: 'notLogin' },
  { answer: { status: 401, body: {} }, ends: false, says: 'notLogin' },
  { answer: { body: { code: 99999 } }, ends: false, says: 'refused' },
  { answer: { status: 500, body: {} }, ends: false, says: 'unknown' },
  { answer: 'gone', ends: false, says: 'unknown' },
])('adding, answered with $answer, leaves the heart on: $ends', async (row) => {
  answers = [row.answer];
  open().toggle();
  expect(shown).toEqual([true]);
  await settled();
  expect(shown.at(-1)).toBe(row.ends);
  expect(refused).toEqual(row.says ? [row.says] : []);
  expect(events).toEqual(row.emits ? [{ type: 'add', data: record }] : []);
  expect(asked).toEqual([
    'POST favorite_music/ {"audio_id":7,"audio_source_type":"album","audio_source_id":12}',
  ]);
});

const isFavorite: Answer = { body: { code: 200, favorited: true, favorite_music_id: 40 } };

it.each<{ answer: Answer; ends: boolean; says?: string }>([
  { answer: { status: 204 }, ends: false },
  { answer: { status: 404, body: {} }, ends: false },
  { answer: { body: { code: 15101 } }, ends: true, says: 'notLogin' },
  { answer: { status: 401, body: {} }, ends: true, says: 'notLogin' },
  { answer: { status: 500, body: {} }, ends: true, says: 'unknown' },
  { answer: 'gone', ends: true, says: 'unknown' },
])('removing, answered with $answer, leaves the heart on: $ends', async (row) => {
  const { answer, ends, says } = row;
  answers = [isFavorite, answer];
  const heart = open({ music_source: 'MusicPackage' });
  await heart.load();
  heart.toggle();
  await settled();
  expect(asked.at(-1)).toBe('DELETE favorite_music/40/');
  expect(shown.at(-1)).toBe(ends);
  expect(refused).toEqual(says ? [says] : []);
  expect(events).toEqual(ends ? [] : [{ type: 'remove', favorite_music_id: 40 }]);
});

it('adds only the music of albums', () => {
  expect(open({ music_source: 'AlbumDisk' }).toggle()).toBe(false);
  expect([asked, shown]).toEqual([[], []]);
});

it('leaves the favourite alone that has the number of one’s own composition', async () => {
  answers = [isFavorite];
  const heart = open({ music_source: 'zivraMuse' });
  await heart.load();
  expect(heart.toggle()).toBe(false);
  expect([asked, shown]).toEqual([[], []]);
});

it('ends as the last of several quick taps wants it', async () => {
  answers = [{ status: 201, body: record }, { status: 204 }];
  const heart = open();
  heart.toggle();
  heart.toggle();
  await settled();
  expect(asked.map((one) => one.split(' ')[0])).toEqual(['POST', 'DELETE']);
  expect(shown.at(-1)).toBe(false);
});
