import { expect, test } from 'vitest';
import { flag, id, list, maybe, needed, number, record, table, text } from './read';

const readSong = record({
  song_id: id(),
  title: text(),
  title_eng: maybe(text()),
  seconds: number(),
  plays: number(0),
  is_new: flag(),
  album: needed(record({ title: text() })),
  tags: list(text()),
  covers: table(maybe(text())),
});
const sound = {
  song_id: 1,
  title: 'a',
  title_eng: 'b',
  seconds: 3,
  plays: 4,
  is_new: true,
  album: { title: 'c' },
  tags: ['d'],
  covers: { small: 'e' },
};
const least = {
  song_id: 1,
  title: '',
  plays: 0,
  is_new: false,
  album: { title: '' },
  tags: [],
  covers: {},
};

test.each([
  ['a sound record', sound, sound],
  ['fields it doesn’t know', { ...sound, more: null }, { ...sound, more: null }],
  ['missing fields', { song_id: 1, album: {} }, least],
  [
    'nulls',
    {
      ...Object.fromEntries(Object.keys(sound).map((name) => [name, null])),
      song_id: 1,
      album: {},
    },
    least,
  ],
  [
    'other kinds',
    { song_id: '1', title: [], seconds: 'x', is_new: 'no', album: {}, tags: {}, covers: [1] },
    least,
  ],
  ['odd items', { ...sound, covers: { small: 'e', big: null } }, sound],
  ['no id', { ...sound, song_id: null }, undefined],
  ['no needed record', { ...sound, album: null }, undefined],
  ['null', null, undefined],
  ['a list', [], undefined],
])('%s', (_, value, expected) => {
  expect(readSong(value)).toEqual(expected);
  expect(list(readSong)([null, value])).toEqual(expected ? [expected] : []);
});
