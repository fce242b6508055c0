import { expect, test } from 'vitest';
import { files } from '@/core/device/files';
import { dispatch } from '@/core/state';
import { setPlaylist } from '@/core/state/actions';
import type { PlaylistEntry } from '@/core/state/records';
import { caches, filesOf, formatSize } from './caches';

const MB = 1024 * 1024;

test.each([
  [0, '0.00MB'],
  [12.5 * MB, '12.50MB'],
  [499.99 * MB, '499.99MB'],
  [500 * MB, '0.49GB'],
  [1024 * MB, '1.00GB'],
])('a cache of %d bytes takes %s', (bytes, text) => {
  expect(formatSize(bytes, true)).toBe(text);
});

test('after clearing, what is left stays in megabytes', () => {
  expect(formatSize(600 * MB, false)).toBe('600.00MB');
});

test('the playlist keeps its files, from wherever they play', () => {
  const urls = ['https://host/a/雨%20声.mp3', 'file:///documents/cache/music/3.mp3', 'x:/', '%'];
  expect(filesOf(urls.map((url) => ({ url })))).toEqual(['雨 声.mp3', '3.mp3']);
});

test('clearing the music leaves what the playlist plays', async () => {
  const folder = `${files.documents}/cache/music`;
  for (const name of ['3.mp3', '4.mp3']) await files.writeText(`${folder}/${name}`, 'sound');
  dispatch(setPlaylist([{ url: `file://${folder}/3.mp3` } as PlaylistEntry]));
  expect(await caches.music.clear()).toBe(true);
  expect((await files.list(folder)).map(({ name }) => name)).toEqual(['3.mp3']);
});
