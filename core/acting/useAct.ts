import { useRef, useState } from 'react';
import { useOwnPage } from '@/core/navigation';
import { getState } from '@/core/state';

interface RunOptions {
  /**
   * For actions that sign somebody in or out: the answer counts although the user is another one
   * then.
   */
  changesUser?: boolean;
}

/**
 * What a button or form does, one thing at a time. `run` gives nothing when a press comes while the
 * last one is still at work, and when meanwhile the user has changed or the page has closed: there
 * is then nothing to say, and nobody to say it to. What has to happen all the same, such as keeping
 * the balance that a payment left, belongs into the task.
 */
export function useAct() {
  const page = useOwnPage();
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);

  async function run<Result>(
    task: () => Promise<Result>,
    { changesUser = false }: RunOptions = {},
  ): Promise<Result | undefined> {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setBusy(true);
    const userId = getState().my_profile.id;
    try {
      const result = await task();
      const isSameUser = changesUser || getState().my_profile.id === userId;
      return isSameUser && page.isOpen() ? result : undefined;
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  }

  return { run, isBusy };
}
