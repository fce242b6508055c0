import { seededRandom } from '../random';
import type { Character } from '../sound/moods';
import type { Album, Audio } from './types';

/** What a mixed list is made of. */
export type Taste = {
  /** What its tracks are like, an equal part of each, in this order. Without it, everything. */
  sounds?: readonly Character[];
  /** A word of titles that fit best. */
  about?: string;
};

/** Makes lists of tracks from different albums, the same ones for the same text. */
export function selectionFrom(albums: readonly Album[]) {
  return (seed: string, count: number, { sounds, about }: Taste = {}): Audio[] => {
    const random = seededRandom(seed);

    /** The fitting tracks, the best first, and one of each album before the second of any. */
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
