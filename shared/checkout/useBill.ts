import { useAct, whileLoading } from '@/core/acting';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { speaker } from '@/core/kit/speaker';
import { openRoute, useOwnPage } from '@/core/navigation';
import { getState } from '@/core/state';
import { keepBill } from '@/shared/payments/bills';
import { failureText } from '@/shared/payments/road/texts';
import type { HandedBill } from '@/shared/payments/useBillToPay';
import { createBill, type Order } from './createBill';
import { billTexts } from './texts';

const { words, say: tell } = speaker(billTexts);

/** Sends an order and leads on to its payment, or says why there is none. */
export function useBill(askToSignIn: () => unknown = askForLogin, say = tell) {
  const { run } = useAct();
  const checkout = useOwnPage();

  async function submit(order: Order) {
    const { creatingBill, unknownError, ...t } = words();
    const userId = getState().my_profile.id;
    const created = await run(() =>
      whileLoading(creatingBill, async () => {
        const acted = await createBill(order);
        const isCreated = acted.outcome === 'created';
        const bill = isCreated && (await keepBill(userId, acted.reply, order.details));
        return { ...acted, bill };
      }),
    );
    if (!created) return undefined;
    const { outcome, code, bill } = created;
    if (outcome === 'created') {
      // A bill without a number or a sum can't be paid.
      if (!bill) await say(`[${code}] ${unknownError}`);
      else {
        const handed: HandedBill = { userId, bill, checkout };
        openRoute('Pay', { purchaseRecordId: bill.purchase_record_id }, handed);
      }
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
