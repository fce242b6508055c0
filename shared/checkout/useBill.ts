import { useAct, whileLoading } from '@/core/acting';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { speaker } from '@/core/kit/speaker';
import { openRoute } from '@/core/navigation';
import { failureText } from '@/shared/payments/payTexts';
import { createBill, type Order } from './createBill';
import { billTexts } from './texts';

const { words, say } = speaker(billTexts);

/** Sends an order and leads on to its payment, or says why there is none. */
export function useBill(askToSignIn: () => unknown = askForLogin) {
  const { run } = useAct();

  async function submit(order: Order) {
    const { creatingBill, unknownError, ...t } = words();
    const created = await run(() => whileLoading(creatingBill, () => createBill(order)));
    if (!created) return undefined;
    const { outcome, code, bill } = created;
    if (outcome === 'created') {
      // A bill without a number or a sum can't be paid.
      if (!openRoute('Pay', bill)) await say(`[${code}] ${unknownError}`);
    } else if (outcome === 'notLogin') await askToSignIn();
    else if (outcome === 'refused') await say(`[${code}] ${unknownError}`);
    else if (outcome === 'neverSent' || outcome === 'unknown')
      await say(`[-1] ${unknownError}\n${failureText(outcome)}`);
    else await say(t[outcome]);
    return outcome;
  }

  return {
    submit,
    /** Refuses for a reason that the page itself has found. */
    refuse: (reason: keyof typeof billTexts) => say(words()[reason]),
  };
}
