/** Whether a value from outside is a record: neither a list nor anything plain. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
