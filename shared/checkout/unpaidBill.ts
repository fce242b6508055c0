import { loadRecord } from '@/core/loading/ask';
import { readOrder } from '@/shared/orders/records';
import { orderRequest } from '@/shared/orders/requests';
import { billsOf, goodsOf, type Bill } from '@/shared/payments/bills';
import { isPaid } from '@/shared/payments/money';
import type { Order } from './createBill';

const destination = ['receiver', 'phone', 'address'] as const;

/**
 * The bill that was written for the same order before: the same goods for the same sum to the same
 * address. Only the server knows whether it can still be paid.
 */
export async function unpaidBill(userId: number, { details, express, payable }: Order) {
  const goods = goodsOf(details);
  const bills = await billsOf(userId)
    .get()
    .catch((): Bill[] => []);
  const bill = bills.find((one) => one.goods === goods && one.payable === payable);
  const order = bill && (await loadRecord(orderRequest(bill.purchase_record_id), readOrder));
  if (!order || isPaid(order)) return undefined;
  // Servers leave out blanks that were typed around an address.
  const isSame = destination.every((part) => order[part].trim() === express[part].trim());
  return isSame ? bill : undefined;
}
