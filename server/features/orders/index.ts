import { plans } from '../../content/memberships';
import { productById } from '../../content/products';
import { named } from '../../content/records';
import type { Text } from '../../content/types';
import { page } from '../../http/paging';
import { json } from '../../http/reply';
import { forUser, route, type Call } from '../../http/router';
import { pictureUrl } from '../../media';
import { benefits, exchange, issueGiftCard, type Benefit } from '../../money/giftCards';
import { grantMembership, type Bill } from '../../money/purchases';
import { keep, type User } from '../../state';
import {
  afterSales,
  applicationOf,
  applicationRecord,
  isOpen,
  reasons,
  types,
  type Applied,
} from './afterSales';
import { canArrive, findLine, hasAfterSale, ordersOf, shipmentOf, statusTexts } from './shipments';

const nothing: Text = ['', '', ''];
const carrier: Text = ['顺风快递', '順風快遞', 'Tailwind Express'];

/** The cards that were exchanged before they arrived, by the line that they were bought with. */
const cards = keep((_: User) => new Map<number, ReturnType<typeof issueGiftCard>>());

function lineRecord(user: User, origin: string, bill: Bill, line: Bill['lines'][number]) {
  const { id, good, quantity, price } = line;
  const product = productById.get(good.productId);
  const plan = plans.find((one) => one.id === good.itemId);
  const card = cards(user).get(id);
  return {
    purchase_detail_id: id,
    product_id: good.productId,
    product_key: product?.key ?? plan?.membership.key ?? '',
    ...named('product_name', product?.name ?? good.name),
    ...named('purchasable_item_short_name', product ? good.name : nothing),
    product_cover: product
      ? pictureUrl(origin, 'product', product.id, { size: '600x600' })
      : pictureUrl(origin, 'smart', good.itemId, { size: '600x600' }),
    price,
    quantity,
    has_after_sale_service: hasAfterSale(user, bill, line),
    gift_card_records: card ? [{ is_exchanged: card.isExchanged }] : [],
  };
}

function orderRecord(bill: Bill, user: User, origin: string) {
  const { id, created, lines, total, express, paidBy } = bill;
  const { status } = shipmentOf(user, bill);
  const isSent = express !== null && status !== 0 && status !== 3;
  const sum = lines.reduce((all, { price, quantity }) => all + price * quantity, 0);
  const details = lines.map((line) => lineRecord(user, origin, bill, line));
  return {
    purchase_record_id: id,
    transaction_id: `${created.replace(/\D/g, '')}${String(id).padStart(6, '0')}`,
    status,
    ...named('status_text', statusTexts[status]),
    paid_way: paidBy === null || paidBy === 'coins' ? 0 : paidBy === 'wechat' ? 1 : 2,
    total_fee: total,
    products_fee: sum,
    discount: sum - total,
    transport_fee: 0,
    has_after_sale_service: details.some((line) => line.has_after_sale_service),
    creation_time: `${created}Z`,
    ...(express ?? { receiver: '', phone: '', address: '' }),
    ...named('express_company', isSent ? carrier : nothing),
    express_no: isSent ? `SF${String(id * 7919).padStart(12, '0')}` : '',
    details,
  };
}

const findOrder = (user: User, { id }: Call['params']) =>
  ordersOf(user).find((bill) => bill.id === Number(id));

const isSomebodys = ({ state, params }: Call) =>
  state.users.some((user) => findOrder(user, params) !== undefined);

const confirm = forUser({ code: 62104 }, (call) => {
  const { user, params } = call;
  const bill = findOrder(user, params);
  if (!bill) return { code: isSomebodys(call) ? 84021 : 84020 };
  const shipment = shipmentOf(user, bill);
  if (!canArrive(shipment.status)) return { code: 84022 };
  Object.assign(shipment, { status: 2, received: Date.now() });
  return { code: 200 };
});

const apply = forUser({ code: 62104 }, ({ state, user, body }) => {
  const { after_sale_type, reason_type, purchase_detail_id } = body;
  if (!Object.hasOwn(types, String(after_sale_type))) return { code: 84030 };
  if (!Object.hasOwn(reasons, String(reason_type))) return { code: 84031 };
  if (!Number.isInteger(purchase_detail_id)) return { code: 84032 };
  const found = findLine(user, Number(purchase_detail_id));
  if (!found) return { code: 84034 };
  const { bill, line } = found;
  if (!hasAfterSale(user, bill, line)) return { code: 84033 };
  if (shipmentOf(user, bill).status === 1) return { code: 84036 };
  const before = afterSales(user).get(line.id) ?? [];
  if (before.some(isOpen)) return { code: 84037 };
  const applied = { status: 1, type: after_sale_type, reason: reason_type } as Applied;
  afterSales(user).set(line.id, [applicationOf(state.nextId++, applied), ...before]);
  return { code: 200 };
});

const withdraw = forUser({ code: 62104 }, ({ user, params }) => {
  const application = [...afterSales(user).values()]
    .flat()
    .find(({ id }) => id === Number(params.id));
  if (application?.status !== 1) return json({ error_message: 'Nothing to cancel' }, 404);
  application.status = 6;
  return { code: 200 };
});

const YEAR_CARD = 252;

const year: Benefit = {
  description: ['听曲探索会员 365 天', '聽曲探索會員 365 天', '365 days of Music and Discover VIP'],
  grant: (_, user) => grantMembership(user, 'vip', 365),
};

/** Grants what a souvenir card stands for while the card itself is still on its way. */
const exchangeEarly = forUser({ code: 62104 }, ({ state, user, body }) => {
  const { purchase_detail_id: id } = body;
  if (!Number.isInteger(id)) return { code: 40001 };
  const found = findLine(user, Number(id));
  if (!found) {
    const isAnothers = state.users.some((other) => findLine(other, Number(id)));
    return { code: isAnothers ? 40004 : 40002 };
  }
  const { bill, line } = found;
  if (productById.get(line.good.productId)?.key !== 'souvenirCard') return { code: 40002 };
  if ([3, 5].includes(shipmentOf(user, bill).status)) return { code: 40005 };
  if (line.quantity > 1) return { code: 40006 };
  if (cards(user).has(line.id)) return { code: 40008 };
  const card = issueGiftCard(state, line.good.itemId === YEAR_CARD ? year : benefits.month);
  cards(user).set(line.id, card);
  return exchange(state, user, card.number);
});

const noOrder = json({ error_message: 'No such order' }, 404);

/** Guests have bought nothing. */
export const orderRoutes = [
  route('GET', 'purchase_record', (call) => {
    const { user, origin } = call;
    return page(call, user ? ordersOf(user) : [], (bill) => orderRecord(bill, user!, origin));
  }),
  route(
    'GET',
    'purchase_record/:id',
    forUser(noOrder, ({ user, params, origin }) => {
      const bill = findOrder(user, params);
      return bill ? orderRecord(bill, user, origin) : noOrder;
    }),
  ),
  route('PATCH', 'purchase_record/:id/confirm_receive', confirm),
  route('GET', 'after_sale_apply', (call) => {
    const line = Number(call.query.get('purchase_detail'));
    const applications = call.user && afterSales(call.user).get(line);
    return page(call, applications ?? [], applicationRecord);
  }),
  route('POST', 'after_sale_apply', apply),
  route('DELETE', 'after_sale_apply/:id', withdraw),
  route('POST', 'gift_card_record/exchange_early', exchangeEarly),
];
