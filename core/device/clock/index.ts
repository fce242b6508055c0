/** The moment by the device's clock, in milliseconds since the epoch. */
export const now = (): number => globalThis.corvalaDevice?.now?.() ?? Date.now();

/** The day of a moment where the device is, such as 2025-03-07; "" for no real moment. */
export function dayOf(moment: number | Date): string {
  const date = new Date(moment);
  if (Number.isNaN(date.getTime())) return '';
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(String);
  return `${year!.padStart(4, '0')}-${month!.padStart(2, '0')}-${day!.padStart(2, '0')}`;
}

export const today = () => dayOf(now());
