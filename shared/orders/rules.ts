import { info } from '@/core/device/info';
import { formatBillNumber } from '@/core/kit/formatters';
import { localized, textsFor } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { coinText, isPaid, yuanText } from '@/shared/payments/money';
import type { AfterSaleApplyRecord, OrderDetailRecord, OrderRecord } from './records';
import { amountTexts, orderTexts } from './texts';

const COMPLETED = 2;
/** States of an order whose receipt can be confirmed: packed, on its way, arrived. */
const RECEIVABLE: readonly number[] = [0, 1, 4];

export const canReceive = ({ status }: Pick<OrderRecord, 'status'>) => RECEIVABLE.includes(status);

/** Whether nobody has to do anything about the order any more. */
export const isSettled = ({ status }: Pick<OrderRecord, 'status'>) =>
  status === COMPLETED || status === 4;

/** The order after the buyer has confirmed its receipt, with the new state in all languages. */
export function received<Order extends OrderRecord>(order: Order): Order {
  const [status_text, status_text_cht, status_text_eng] = orderTexts.completed;
  return { ...order, status: COMPLETED, status_text, status_text_cht, status_text_eng };
}

export const orderNumber = ({ purchase_record_id, transaction_id }: OrderRecord) =>
  info.layout === 'phone' ? formatBillNumber(purchase_record_id) : transaction_id;

type Paid = Pick<OrderRecord, 'paid_way'>;

/** The price of one piece, in what the order was paid with. */
export const priceText = ({ paid_way }: Paid, price: number, language: Language) =>
  paid_way === 0 ? coinText(price) + textsFor(amountTexts.coins, language).coin : yuanText(price);

/** The sum with its parts. It is called paid only if it surely is. */
export function amounts(order: OrderRecord, language: Language) {
  const t = textsFor(amountTexts[order.paid_way === 0 ? 'coins' : 'money'], language);
  return {
    sum: (isPaid(order) ? t.paid : t.sum).replace('{totalFee}', coinText(order.total_fee)),
    parts: t.parts
      .replace('{productsFee}', coinText(order.products_fee))
      .replace('{discount}', coinText(order.discount))
      .replace('{transportFee}', coinText(order.transport_fee)),
  };
}

export const isDelivered = ({ receiver, phone, address }: OrderRecord) =>
  receiver !== '' && phone !== '' && address !== '';

/** Carrier and parcel number; empty until both are known. */
export const parcelText = (order: OrderRecord, language: Language) =>
  order.express_company !== '' && order.express_no !== ''
    ? `${localized(order, 'express_company', language)} ${order.express_no}`
    : undefined;

/** What can be done with the benefit of a souvenir card before the card has arrived. */
export function cardState({
  product_key,
  quantity,
  gift_card_records: cards,
}: Pick<OrderDetailRecord, 'product_key' | 'quantity' | 'gift_card_records'>) {
  if (product_key !== 'souvenirCard' || quantity < 1) return undefined;
  if (quantity > 1) return 'several';
  if (cards.length > 1) return undefined;
  return cards[0]?.is_exchanged ? 'exchanged' : 'open';
}

type Applied = Pick<AfterSaleApplyRecord, 'apply_status' | 'return_address'>;

/** Whether the after-sale page says where to send the goods. */
export const hasReturnAddress = ({ apply_status, return_address }: Applied) =>
  [2, 3, 5].includes(apply_status) && return_address !== '';

/** True when the last application has ended without the matter being settled. */
export const canApplyAgain = ({ apply_status }: Pick<Applied, 'apply_status'>) =>
  apply_status === 5 || apply_status === 6;
