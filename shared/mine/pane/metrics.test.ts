import { expect, it } from 'vitest';
import {
  computeAlbumGridMetrics,
  getCompactMusicPreviewItemCount,
  getMusicListContentHeight,
  getSyncedCompactPreviewBodyHeight,
} from './metrics';

it('makes both cards of a tablet 820 points wide equally tall', () => {
  const albums = 2 * computeAlbumGridMetrics(820).rowItemHeight;
  expect(albums).toBeCloseTo(407);
  expect(getCompactMusicPreviewItemCount(100, albums)).toBe(6);
  expect(getSyncedCompactPreviewBodyHeight(albums, 6)).toBe(419);
  expect(getSyncedCompactPreviewBodyHeight(albums, 1)).toBeCloseTo(407);
});

it.each([
  [-1, 0, 3],
  [0, 0, 3],
  [1, 69, 1],
  [3, 209, 3],
])('%i tracks are %i points high, and %i show beside little', (count, height, shown) => {
  expect(getMusicListContentHeight(count)).toBe(height);
  expect(getCompactMusicPreviewItemCount(count, 100)).toBe(shown);
});
