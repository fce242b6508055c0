import { useAct, whileLoading } from '@/core/acting';
import { emit } from '@/core/events';
import { announcer } from '@/core/kit/announcer';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { openRoute, useOwnPage } from '@/core/navigation';
import { getState } from '@/core/state';
import { keepBill } from '@/shared/payments/bills';
import { failureText } from '@/shared/payments/road/texts';
import type { HandedBill } from '@/shared/payments/useBillToPay';
import { createBill, type Order } from './createBill';
import { billTexts } from './texts';
import { unpaidBill } from './unpaidBill';

const { words, say: tell } = announcer(billTexts);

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
        emit('onChangeOrders', {});
        const { outcome, reply } = acted;
        if (outcome === 'created') {
          const { details, payable } = order;
          return { ...acted, bill: await keepBill(userId, { ...reply, payable }, details) };
        }
        // The platform may hold the coupon, or the last piece, for the order's own unpaid bill.
        const isHeld = outcome === 'couponIsUsed' || outcome === 'itemCannotPay';
        return { ...acted, bill: isHeld ? await unpaidBill(userId, order) : undefined };
      }),
    );
    if (!created) return undefined;
    const { outcome, code, bill } = created;
    if (bill) {
      const handed: HandedBill = { userId, bill, checkout };
      openRoute('Pay', { purchaseRecordId: bill.purchase_record_id }, handed);
      return 'created';
    }
    if (outcome === 'notLogin') await askToSignIn();
    // A bill without a number or a sum can't be paid.
    else if (outcome === 'created' || outcome === 'refused') await say(`[${code}] ${unknownError}`);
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
