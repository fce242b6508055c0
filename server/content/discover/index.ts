import { places } from './places';
import { stories } from './stories';
import type { Place, Story } from './types';

export type { Link, Place, Story } from './types';

/** Stories and places in turns, so that there is always something of another kind ahead. */
export const discoveries: readonly (Story | Place)[] = Array.from(
  { length: Math.max(stories.length, places.length) },
  (_, index) => [stories[index], places[index]].filter((entry) => entry !== undefined),
).flat();
