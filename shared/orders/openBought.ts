import { openRoute } from '@/core/navigation';
import { openContent } from '@/shared/content/openContent';
import type { OrderDetailRecord } from './records';

/** Opens what was bought. */
export function openBought({ product_key, product_id }: OrderDetailRecord) {
  // The shop's own page of memberships would lead away from the order.
  if (product_key === 'VIP' || product_key === 'Music_VIP') openRoute('SubscribeVip');
  else openContent('product', { product_key, product_id });
}
