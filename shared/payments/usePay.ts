import { useEffect, useState } from 'react';
import { useAct, whileLoading } from '@/core/acting';
import { act } from '@/core/acting/act';
import { wechat } from '@/core/device/wechat';
import { emit } from '@/core/events';
import { recordsIn } from '@/core/isRecord';
import { showToast } from '@/core/kit/overlay';
import { speaker } from '@/core/kit/speaker';
import { openRoute, useOwnPage } from '@/core/navigation';
import { isSignedIn, refreshProfile } from '@/core/session';
import { getState } from '@/core/state';
import { localized } from '@/core/state/language';
import { keepBalance } from './coinPurchase';
import { billTill, payByChannel, type Channel, type Paid } from './payChannels';
import { settleDoubts } from './payOnce';
import { failureText, payTexts } from './payTexts';
import { askToRecharge, askToSignIn } from './prompts';

export type Method = 'coins' | Channel;

const { words, say } = speaker(payTexts);
const till = billTill('purchase');
type Refusal = (typeof till.refusals)[keyof typeof till.refusals] | 'tooFewCoins';

async function payByCoins(purchase_record_id: number): Promise<Paid<Refusal>> {
  const userId = getState().my_profile.id;
  const { outcome, code, reply } = await act(
    {
      path: ['purchase', 'coin_pay'],
      body: { purchase_record_id },
      success: 'code',
    },
    { ...till.refusals, 84010: 'tooFewCoins', success: 'paid' },
  );
  if (outcome === 'neverSent' || outcome === 'unknown') {
    // Brings the balance up to date, by which a lost answer is judged.
    void refreshProfile();
    return { outcome: 'unanswered', code: -1, reply, wasOffline: outcome === 'neverSent' };
  }
  if (outcome === 'paid') keepBalance(userId, reply.coin_balance);
  return { outcome, code, reply };
}

/** Whether WeChat is there; true until it turns out to be missing. */
export function useHasWechat() {
  const [hasWechat, setHasWechat] = useState(true);
  useEffect(() => {
    wechat.isInstalled().then(setHasWechat, () => undefined);
  }, []);
  return hasWechat;
}

/** Pays a bill that the server holds, says what came of it, and leads to the purchase. */
export function usePay(billId: number) {
  const { run, isBusy } = useAct();
  const page = useOwnPage();
  const hasWechat = useHasWechat();
  useEffect(() => {
    if (isSignedIn()) void settleDoubts();
  }, []);

  /** Opens the purchase above the tab below, which closes this page and its checkout. */
  const openPurchase = (id: number) => openRoute('PurchaseRecord', { id });

  async function finish(id: number) {
    await say(words().paid);
    emit('productPaySuccess', {});
    openPurchase(id);
  }

  async function tell(method: Method, { outcome, code, reply, wasOffline }: Paid<Refusal>) {
    const t = words();
    switch (outcome) {
      case 'paid':
        return finish(Number(reply.purchase_record_id ?? billId));
      case 'signedOut':
        return askToSignIn(words());
      case 'tooFewCoins':
        return askToRecharge(words());
      case 'alreadyPaid':
        await say(t.alreadyPaid);
        return openPurchase(billId);
      case 'outOfStock': {
        const { current_language } = getState();
        const names = recordsIn(reply.data).map((item) =>
          localized(item, 'purchasable_item_name', current_language),
        );
        return say([t.outOfStock, ...names].join('\n'));
      }
      case 'notPaid':
        return say(`${t.notPaid} [${code}]`);
      case 'refused':
      case 'unclear':
        return say(`[${code}] ${t.unknownError}`);
      case 'unanswered': {
        const start = method === 'coins' ? '[-1] ' : '';
        return say(
          `${start}${t.unknownError}\n${failureText(wasOffline ? 'neverSent' : 'unknown')}`,
        );
      }
      case 'cancelled':
      case 'notOpened':
      case 'notYet':
        return undefined;
      default:
        return say(t[outcome]);
    }
  }

  async function pay(method: Method) {
    if (!isSignedIn()) {
      void askToSignIn(words());
      return;
    }
    const { paying, checking } = words();
    const ended = await run(() =>
      whileLoading(paying, async (setText) => {
        const onChecking = () => setText(checking);
        const body = { purchase_record_id: billId };
        const result =
          method === 'coins'
            ? await payByCoins(billId)
            : await payByChannel({ channel: method, till, body, onChecking });
        // The buyer has left the page, but must hear of the payment before ordering the same again.
        if (result.outcome === 'paid' && !page.isOpen()) {
          emit('productPaySuccess', {});
          showToast(words().paid);
        }
        return result;
      }),
    );
    if (ended) await tell(method, ended);
  }

  return { pay: (method: Method) => void pay(method), isBusy, hasWechat };
}
