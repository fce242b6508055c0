import { productById, products, specialProducts, storeProducts } from '../../content/products';
import { page } from '../../http/paging';
import { json } from '../../http/reply';
import { route } from '../../http/router';
import { sell } from '../../money/purchases';
import { cartRoutes, takeFromCart } from './cart';
import { buyerPhotos, shopProductRecord } from './records';
import { wishFields, wishRoutes } from './wishes';

for (const product of [...specialProducts, ...products]) {
  for (const style of product.styles) {
    sell({
      itemId: style.id,
      productId: product.id,
      name: style.name,
      price: style.price,
      vipPrice: style.vipPrice ?? style.price,
      stock: style.stock,
      isShipped: true,
      isWithheld: Boolean(product.closed ?? style.closed),
      takesCoupons: product.takesCoupons !== false,
      deliver: (user) => takeFromCart(user, style),
    });
  }
}

export const shopRoutes = [
  ...cartRoutes,
  ...wishRoutes,
  route('GET', 'product_for_store', (call) =>
    page(call, storeProducts, (product) => shopProductRecord(call.state, call.origin, product)),
  ),
  route('GET', 'product', (call) => {
    const key = call.query.get('product_key');
    const found = [...specialProducts, ...products].filter(
      (product) => key === null || product.key === key,
    );
    return page(call, found, (product) => ({
      ...shopProductRecord(call.state, call.origin, product),
      ...wishFields(call.user, product),
    }));
  }),
  route('GET', 'product/:id', ({ state, origin, params }) => {
    const product = productById.get(Number(params.id));
    return product
      ? shopProductRecord(state, origin, product)
      : json({ error_message: 'No such product' }, 404);
  }),
  route('GET', 'product/:id/buyer_show_images', ({ origin, params }) => {
    const product = productById.get(Number(params.id));
    return product ? buyerPhotos(origin, product) : json({ error_message: 'No such product' }, 404);
  }),
];
