/*
 * Runs one management task at a time for a screen: it shows the working text during the request,
 * passes a successful change to the caller's theme, and ends with a toast.
 */
import { useAct, whileLoading } from '@/core/acting';
import { showToast } from '@/core/kit/overlay';
import { textsNow } from '@/core/state/language';
import type { ChangeTheme } from '@/shared/themes/ThemePage';
import type { Managed } from './manageTheme';
import { texts } from './managementTexts';

const TOAST_MS = 2000;

/** Has the server change a theme, shows what came of it, and tells whether it was done. */
export function useManaging(change: ChangeTheme) {
  const { run } = useAct();
  return async function manage(task: () => Promise<Managed>): Promise<boolean> {
    const { working, success, failure } = textsNow(texts);
    const managed = await run(() => whileLoading(working, task));
    // Without a result there is nothing to report, so no toast appears.
    if (!managed) return false;
    if ('change' in managed) change(managed.change);
    // Code 403 gives the failure text followed by [403]; 0 or no code gives the text alone.
    const refusal = 'code' in managed && managed.code ? `${failure}[${managed.code}]` : failure;
    showToast('change' in managed ? success : refusal, TOAST_MS);
    return 'change' in managed;
  };
}
