/** Whether a value from outside is a record: neither a list nor anything plain. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records of a list from outside; anything else in it, or in its place, is left out. */
export const recordsIn = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);
