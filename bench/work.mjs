import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const file = join(tmpdir(), `corvala-trace-${process.pid}.json`);
const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing'];

/**
 * What the page's own thread does while `act` runs: the processor time of each of its tasks up to
 * the page's mark `until`, in milliseconds. Time in which the machine did something else isn't in it.
 */
export async function tasksDuring(browser, page, until, act) {
  await browser.startTracing(page, { path: file, categories });
  await act();
  await browser.stopTracing();
  const { traceEvents } = JSON.parse(readFileSync(file, 'utf8'));
  rmSync(file);
  const mark = traceEvents.find(({ name, cat }) => name === until && /user_timing/.test(cat));
  return traceEvents
    .filter(({ name, pid, tid }) => name === 'RunTask' && pid === mark.pid && tid === mark.tid)
    .filter(({ ts }) => ts < mark.ts)
    .map(({ tdur = 0 }) => tdur / 1000);
}

export const sum = (values) => values.reduce((total, value) => total + value, 0);
