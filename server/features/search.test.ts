import { expect, test } from 'vitest';
import { useServer, type Json } from '../testing';

const { client } = useServer();

/** Those of the words for which a kind of work has nothing. */
async function missedBy(kind: string, words: readonly string[]) {
  const ask = client();
  const count = async (word: string) =>
    (await ask('GET', `${kind}/search/?q=${encodeURIComponent(word)}`)).objects.length;
  const counts = await Promise.all(words.map(count));
  return words.filter((_, index) => counts[index] === 0);
}

test.each([
  ['album_audio', 0],
  ['album', 0],
  ['theme_approved_preview', 1],
])('%s has something for each word that is recommended', async (kind, type) => {
  const { objects } = await client()('GET', 'search_word/?limit=100');
  const words = objects
    .filter((one: Json) => one.word_type === type)
    .flatMap((one: Json) => [one.word, one.word_cht, one.word_eng]);
  expect(words).not.toEqual([]);
  expect(await missedBy(kind, words)).toEqual([]);
});

test.each(['album_audio', 'album', 'score', 'music_video'])(
  '%s is found by its artists, however their names are written',
  async (kind) => {
    expect(await missedBy(kind, ['顾听澜', '顧聽瀾', 'gu tinglan'])).toEqual([]);
  },
);
