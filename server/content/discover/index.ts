import { places } from './places';
import { stories } from './stories';
import type { Place, Story } from './types';

export type { Link, Place, Story } from './types';

/** Stories and places in turns, so that there is always something of another kind ahead. */
export const discoveries: readonly (Story | Place)[] = stories.flatMap((story, index) => {
  const place = places[index];
  return place ? [story, place] : [story];
});
