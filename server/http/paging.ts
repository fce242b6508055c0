import type { Call } from './router';

const DEFAULT_LIMIT = 20;
const LARGEST_LIMIT = 1000;

function count(value: string | null, fallback: number) {
  return value !== null && /^\d+$/.test(value) ? Number(value) : fallback;
}

/** One page of a list, with the address of the next one as a path on this host. */
export function page<Item, Drawn>(
  call: Pick<Call, 'query' | 'path'>,
  items: readonly Item[],
  draw: (item: Item) => Drawn,
  extraMeta: Record<string, unknown> = {},
) {
  const limit = Math.min(LARGEST_LIMIT, Math.max(1, count(call.query.get('limit'), DEFAULT_LIMIT)));
  const offset = count(call.query.get('offset'), 0);
  const following = offset + limit;
  let next: string | null = null;
  if (following < items.length) {
    const query = new URLSearchParams(call.query);
    query.set('limit', String(limit));
    query.set('offset', String(following));
    next = `${call.path}?${query}`;
  }
  return {
    meta: { limit, offset, next, total_count: items.length, ...extraMeta },
    objects: items.slice(offset, following).map(draw),
  };
}
