import { expect, test } from 'vitest';
import { scores } from '../content/scores';
import { notate, type Bar } from './notation';

const lengthOf = (events: Bar['staves'][number]) =>
  events.reduce((sum, { beats }) => sum + beats, 0);

test('all staves of all scores have full bars, of lengths that can be written', () => {
  for (const { title, tracks, setting } of scores) {
    for (const { id, seconds, character } of tracks) {
      const { bars, beatsPerBar } = notate({ key: `audio-${id}`, seconds, character }, setting);
      const staves = { solo: 1, piano: 2, duo: 3 }[setting];
      for (const [index, bar] of bars.entries()) {
        expect(bar.staves.map(lengthOf), `${title[0]}, bar ${index + 1}`).toEqual(
          Array.from({ length: staves }, () => beatsPerBar),
        );
        const lengths = bar.staves.flat().map(({ beats }) => beats);
        expect([0.5, 1, 1.5, 2, 3, 4]).toEqual(expect.arrayContaining(lengths));
      }
    }
  }
});
