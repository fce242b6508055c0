import { albumOf, albums } from '../content';

/** Whether each of the words stands in one of the titles. */
export const has = (titles: readonly string[], words: readonly string[]) =>
  words.every((word) => titles.some((title) => title.toLowerCase().includes(word)));

/** Single pieces whose title, album or artists have these words, those that are named so first. */
export function searchAudios(query: string) {
  const words = query.toLowerCase().split(/\s+/).filter(Boolean);
  if (words.length === 0) return [];
  const all = albums.flatMap(({ audios }) => audios);
  const byTitle = all.filter(({ title }) => has(title, words));
  const byAll = all.filter((audio) =>
    has([...audio.title, ...albumOf(audio).title, ...audio.credits], words),
  );
  return [...new Set([...byTitle, ...byAll])];
}
