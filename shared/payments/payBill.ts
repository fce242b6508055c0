import { whileLoading } from '@/core/acting/whileLoading';
import { actSurely } from '@/core/acting/act';
import { now } from '@/core/device/clock';
import { refreshProfileSurely } from '@/core/session';
import { textsNow } from '@/core/state/language';
import type { Bill } from './bills';
import { payTexts } from './payTexts';
import { payByChannel } from './road/payByChannel';
import { ended, payOnce, type Paying } from './road/payOnce';
import { keepBalance } from './road/payWithCoins';
import { tills, type Channel } from './road/tills';
import type { Witness } from './road/witness';

export type Method = 'coins' | Channel;

async function payByCoins({ purchase_record_id }: Bill, { userId, ...paying }: Paying) {
  const witness: Witness = { is: 'bill', billId: purchase_record_id, sent: now() };
  await paying.remember(witness);
  if (!paying.isWanted()) return ended('left');
  const { outcome, code, reply, isRepeated } = await actSurely(
    { path: ['purchase', 'coin_pay'], body: { purchase_record_id }, success: 'code', userId },
    { ...tills.purchase.refusals, 84010: 'tooFewCoins', success: 'paid' },
  );
  if (outcome === 'neverSent') return ended('offline');
  if (outcome === 'unknown') return { ...ended('unanswered'), isOpen: true };
  if (outcome === 'paid') keepBalance(userId, reply.coin_balance);
  else if (isRepeated) {
    // The first request may have paid, whatever the second one is refused for.
    void refreshProfileSurely();
    const { outcome: found, isOpen } = await paying.ask(witness);
    return found === 'paid' ? ended('paid') : { outcome, code, reply, isOpen };
  }
  return { outcome, code, reply };
}

/** Pays a bill in the chosen way. */
export function payBill(bill: Bill, method: Method, isWanted: () => boolean) {
  const t = textsNow(payTexts);
  return payOnce({
    // The same goods on another bill are the same thing, in whatever number: who ordered anew may
    // have paid already.
    thing: `order ${bill.goods.replace(/x\d+/g, '')}`,
    isRepeatable: (earlier) =>
      method === 'coins' && earlier.is === 'bill' && earlier.billId === bill.purchase_record_id,
    isWanted,
    pay: (paying) =>
      whileLoading(t.paying, async (setText) =>
        method === 'coins'
          ? payByCoins(bill, paying)
          : payByChannel({
              channel: method,
              till: 'purchase',
              body: { purchase_record_id: bill.purchase_record_id },
              paying,
              onChecking: () => setText(t.checking),
            }),
      ),
  });
}
