import { readDay } from '@/core/dates';
import { today } from '@/core/device/clock';
import { inTurn } from '@/core/inTurn';
import { keep } from '@/core/state/keep';

const lastDate = keep('@Temple:RecordMeritLastDate', {
  read: (text) => String(text),
  first: '',
  isText: true,
});
const lastCount = keep('@Temple:RecordMeritCount', {
  read: (text) => (/^\d+$/.test(String(text)) ? Number(text) : undefined),
  first: 0,
  isText: true,
});

/** Today as the date of the last merit is written: 2025-3-7. */
export function getTodayString() {
  const { year, month, day } = readDay(today());
  return [year, month, day].join('-');
}

async function read() {
  const [date, count] = [await lastDate.get(), await lastCount.get()];
  return !date || date === getTodayString() ? count : 0;
}

/* Both entries change together, so everything about them waits in one queue. */
const queue = 'merits';

/** The merits of today; a new day begins with none. */
export const getTodayMeritCount = () => inTurn(queue, read);

/** Adds merits to those of today and tells how many there are now. */
export const addMeritCount = (added: number) =>
  inTurn(queue, async () => {
    const count = (await read()) + added;
    await lastDate.set(getTodayString());
    await lastCount.set(count);
    return count;
  });
