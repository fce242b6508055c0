/**
 * A wheel is a column of rows behind a window one row high: the last value again, all values from 0
 * on, and the first value again. So the drag runs on past either end.
 */
export const wheelRows = (values: number, digits: number) =>
  [values - 1, ...Array.from({ length: values }, (_, value) => value), 0].map((value) =>
    String(value).padStart(digits, '0'),
  );

/** Offset of the column, in rows, at which the window shows a value. */
export const rowOffset = (value: number) => -(value + 1);

/**
 * Keeps a dragged column on its value rows: more than half over onto a repeated row, it goes on
 * from the row that was repeated. Whenever the finger lets go, a value is nearest.
 */
export function wrapOffset(offset: number, values: number): number {
  const below = -0.5 - offset;
  return offset + values * Math.floor(below / values);
}

/** The value nearest to the window; halfway between two values it is the higher one. */
export const nearestValue = (offset: number) => Math.floor(0.5 - offset) - 1;

/** Keeps the column of a wheel that has two ends between them. */
export const clampOffset = (offset: number, values: number) =>
  Math.min(Math.max(offset, rowOffset(values - 1)), rowOffset(0));
