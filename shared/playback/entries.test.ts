import { expect, test } from 'vitest';
import { findContinuation, toEntries } from './entries';
import { album } from './sampleAudios';

const before = toEntries(album('free', 'preview', 'free'));

test.each([
  ['the same sound', 2, album('locked', 'free', 'free'), 1, 'same'],
  ['the whole track after its preview', 1, album('free', 'free', 'free'), 1, 'full'],
  ['the preview of a full track', 0, album('preview', 'preview', 'preview'), 0, 'preview'],
  ['the next track that is left', 0, album('locked', 'locked', 'free', 'free'), 0, 'next'],
  ['the first track when none is left after it', 2, album('free', 'free'), 0, 'next'],
])('a newer playlist goes on with %s', (_what, heardIndex, list, index, heard) => {
  expect(findContinuation(toEntries(list), before, heardIndex)).toEqual({ index, heard });
});

test('a newer playlist goes on with the same sound though another one shares its number', () => {
  const [one] = album('free');
  const playlist = toEntries([{ ...one!, source: 'MusicPackage' }, one!]);
  expect(findContinuation(playlist, playlist, 1)).toEqual({ index: 1, heard: 'same' });
});
