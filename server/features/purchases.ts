import { isRecord } from '@/core/isRecord';
import { forUser, route, type Call } from '../http/router';
import { chargeCoins, goodById, openBill, settleBill, type Express } from '../purchases';

function expressOf({ body }: Call): Express | undefined {
  const { receiver, phone, address } = isRecord(body.express) ? body.express : {};
  return receiver && phone && address
    ? { receiver: String(receiver), phone: String(phone), address: String(address) }
    : undefined;
}

/** Buys one thing with coins, at once. */
const submit = forUser({ code: 62104 }, (call) => {
  const { state, user, body } = call;
  const line: unknown = Array.isArray(body.details) ? body.details[0] : undefined;
  const { purchasable_item_id, product_id, quantity } = isRecord(line) ? line : {};
  const good = goodById.get(Number(purchasable_item_id));
  if (!good) return { code: 84005 };
  if (good.productId !== product_id) return { code: 84002 };
  if (!Number.isInteger(quantity) || Number(quantity) < 1) return { code: 84008 };
  const express = expressOf(call);
  if (good.isShipped && !express) return { code: 84009 };
  if (good.isOwned?.(user)) return { code: 84011 };
  const price = (user.is_vip ? good.vipPrice : good.price) * Number(quantity);
  if (!chargeCoins(user, price)) return { code: 84010 };
  const bill = openBill(state, user, { lines: [{ good, quantity: Number(quantity) }], express });
  settleBill(user, bill, 'coins');
  return { code: 200, purchase_record_id: bill.id, coin_balance: user.coin_balance };
});

export const purchaseRoutes = [route('POST', 'purchase/submit', submit)];
