export const DAY = 24 * 3600 * 1000;
export const YEAR = 365 * DAY;

/** A moment as the platform writes it: to the second, in world time, without a zone. */
export function dateTime(at: number = Date.now()) {
  return new Date(at).toISOString().slice(0, 19);
}
