import { useEffect, useEffectEvent } from 'react';
import { useAct } from '@/core/acting';
import { listen } from '@/core/events';
import { announcer } from '@/core/kit/announcer';
import { showAlert } from '@/core/kit/overlay';
import { colors } from '@/core/kit/theme';
import { useList, type LoadedList } from '@/core/loading';
import { showFailure } from '@/shared/account/showFailure';
import { useOwnContent } from '@/shared/account/useOwnContent';
import { readOrder, type OrderRecord } from './records';
import { confirmReceipt, ordersRequest } from './requests';
import { received } from './rules';
import { receivingTexts } from './texts';

const { words, say } = announcer(receivingTexts);

/** What the listener has bought. */
export function useOrders() {
  const list = useList({
    request: ordersRequest,
    read: readOrder,
    idOf: (order) => order.purchase_record_id,
  });
  const reload = useEffectEvent(list.retry);
  useEffect(() => listen('onChangeOrders', () => reload()), []);
  return useOwnContent(list, list.items.length === 0);
}

/** Confirms that an order has arrived. */
export function useReceipt(
  { purchase_record_id: id }: OrderRecord,
  { change, retry }: Pick<LoadedList<OrderRecord>, 'change' | 'retry'>,
) {
  const asking = useAct();
  const { run, isBusy } = useAct();

  async function receive() {
    const { title, askForReceive: message, cancel, confirm } = words();
    const buttons = [cancel, { text: confirm, bold: true, color: colors.leaf }];
    if ((await asking.run(() => showAlert({ title, message, buttons }))) !== 1) return;
    const answer = await run(() => confirmReceipt(id));
    if (!answer) return;
    const { outcome } = answer;
    // Another device may have confirmed it, or this one, if the answer was lost.
    if (outcome === 'canNotReceive' || outcome === 'notFoundError' || outcome === 'unknown')
      retry();
    if (outcome === 'refused' || outcome === 'neverSent' || outcome === 'unknown') {
      showFailure(outcome);
      return;
    }
    if (outcome === 'received') {
      change((shown) =>
        shown.map((order) => (order.purchase_record_id === id ? received(order) : order)),
      );
    }
    await say(words()[outcome]);
  }

  return { receive: () => void receive(), isBusy };
}
