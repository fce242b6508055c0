/** A day of the calendar; it is the same day in every time zone. Months count from 1. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/** The day that a text such as 2025-03-07 names, as `today()` writes it. */
export function readDay(text: string): CalendarDay {
  const [year = 0, month = 1, day = 1] = text.split('-').map(Number);
  return { year, month, day };
}

const padded = (value: number) => String(value).padStart(2, '0');

/** Writes a day as 2025-03-07. */
export const writeDay = ({ year, month, day }: CalendarDay) =>
  `${year}-${padded(month)}-${padded(day)}`;

/** Writes a day as 2025.3.7. */
export const writeDayWithDots = ({ year, month, day }: CalendarDay) => `${year}.${month}.${day}`;

export const daysInMonth = (year: number, month: number) =>
  new Date(Date.UTC(year, month, 0)).getUTCDate();
