import { useEffect, useState } from 'react';
import { useHandedOver, type useOwnPage } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { billsOf, type Bill } from './bills';

/** What the page that pays is handed by the one that has ordered. */
export interface HandedBill {
  userId: number;
  bill: Bill;
  checkout: ReturnType<typeof useOwnPage>;
}

/** The listener's own bill of this number, handed over or kept; there is no other way to its sum. */
export function useBillToPay(billId: number) {
  const userId = useAppState((state) => state.my_profile.id);
  const handed = useHandedOver<HandedBill>();
  const isHanded = handed?.userId === userId && handed.bill.purchase_record_id === billId;
  const [found, setFound] = useState<{ userId: number; bills: readonly Bill[] }>();
  useEffect(() => {
    const take = (bills: readonly Bill[]) => setFound({ userId, bills });
    billsOf(userId)
      .get()
      .then(take, () => take([]));
  }, [userId]);
  const bills = isHanded ? [handed.bill] : found?.userId === userId ? found.bills : undefined;
  const bill = bills?.find((one) => one.purchase_record_id === billId);
  return {
    status: bill ? 'loaded' : bills ? 'missing' : 'loading',
    record: bill,
    checkout: isHanded ? handed.checkout : undefined,
  } as const;
}
