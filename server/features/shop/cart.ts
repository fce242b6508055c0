import { productById, type Product, type Style } from '../../content/products';
import { named } from '../../content/records';
import type { Text } from '../../content/types';
import { page } from '../../http/paging';
import { json } from '../../http/reply';
import { forUser, route, type Call } from '../../http/router';
import { countIds, keep, type User } from '../../state';
import { shopProductRecord, styleRecord } from './records';

type Line = { id: number; quantity: number } & (
  | { product: Product; style: Style }
  /** Goods that have left the shop; only their names are known. */
  | { gone: { name: Text; style: Text } }
);

const MOST = 100;

const nextId = countIds(5);

/** A user's cart. That of the known user `vip` holds things that can't be bought any more. */
const carts = keep((user: User): Line[] => {
  if (user.username !== 'vip') return [];
  const line = (id: number, productId: number, styleIndex: number, quantity = 1): Line => {
    const product = productById.get(productId)!;
    return { id, quantity, product, style: product.styles[styleIndex]! };
  };
  return [
    line(1, 15, 0, 2),
    line(2, 16, 0),
    line(3, 21, 2),
    line(4, 27, 1),
    {
      id: 5,
      quantity: 1,
      gone: {
        name: ['蝉鸣风铃', '蟬鳴風鈴', 'Cicada Wind Bell'],
        style: ['盛夏', '盛夏', 'High Summer'],
      },
    },
  ];
});

function lineRecord(line: Line, { state, origin }: Call) {
  const common = { shop_car_item_id: line.id, quantity: line.quantity };
  if ('gone' in line) {
    return {
      ...common,
      is_valid: false,
      for_sale: false,
      ...named('product_name', line.gone.name),
      ...named('purchasable_item_short_name', line.gone.style),
    };
  }
  const { product, style } = line;
  const [chs, cht, eng] = product.closed ?? style.closed ?? ['', '', ''];
  return {
    ...common,
    is_valid: true,
    for_sale: chs === '',
    reason: { chs, cht, eng },
    product: shopProductRecord(state, origin, product),
    purchasable_item: styleRecord(state, origin, product, style),
  };
}

const add = forUser({ code: 40001 }, ({ state, user, body }) => {
  const { product_id, purchasable_item_id } = body;
  if (!Number.isInteger(product_id)) return { code: 40002 };
  const product = productById.get(Number(product_id));
  if (!product) return { code: 40003 };
  if (!Number.isInteger(purchasable_item_id)) return { code: 40004 };
  const style = product.styles.find(({ id }) => id === purchasable_item_id);
  if (!style) return { code: 40005 };
  const lines = carts(user);
  const known = lines.find((line) => 'style' in line && line.style === style);
  if (known) known.quantity = Math.min(MOST, known.quantity + 1);
  else lines.unshift({ id: nextId(state), quantity: 1, product, style });
  return { code: 200 };
});

/** Removes bought pieces from the cart. */
export function takeFromCart(user: User, style: Style) {
  const lines = carts(user);
  const index = lines.findIndex((line) => 'style' in line && line.style === style);
  const line = lines[index];
  if (line && --line.quantity === 0) lines.splice(index, 1);
}

const missing = () => json({ error_message: 'No such line' }, 404);

export const cartRoutes = [
  route('GET', 'shop_car_item', (call) =>
    page(call, call.user ? carts(call.user) : [], (line) => lineRecord(line, call)),
  ),
  route('POST', 'shop_car_item/add', add),
  route(
    'PATCH',
    'shop_car_item/:id',
    forUser({ code: 40001 }, ({ user, params, body }) => {
      const line = carts(user).find(({ id }) => id === Number(params.id));
      if (!line) return missing();
      const quantity = Number(body.quantity);
      if (!Number.isInteger(quantity) || quantity < 1 || quantity > MOST)
        return json({ error_message: 'quantity: 1 to 100' }, 400);
      line.quantity = quantity;
      return { code: 200 };
    }),
  ),
  route(
    'DELETE',
    'shop_car_item/:id',
    forUser({ code: 40001 }, ({ user, params }) => {
      const lines = carts(user);
      const index = lines.findIndex(({ id }) => id === Number(params.id));
      if (index < 0) return missing();
      lines.splice(index, 1);
      return { code: 200 };
    }),
  ),
];
