import { useAct } from '@/core/acting';
import { useOwnPage } from '@/core/navigation';
import { getState } from '@/core/state';

/**
 * What a button does that pays, one payment at a time. Its end is told to the buyer also when that
 * comes after the page was left, as who hears nothing pays twice; nobody else is told.
 */
export function usePaying() {
  const { run, isBusy } = useAct();
  const page = useOwnPage();

  async function pay<End>(task: () => Promise<End>, tell: (end: End) => unknown) {
    const userId = getState().my_profile.id;
    let end: { value: End } | undefined;
    await run(async () => {
      end = { value: await task() };
    });
    if (end && getState().my_profile.id === userId) await tell(end.value);
  }

  return { pay, isBusy, isOpen: page.isOpen };
}
