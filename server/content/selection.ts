import { seededRandom } from '../random';
import type { Character } from '../sound/moods';
import type { Album, Audio } from './types';

/** What the tracks of a mixed list should be like. */
export type Taste = {
  /**
   * Characters of the music. Each gets an equal part of the list, in this order; without any, all
   * music fits.
   */
  sounds?: readonly Character[];
  /** A word that the best tracks have in their title. */
  about?: string;
};

/** Makes lists of tracks from different albums, the same ones for the same text. */
export function selectionFrom(albums: readonly Album[]) {
  return (seed: string, count: number, { sounds, about }: Taste = {}): Audio[] => {
    const random = seededRandom(seed);

    /** Tracks of this character, the best first. Each album gives one before any gives a second. */
    const fitting = (sound?: Character) =>
      albums
        .flatMap(({ title, audios }) =>
          audios
            .filter(({ character }) => sound === undefined || character === sound)
            .map((audio) => ({ audio, place: random.next() }))
            .sort((one, other) => one.place - other.place)
            .map(({ audio, place }, round) => {
              const isAbout = about && `${audio.title[0]} ${title[0]}`.includes(about);
              return { audio, place: round + place + (isAbout ? 0 : 1000) };
            }),
        )
        .sort((one, other) => one.place - other.place)
        .map(({ audio }) => audio);

    const kinds = (sounds ?? [undefined]).map(fitting);
    const parts = kinds.map((): Audio[] => []);
    for (let turn = 0, left = count; left > 0; turn++) {
      const next = kinds[turn % kinds.length]!.shift();
      if (next) {
        parts[turn % kinds.length]!.push(next);
        left--;
      } else if (kinds.every((kind) => kind.length === 0)) break;
    }
    return parts.flat();
  };
}
