import type { ElementPosition, ElementTally } from './tallies';

/*
 * Measures of the diagram. Counters have sizes in points, everything else is a part of the diagram's
 * width.
 */

/** Distance of each pile's first counter from the middle. */
const PILE_RADIUS = 0.23;
export const COUNTER_RADIUS = 10;
/** Free room around the counters. */
const MARGIN = 4;
/** Size of the frame that the diagram is fitted into on the page of a birth's whole reading. */
export const baziViewport = [0.86, 0.58] as const;

/** Degrees between one element and the next. */
export const STEP = 72;

/** Where a counter of the element at `place` stands, in points from the middle of the diagram. */
export function counterPlace(
  { rowIndex, colIndex }: ElementPosition,
  place: number,
  width: number,
  unit: number,
) {
  const angle = (place * STEP * Math.PI) / 180;
  const across = (13.5 * rowIndex - 27 * colIndex) * unit;
  const down = -PILE_RADIUS * width - 19 * rowIndex * unit;
  return {
    x: across * Math.cos(angle) - down * Math.sin(angle),
    y: across * Math.sin(angle) + down * Math.cos(angle),
  };
}

/** The scale at which all counters of a reading fit into its frame; never more than `cap`. */
export function getBaziDiagramScale(
  tallies: readonly ElementTally[],
  width: number,
  unit = 1,
  cap = 1.08,
  [across, down]: readonly [number, number] = baziViewport,
): number {
  const radius = COUNTER_RADIUS * unit;
  const places = tallies.flatMap(({ elementsPosition }, place) =>
    elementsPosition.map((position) => counterPlace(position, place, width, unit)),
  );
  const least = PILE_RADIUS * width;
  const halfWidth = Math.max(least, ...places.map(({ x }) => Math.abs(x))) + radius;
  const halfHeight = Math.max(least, ...places.map(({ y }) => Math.abs(y))) + radius;
  const room = (part: number) => (part * width) / 2 - MARGIN * unit;
  return Math.min(cap, room(across) / halfWidth, room(down) / halfHeight);
}
