import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { isSpecialProduct, openContent } from '@/shared/content/openContent';
import type { OrderDetailRecord } from './records';
import { detailTexts } from './texts';

/** Opens what was bought. Tablets can't show ordinary goods here, and say so. */
export function openBought({ product_key, product_id }: OrderDetailRecord) {
  // The shop's own page of memberships would lead away from the order.
  if (product_key === 'VIP') openRoute('SubscribeVip');
  else if (getLayout() === 'phone' || isSpecialProduct(product_key)) {
    openContent('product', { product_key, product_id });
  } else void showAlert({ message: textsNow(detailTexts).noPage });
}
