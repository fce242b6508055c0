import { interval } from '../interval';

/** How long an address may take to answer, in ms: less than the queue waits until it asks again. */
const patience = 9000;

/**
 * The status that an address answers with; undefined if it doesn't answer soon. Browsers keep the
 * status of other servers to themselves and say 0. What isn't on the network needs no line.
 */
export async function ask(url: string): Promise<number | undefined> {
  if (!url.startsWith('http')) return 200;
  const question = new AbortController();
  const stop = () => question.abort();
  // Timers stand still on a locked device.
  const forget = interval.every(patience, stop);
  try {
    const { status } = await fetch(url, {
      // Asks as a player does, since some servers know no other way.
      headers: { Range: 'bytes=0-0', 'Cache-Control': 'no-store' },
      mode: 'no-cors',
      cache: 'no-store',
      signal: question.signal,
    });
    return status;
  } catch {
    return undefined;
  } finally {
    forget();
    stop();
  }
}
