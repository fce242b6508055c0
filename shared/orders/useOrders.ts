import { useAct } from '@/core/acting';
import { showAlert } from '@/core/kit/overlay';
import { speaker } from '@/core/kit/speaker';
import { colors } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import { readOrder, type OrderRecord } from './records';
import { confirmReceipt, ordersRequest } from './requests';
import { received } from './rules';
import { receivingTexts } from './texts';

const { words, say } = speaker(receivingTexts);

/** What the listener has bought, and the confirmation that it has arrived. */
export function useOrders() {
  const orders = useList({
    request: ordersRequest,
    read: readOrder,
    idOf: (order) => order.purchase_record_id,
  });
  const asking = useAct();
  const { run } = useAct();

  async function receive({ purchase_record_id: id }: OrderRecord) {
    const { title, askForReceive: message, cancel, confirm } = words();
    const buttons = [cancel, { text: confirm, bold: true, color: colors.leaf }];
    if ((await asking.run(() => showAlert({ title, message, buttons }))) !== 1) return;
    const answer = await run(() => confirmReceipt(id));
    if (!answer) return;
    const { outcome } = answer;
    if (outcome === 'refused' || outcome === 'neverSent' || outcome === 'unknown') return;
    if (outcome === 'received') {
      orders.change((shown) =>
        shown.map((order) => (order.purchase_record_id === id ? received(order) : order)),
      );
    }
    await say(words()[outcome]);
  }

  return { orders, receive: (order: OrderRecord) => void receive(order) };
}
