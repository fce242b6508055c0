import { useAct, whileLoading } from '@/core/acting';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { textsFor } from '@/core/state/language';
import { createBill, type Order } from './createBill';
import { billTexts } from './texts';

/** Sends an order and leads on to its payment, or says why there is none. */
export function useBill(askToSignIn: () => unknown = askForLogin) {
  const { run } = useAct();
  const words = () => textsFor(billTexts, getState().current_language);

  function say(message: string) {
    const { title, ok } = words();
    return showAlert({ title, message, buttons: [ok] });
  }

  async function submit(order: Order) {
    const { creatingBill, unknownError, ...t } = words();
    const created = await run(() => whileLoading(creatingBill, () => createBill(order)));
    if (!created) return;
    const { outcome, code, bill } = created;
    if (outcome === 'created') openRoute('Pay', bill);
    else if (outcome === 'notLogin') await askToSignIn();
    else if (outcome === 'refused') await say(`[${code}] ${unknownError}`);
    else if (outcome === 'neverSent' || outcome === 'unknown') await say(`[-1] ${unknownError}`);
    else await say(t[outcome]);
  }

  return {
    submit,
    /** One of the texts above, for what the page itself finds wrong. */
    refuse: (reason: keyof typeof billTexts) => say(words()[reason]),
  };
}
