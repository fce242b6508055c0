/*
 * Maps the number of a place to its scene and the light that decides between day and night
 * palettes.
 */
import type { Subject } from '../scenes';
import { envelope, library, stage, workbench } from './indoors';
import { cinema, listening, moonPostman, windows } from './nights';
import { balcony, dog, garden, pond } from './outdoors';

/** What is behind the doors among the discoveries, by their numbers. */
const places: Record<number, Subject> = {
  101: { draw: listening, light: 'night' },
  102: { draw: cinema, light: 'night' },
  103: { draw: moonPostman, light: 'night' },
  104: { draw: workbench, light: 'day' },
  105: { draw: library, light: 'day' },
  106: { draw: stage, light: 'day' },
  107: { draw: windows, light: 'night' },
  108: { draw: envelope, light: 'day' },
  109: { draw: dog, light: 'day' },
  110: { draw: garden, light: 'day' },
  111: { draw: pond, light: 'day' },
  112: { draw: balcony, light: 'day' },
};
const known = Object.values(places);

/**
 * An unlisted number wraps round the twelve entries instead of failing: 113 % 12 = 5 gives the
 * sixth, the stage.
 */
export const placeScene = (number: number): Subject =>
  places[number] ?? known[number % known.length]!;
