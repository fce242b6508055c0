/*
 * Checks the reading articles against the data they point to: users of the first state for
 * authors, and the audio and album maps for music. One loop covers the articles, with the
 * article's id in the messages of its checks so that a failure names the entry. Where a second
 * language is filled in, both bodies are reduced to a list of block markers and the lists
 * compared. The ids are checked for duplicates once, after the loop.
 */
import { expect, test } from 'vitest';
import { firstState } from '../../state';
import { albumById, audioById } from '..';
import { articles } from '.';

test('every article has its authors, its music and the same parts in each of its languages', () => {
  const authors = firstState(new Map(), true).users.map(({ id }) => id);
  // Blank lines separate the parts, and a part is reduced to its opening marker. The group in the
  // pattern is optional, so plain text still matches and gives an empty string. A paragraph, a
  // heading and a paragraph become '', '## ', ''. Comparing these lists catches a lost paragraph
  // as well as a heading that moved, but not a difference in wording.
  const partsOf = (body: string) =>
    body
      .trim()
      .split(/\n\s*\n/)
      .map((part) => /^(## |> |\[picture|---)?/.exec(part)?.[0]);
  for (const { id, by, audio, album, body } of articles) {
    // Passes when the ids in by are all among the users; users who wrote nothing don't matter.
    expect(authors, `authors of ${id}`).toEqual(expect.arrayContaining(by));
    // Articles without music leave audio and album out, and the two checks are independent:
    // neither asks whether the audio belongs to that album.
    if (audio) expect(audioById.has(audio), `audio of ${id}`).toBe(true);
    if (album) expect(albumById.has(album), `album of ${id}`).toBe(true);
    // An empty second body means the article isn't translated yet, as with practice, and there is
    // nothing to compare.
    if (body[1]) expect(partsOf(body[0]), `parts of ${id}`).toEqual(partsOf(body[1]));
  }
  // A set drops duplicates, so two articles with the same id make it smaller than the list.
  expect(new Set(articles.map(({ id }) => id)).size).toBe(articles.length);
});
