import { useAct } from '@/core/acting';
import { showAlert, type AlertOptions } from '@/core/kit/overlay';
import { useOwnPage } from '@/core/navigation';

/**
 * Sends what a page edits, one at a time. The page closes once it is saved; otherwise what was
 * chosen or typed stays, and `say` puts into words what came of it.
 */
export function useSaving<Outcome extends string>(
  save: () => Promise<Outcome>,
  say: (outcome: Exclude<Outcome, 'saved'>) => AlertOptions,
) {
  const page = useOwnPage();
  const { isBusy, run } = useAct();
  return {
    isBusy,
    async submit() {
      const outcome = await run(save);
      if (outcome === 'saved') page.close();
      else if (outcome) void showAlert(say(outcome as Exclude<Outcome, 'saved'>));
    },
  };
}
