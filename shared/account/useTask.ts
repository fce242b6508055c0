import { useRef, useState } from 'react';

/**
 * Runs one task at a time. What is started meanwhile does nothing and gives `undefined`, so a
 * second press sends no second request.
 */
export function useTask() {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);

  async function run<Result>(task: () => Promise<Result>): Promise<Result | undefined> {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setBusy(true);
    try {
      return await task();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  }
  return { isBusy, run };
}
