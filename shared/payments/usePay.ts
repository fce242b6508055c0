import { useEffect, useState } from 'react';
import { wechat } from '@/core/device/wechat';
import { emit } from '@/core/events';
import { recordsIn } from '@/core/isRecord';
import { announcer } from '@/core/kit/announcer';
import { openRoute } from '@/core/navigation';
import { closeFirst } from '@/core/navigation/sectionHistory';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import { localized } from '@/core/state/language';
import type { Bill } from './bills';
import { payBill, type Method } from './payBill';
import { payTexts } from './payTexts';
import { askToRecharge, askToSignIn } from './prompts';
import { wordsFor } from './road/texts';
import { usePaying } from './road/usePaying';
import type { HandedBill } from './useBillToPay';

const { words, say } = announcer(payTexts);

/** Whether WeChat is there; true until it turns out to be missing. */
export function useHasWechat() {
  const [hasWechat, setHasWechat] = useState(true);
  useEffect(() => void wechat.isInstalled().then(setHasWechat), []);
  return hasWechat;
}

/** Pays a bill that the server holds, says what came of it, and leads to the purchase. */
export function usePay(bill: Bill, checkout: HandedBill['checkout'] | undefined) {
  const paying = usePaying();
  const hasWechat = useHasWechat();
  useEffect(() => {
    if (isSignedIn()) void refreshProfile();
  }, []);

  /**
   * Opens the purchase above the tab below, which closes this page and its checkout. Who has left
   * both stays where they are.
   */
  function openPurchase(id: number) {
    if (paying.isOpen() || checkout?.isOpen())
      closeFirst(() => openRoute('PurchaseRecord', { id }));
  }

  async function tell(billId: number, end: Awaited<ReturnType<typeof payBill>>) {
    const { outcome, reply } = end;
    const t = words();
    if (outcome === 'paid' || outcome === 'paidBefore' || outcome === 'alreadyPaid') {
      await say(t[outcome]);
      emit('productPaySuccess', {});
      openPurchase(Number(reply.purchase_record_id ?? billId));
    } else if (outcome === 'notLogin') await askToSignIn(t);
    else if (outcome === 'tooFewCoins') await askToRecharge(t);
    else if (outcome === 'outOfStock') {
      const { current_language } = getState();
      const names = recordsIn(reply.data).map((item) =>
        localized(item, 'purchasable_item_name', current_language),
      );
      await say([t.outOfStock, ...names].join('\n'));
    } else {
      const text = wordsFor(end, t);
      if (text) await say(text);
    }
  }

  function pay(method: Method) {
    if (!isSignedIn()) return void askToSignIn(words());
    void paying.pay(
      () => payBill(bill, method, paying.isOpen),
      (end) => tell(bill.purchase_record_id, end),
    );
  }

  return { pay, isBusy: paying.isBusy, hasWechat };
}
