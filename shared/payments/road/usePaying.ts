import { useAct } from '@/core/acting';
import { emit } from '@/core/events';
import { useOwnPage } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { getState } from '@/core/state';

/**
 * What a button does that pays, one payment at a time. Its end is told to the buyer also when that
 * comes after the page was left or the session has ended, as who hears nothing pays twice. Another
 * user isn't told.
 */
export function usePaying() {
  const { run, isBusy } = useAct();
  const page = useOwnPage();

  async function pay<End>(task: () => Promise<End>, tell: (end: End) => unknown) {
    const userId = getState().my_profile.id;
    let end: { value: End } | undefined;
    await run(async () => {
      end = { value: await task() };
      emit('onChangeOrders', {});
    });
    const isSomebodyElse = isSignedIn() && getState().my_profile.id !== userId;
    if (end && !isSomebodyElse) await tell(end.value);
  }

  return { pay, isBusy, isOpen: page.isOpen };
}
