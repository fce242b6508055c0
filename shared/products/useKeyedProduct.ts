import { isRecord } from '@/core/isRecord';
import { useRecord } from '@/core/loading';
import { list, record } from '@/core/loading/read';
import type { Query } from '@/core/server/url';
import { readProduct, type ProductRecord } from './records';

const readProducts = record({ objects: list(readProduct) });

const read = (reply: unknown) =>
  isRecord(reply) && Array.isArray(reply.objects) ? readProducts(reply) : undefined;

/** Stands in for a product that the shop doesn't have: it has no content, and can't be bought. */
const noProduct = readProduct({ product_id: -1 })!;

interface Options {
  lastQuery?: Query;
  isCached?: boolean;
  onReply?: () => void;
}

/** Loads a product that has a page of its own, by its key. */
export function useKeyedProduct(product_key: string, { lastQuery, ...options }: Options = {}) {
  const load = useRecord({
    ...options,
    request: { path: ['product'], query: { product_key }, lastQuery },
    read,
  });
  const productIn = (reply: typeof load.record) => reply && (reply.objects[0] ?? noProduct);
  return {
    ...load,
    record: productIn(load.record),
    loadNow: async () => productIn(await load.loadNow()),
    change: (to: (product: ProductRecord) => ProductRecord) =>
      load.change(({ objects: [product, ...others], ...reply }) => ({
        ...reply,
        objects: product ? [to(product), ...others] : [],
      })),
  };
}
