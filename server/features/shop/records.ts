import { albumById } from '../../content';
import type { Product, Style } from '../../content/products';
import { albumCover, named } from '../../content/records';
import type { Text } from '../../content/types';
import { pictureUrl } from '../../media';
import { goodById, stockOf } from '../../money/purchases';
import type { State } from '../../state';

const VIEWS = 4;
const nothing: Text = ['', '', ''];

const yuan = (cents: number) => `¥${cents / 100}`;

/** The price, or the lowest one when styles differ. */
function priceText({ styles }: Product): Text {
  const prices = styles.map(({ price }) => price);
  if (prices.length === 0) return nothing;
  const least = yuan(Math.min(...prices));
  return new Set(prices).size === 1
    ? [least, least, least]
    : [`${least} 起`, `${least} 起`, `From ${least}`];
}

const picture = (origin: string, { id }: Product, view: number, size: `${number}x${number}`) =>
  pictureUrl(origin, 'product', view ? `${id}v${view}` : id, { size });

export function styleRecord(state: State, origin: string, product: Product, style: Style) {
  const { id, name, price, vipPrice, stock, closed = nothing, album } = style;
  const cover = album === undefined ? undefined : albumById.get(album);
  const index = product.styles.indexOf(style);
  return {
    purchasable_item_id: id,
    ...named('short_name', name),
    cover: cover ? albumCover(cover, origin) : picture(origin, product, index % VIEWS, '600x600'),
    price,
    vip_price: vipPrice ?? null,
    use_price_text: false,
    ...named('price_text', nothing),
    purchasable_item_status: closed === nothing ? 1 : 2,
    ...named('purchasable_item_status_text', closed),
    unlimited_inventory: stock === undefined,
    inventory_quantity: stock === undefined ? 0 : stockOf(state, goodById.get(id)!),
  };
}

/** The cover. Some products have a page of their own, where it has another shape. */
function coverOf(origin: string, product: Product) {
  if (product.key === 'tolvane') return `${origin}/media/pictures/tolvane.svg`;
  return picture(origin, product, 0, product.key === 'blindbox' ? '1200x620' : '900x900');
}

/** Photos that buyers have sent in. */
export const buyerPhotos = (origin: string, { buyerPhotos: count = 0 }: Product) =>
  Array.from({ length: count }, (_, index) => pictureUrl(origin, 'buyer', index));

/** A product with all that its page shows. */
export function shopProductRecord(state: State, origin: string, product: Product) {
  const { id, key = '', name, slogan, description, closed, styles } = product;
  const { isHandmade, isWide, isUnpictured } = product;
  const forStore = (view: number, size: `${number}x${number}`) =>
    isUnpictured ? '' : picture(origin, product, view, size);
  const views = Array.from({ length: VIEWS }, (_, view) => view);
  return {
    product_id: id,
    product_key: key,
    ...named('product_name', name),
    ...named('slogan', slogan),
    ...named('description', description),
    ...named('price_text', priceText(product)),
    ...named('shipping_instruction', [
      '付款后 48 小时内从杭州发出，一般三天送达。',
      '付款後 48 小時內從杭州發出，一般三天送達。',
      'Leaves Hangzhou within 48 hours of payment and usually arrives in three days.',
    ]),
    ...named(
      'created_by',
      isHandmade
        ? ['岚栖手作坊', '嵐棲手作坊', 'Corvala Handcraft Workshop']
        : ['岚栖音乐', '嵐棲音樂', 'Corvala Music'],
    ),
    created_by_key: isHandmade ? 'Corvala_handcraft_workshop' : 'Corvala',
    cover: coverOf(origin, product),
    cover_for_store: forStore(4, '600x600'),
    full_row_cover_for_store: forStore(1, '1020x600'),
    pad_cover_for_store: forStore(1, '1400x640'),
    visible_mode: isWide ? 1 : 0,
    preview_images: views.map((view) => ({
      image_url: picture(origin, product, view, '1200x900'),
    })),
    product_status: closed ? 6 : 3,
    ...named('product_status_text', closed ?? nothing),
    ...named('others_status_text', closed ?? nothing),
    can_buy: !closed,
    is_coupon_available: product.takesCoupons !== false,
    status_bar_color_mode: 0,
    buyer_show_images: buyerPhotos(origin, product)
      .slice(0, 6)
      .map((image_url) => ({ image_url })),
    purchasable_items: styles.map((style) => styleRecord(state, origin, product, style)),
  };
}
