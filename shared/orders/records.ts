import { isRecord } from '@/core/isRecord';
import {
  flag,
  id,
  inLanguages,
  list,
  maybe,
  number,
  record,
  text,
  type Read,
  type Reader,
} from '@/core/loading/read';

/** A line of an order. */
const readOrderDetail = record({
  purchase_detail_id: id(),
  product_id: number(-1),
  /** "VIP", "blindbox", "tolvane", "souvenirCard"; all others are ordinary products. */
  product_key: text(),
  ...inLanguages('product_name'),
  product_cover: text(),
  ...inLanguages('purchasable_item_short_name'),
  /** Price of one piece. */
  price: number(0),
  quantity: number(0),
  has_after_sale_service: flag(),
  /** Gift cards that came with a souvenir card. */
  gift_card_records: list(record({ is_exchanged: flag() })),
});
export type OrderDetailRecord = Read<typeof readOrderDetail>;

/** An order. Amounts are hundredths of a yuan, or of a coin when it was paid with coins. */
export const readOrder = record({
  purchase_record_id: id(),
  transaction_id: text(),
  status: number(-1),
  ...inLanguages('status_text', maybe(text())),
  /** 0 means that it was paid with coins. */
  paid_way: number(-1),
  total_fee: number(0),
  products_fee: number(0),
  discount: number(0),
  transport_fee: number(0),
  has_after_sale_service: flag(),
  creation_time: text(),
  receiver: text(),
  phone: text(),
  address: text(),
  ...inLanguages('express_company'),
  express_no: text(),
  details: list(readOrderDetail),
});
export type OrderRecord = Read<typeof readOrder>;

const readApplication = record({
  after_sale_apply_record_id: id(),
  creation_time: text(),
  after_sale_type_text: text(),
  reason_type_text: text(),
  apply_status: number(-1),
  apply_status_text: text(),
  return_address: text(),
});
export type AfterSaleApplyRecord = Read<typeof readApplication>;

/** The buyer's application for a line of an order. There may be several; the first one counts. */
export const readAfterSale: Reader<{ application?: AfterSaleApplyRecord }> = (reply) =>
  isRecord(reply) && Array.isArray(reply.objects)
    ? { application: list(readApplication)(reply.objects)[0] }
    : undefined;
