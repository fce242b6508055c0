import { localized } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { toCheckoutDetail, type CheckoutDetail } from '@/shared/products/checkoutDetail';
import { sumFor } from '@/shared/payments/money';
import { isSoldOut } from '@/shared/products/rules';
import type { ShopCarItemRecord } from './records';

/** The goods of a line; undefined when the shop doesn't have them any more. */
export function goodsOf({ is_valid, product, purchasable_item }: ShopCarItemRecord) {
  return is_valid && product && purchasable_item ? { product, item: purchasable_item } : undefined;
}

export function getProductName(line: ShopCarItemRecord, language: Language) {
  return localized(goodsOf(line)?.product ?? line, 'product_name', language);
}

export function getPurchasableItemShortName(line: ShopCarItemRecord, language: Language) {
  const item = goodsOf(line)?.item;
  return item
    ? localized(item, 'short_name', language)
    : localized(line, 'purchasable_item_short_name', language);
}

/** Sum of the chosen lines, without those that can't be bought now. */
export function totalOf(lines: readonly ShopCarItemRecord[], isVip: boolean) {
  const priced = lines.flatMap((line) => {
    const goods = line.for_sale && goodsOf(line);
    return goods ? [{ ...goods.item, quantity: line.quantity }] : [];
  });
  return sumFor(priced, isVip);
}

/** The order for the chosen lines, or why there can be none. */
export function orderOf(
  lines: readonly ShopCarItemRecord[],
): CheckoutDetail[] | 'noSelectItem' | 'includeInvalidItems' {
  const details = lines.flatMap((line) => {
    const goods = goodsOf(line);
    const canBuy = goods && line.for_sale && !isSoldOut(goods.item);
    return canBuy ? [toCheckoutDetail(goods.product, goods.item, line.quantity)] : [];
  });
  if (details.length < lines.length) return 'includeInvalidItems';
  return details.length > 0 ? details : 'noSelectItem';
}
