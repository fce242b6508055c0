import { formatShortPrice } from '@/core/kit/formatters';
import { localized, textsFor } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { yuanText, type Price } from '@/shared/payments/money';
import type { ProductRecord, PurchasableItemRecord } from './records';
import { texts } from './texts';

const ON_SALE = 3;
const OTHER_STATUS = 6;
const FOR_SALE = 1;

export const hasMemberPrice = ({ price, vip_price }: Price) => price !== vip_price;

type Stocked = Pick<PurchasableItemRecord, 'unlimited_inventory' | 'inventory_quantity'>;

export const isSoldOut = ({ unlimited_inventory, inventory_quantity }: Stocked) =>
  !unlimited_inventory && inventory_quantity <= 0;

const isForSale = (item: PurchasableItemRecord) => item.purchasable_item_status === FOR_SALE;

/**
 * Price of the chosen style, with the one for members. While none is chosen, it is the product's
 * own text.
 */
export function shownPrice(
  product: ProductRecord,
  item: PurchasableItemRecord | undefined,
  language: Language,
) {
  if (!item) return { price: localized(product, 'price_text', language), memberPrice: '' };
  return {
    price: (item.use_price_text && localized(item, 'price_text', language)) || yuanText(item.price),
    memberPrice: hasMemberPrice(item)
      ? textsFor(texts, language).forMembers.replace('{price}', formatShortPrice(item.vip_price))
      : '',
  };
}

/** Stock of several styles together. */
function stockOf(items: readonly Stocked[]) {
  if (items.some((item) => item.unlimited_inventory)) return Infinity;
  return items.reduce((sum, { inventory_quantity }) => sum + Math.max(0, inventory_quantity), 0);
}

function wordStock(stock: number, language: Language) {
  const t = textsFor(texts, language);
  if (stock === Infinity) return '';
  return stock > 0 ? `${t.stock}${stock}` : t.outOfStock;
}

/** Text on the stock, below each style's name. */
export const getPurchasableItemStockText = (
  product: ProductRecord,
  item: PurchasableItemRecord,
  language: Language,
) =>
  isForSale(item)
    ? stockText(product, item, language)
    : localized(item, 'purchasable_item_status_text', language);

/** Text on the stock of the chosen style, or of the whole product while none is chosen. */
export function stockText(
  product: ProductRecord,
  item: PurchasableItemRecord | undefined,
  language: Language,
) {
  if (product.product_status !== ON_SALE || (item && !isForSale(item))) return '';
  return wordStock(stockOf(item ? [item] : product.purchasable_items), language);
}

/** The buy button's label, and whether it can be pressed. */
export function buyButton(
  product: ProductRecord,
  item: PurchasableItemRecord | undefined,
  language: Language,
): { canBuy: boolean; label: string } {
  const t = textsFor(texts, language);
  const not = (label: string) => ({ canBuy: false, label });
  if (product.product_status !== ON_SALE) {
    const kind = product.product_status === OTHER_STATUS ? 'others' : 'product';
    return not(localized(product, `${kind}_status_text`, language));
  }
  if (item && !isForSale(item)) {
    return not(localized(item, 'purchasable_item_status_text', language));
  }
  const hasStock = stockOf(item ? [item] : product.purchasable_items) > 0;
  return hasStock ? { canBuy: true, label: t.buy } : not(t.soldOut);
}
