import { specialProducts, type Product } from '../../content/products';
import { json, noContent } from '../../http/reply';
import { forUser, route, typed } from '../../http/router';
import { countIds, keep, type User } from '../../state';

const nextId = countIds();

/** The products on a user's wish list, with the number of each wish. */
const wishes = keep((_: User) => new Map<Product, number>());

export function wishFields(user: User | null, product: Product) {
  const id = user && wishes(user).get(product);
  return { in_wishlist: Boolean(id), wishlist_id: id ?? -1 };
}

export const wishRoutes = [
  route(
    'POST',
    'wishlist',
    forUser({ code: 81105 }, (call) => {
      const { state, user } = call;
      const key = typed(call, 'product_key');
      if (key === '') return { code: 91001 };
      const product = specialProducts.find((one) => one.key === key);
      if (!product) return { code: 91002 };
      const id = wishes(user).get(product) ?? nextId(state);
      wishes(user).set(product, id);
      return { code: 200, wishlist_id: id };
    }),
  ),
  route(
    'DELETE',
    'wishlist/:id',
    forUser(json({ code: 81105 }, 401), ({ user, params }) => {
      const wish = [...wishes(user)].find(([, id]) => id === Number(params.id));
      if (!wish) return json({ error_message: 'No such wish' }, 404);
      wishes(user).delete(wish[0]);
      return noContent;
    }),
  ),
];
