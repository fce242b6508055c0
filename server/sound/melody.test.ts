/*
 * Checks the rules of invented tunes on 20 fixed seeds for each mood, so a failure can be
 * repeated. The themes are made once and shared; the second test draws its variations from the
 * random source that each theme has already used.
 */
import { expect, test } from 'vitest';

import { seededRandom } from '@/server/random';

import { inventTheme, semitones, vary, type Phrase } from './melody';
import { moods } from './moods';

const themes = Object.values(moods)
  .flat()
  .flatMap((mood) =>
    Array.from({ length: 20 }, (_, seed) => {
      const random = seededRandom(`theme ${seed}`);
      return { mood, random, theme: inventTheme(random, mood, mood.mode.scale.length) };
    }),
  );

test('every tune comes home, and only its answer does', () => {
  for (const { mood, theme } of themes) {
    const lastTone = ({ notes }: Phrase) => semitones(mood.mode, notes.at(-1)!.degree) % 12;
    expect(lastTone(theme.answer)).toBe(0);
    expect(theme.question.chords.at(-1)).not.toEqual(theme.answer.chords.at(-1));
  }
});

test('a tune fills its four bars without gaps, also when it is varied', () => {
  for (const { mood, random, theme } of themes) {
    for (const phrase of [theme.question, theme.answer, vary(random, theme.question)]) {
      let beat = 0;
      for (const note of phrase.notes) {
        // Exact comparison works because lengths are multiples of a half, which add up without
        // rounding.
        expect(note.beat).toBe(beat);
        beat += note.beats;
      }
      expect(beat).toBe(4 * mood.beatsPerBar);
    }
  }
});
