import { useList } from '@/core/loading';
import { useLoadedAhead } from '@/core/navigation/loadAhead';
import { pageOf } from '@/shared/content/pages';
import { readProduct } from '@/shared/products/records';

const request = { path: ['product_for_store'], query: { visible_for_store: true, limit: 8 } };

/** The products on the shop's front page. */
export function useStoreFront() {
  useLoadedAhead([pageOf('product') ?? '']);
  return useList({ request, read: readProduct, idOf: ({ product_id }) => product_id });
}
