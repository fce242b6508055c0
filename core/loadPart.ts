/** Pauses between two tries, in ms; each is twice as long as the one before. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/** How the bundler's loader names a part of the app that didn't reach the browser. */
const FAILED_DOWNLOAD = 'AsyncRequireError';

/** Waits for some time, but no longer than until the browser is online again. */
async function rest(pause: number) {
  const over = new AbortController();
  await new Promise<void>((resolve) => {
    setTimeout(resolve, pause);
    globalThis.addEventListener?.('online', () => resolve(), { signal: over.signal });
  });
  over.abort();
}

/**
 * Loads a part of the app's code. A browser may have lost its connection: then it tries again until
 * the part is there. It tells so by `onLost`, but not of the first loss, as the part is mostly there a
 * second later. Errors of the code itself come through.
 */
export async function loadPart<Module>(
  load: () => Promise<Module>,
  onLost?: () => void,
): Promise<Module> {
  for (let pause = FIRST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      if ((error as Error).name !== FAILED_DOWNLOAD) throw error;
      if (pause > FIRST_PAUSE) onLost?.();
      await rest(pause);
    }
  }
}
