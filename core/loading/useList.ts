import { useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';
import { useMemo } from 'react';
import { clearReadMarks, markRead, type Id, type MarkedKind } from '@/core/server/readMarkers';
import { buildPath } from '@/core/server/url';
import { getState } from '@/core/state';
import { ask, readPage, type Page } from './ask';
import { kept } from './kept';
import {
  client,
  contentBefore,
  loadAnew,
  loadFirst,
  loadFor,
  useKey,
  useLoading,
  whatLoads,
  type Loading,
  type LoadOptions,
} from './queries';
import { number } from './read';
import { useFollowing, type Following } from './useFollowing';

export interface LoadedList<Item> extends Loading {
  items: Item[];
  /** Loads the first page anew and waits for it; undefined when that fails. */
  loadNow: () => Promise<Item[] | undefined>;
  /** What the server says beside the items, on the first page. */
  meta: Record<string, unknown>;
  /** How many items there are in all, with those of pages not loaded yet. */
  total: number;
  /** `none`: the end is reached; `waiting`: there is a next page. */
  more: 'none' | 'waiting' | 'loading' | 'failed';
  /** Loads the next page; also tries again after a failure. */
  loadMore: () => void;
  /** Changes the items wherever they are shown. An older list that is on its way won't undo it. */
  change: (to: (items: Item[]) => Item[]) => void;
  /** Takes an item's new mark away; call it when the item is opened. */
  markOpened: (item: Item & { is_new?: boolean }) => void;
}

interface ListOptions<Item> extends LoadOptions<Item> {
  idOf: (item: Item) => Id | undefined;
  /** The kind of read marker that takes the new marks off items opened before. */
  marker?: MarkedKind;
  /**
   * Asks for the next page by the number of rows that came and haven't gone since: behind rows kept from
   * the last visit, which come without its address, and always if the request itself has an offset.
   */
  pagesByOffset?: boolean;
  /** Called with each first page that the server sends. */
  onReply?: (items: Item[]) => void;
  /** Asks how its items are getting on while its page is in front and something is under way. */
  follow?: ListFollowing<Item>;
}

interface ListFollowing<Item> extends Following<Item[]> {
  /** Brings the change that the answer makes to the items; nothing when it is of no use. */
  ask: (items: Item[]) => Promise<((items: Item[]) => Item[]) | undefined>;
}

/** After so many pages without anything new, a list counts as ended. */
const EMPTY_PAGES = 3;

type Pages<Item> = InfiniteData<Page<Item>, string>;

type Meta = Page<unknown>['meta'];

const readTotal = number();

/** How many items the server says it has; undefined when it doesn't say. */
const totalOf = ({ total_count }: Meta) => Math.max(0, readTotal(total_count) ?? 0);

/** Corrects the total after items were added or removed. */
const recount = (meta: Meta, difference: number): Meta =>
  meta.total_count === undefined
    ? meta
    : { ...meta, total_count: Math.max(0, totalOf(meta) + difference) };

/**
 * Corrects the offset in a next page's address, if it has one: when items were added or removed, the
 * server's list has moved as well.
 */
const movedBy = (difference: number, next: string) =>
  next.replace(
    /([?&]offset=)(\d+)/,
    (_, name: string, offset: string) => name + Math.max(0, Number(offset) + difference),
  );

const rowsIn = (pages: readonly Page<unknown>[]) =>
  pages.reduce((sum, { rowCount }) => sum + rowCount, 0);

const itemsIn = <Item>(pages: Pages<Item> | undefined) =>
  pages?.pages.flatMap(({ items }) => items) ?? [];

/**
 * A list that arrives in pages, for as long as the page shows it. It follows the request, the user
 * and the memberships it needs; what was good stays until something better comes.
 */
export function useList<Item extends object>(options: ListOptions<Item>): LoadedList<Item> {
  const { request, read, idOf, isCached, marker, pagesByOffset, onReply, follow } = options;
  const key = useKey('list', options);
  const [, , userId] = key;

  /** Drops items that came twice, and takes the new marks off those opened before. */
  async function tidy(page: Page<Item>, before: Item[] = []): Promise<Page<Item>> {
    const known = new Set(before.map(idOf));
    const items = page.items.filter((item) => {
      const id = idOf(item);
      if (id === undefined || known.has(id)) return false;
      known.add(id);
      return true;
    });
    const clean = marker ? await clearReadMarks(marker, idOf as (item: Item) => Id, items) : items;
    return { ...page, items: clean };
  }

  /**
   * Keeps a page for the next visit, without the next page's address, which may be out of date
   * then.
   */
  const keep = ({ items, meta: { total_count } }: Page<Item>) => {
    if (isCached) kept.write(request!, userId, { objects: items, meta: { total_count } });
  };

  function nextOf({ next, meta }: Page<Item>, pages: Page<Item>[]) {
    const isKept = next === '' && meta.next === undefined;
    const counts = pagesByOffset && (isKept || request?.query?.offset !== undefined);
    if (!counts || !request) return next;
    const offset = rowsIn(pages);
    const at = { ...request, query: { ...request.query, offset } };
    const hasMore = meta.total_count === undefined ? next !== '' : offset < totalOf(meta);
    return hasMore && buildPath(at, getState().version);
  }

  const query = useInfiniteQuery(
    {
      queryKey: key,
      enabled: request !== undefined,
      placeholderData: () => contentBefore<Pages<Item>>(key),
      initialPageParam: '',
      getNextPageParam(page: Page<Item>, pages: Page<Item>[], _: string, asked: string[]) {
        const next = nextOf(page, pages);
        // A server that names the same page again, or one empty page after the other, would be
        // asked for ever.
        const latest = pages.slice(-EMPTY_PAGES);
        const isOver = latest.length === EMPTY_PAGES && latest.every(({ items }) => !items.length);
        return next && !isOver && !asked.includes(next) ? next : undefined;
      },
      // Loading anew starts over with the first page. The package knows this option, but leaves it
      // out of this hook's type.
      ...{ pages: 1 },
      async queryFn(context) {
        const { pageParam: next, signal } = context;
        if (next) {
          const { isAnonymous, patience } = request ?? {};
          const at = { next, signal, isAnonymous, patience };
          const page = await loadFor(key, signal, ask(at, readPage(read)));
          return tidy(page, itemsIn(client.getQueryData<Pages<Item>>(key)));
        }
        const page = await loadFirst({
          key,
          request,
          context,
          isCached,
          load: async (at) => tidy(await ask(at, readPage(read))),
          async open(reply) {
            const last = readPage(read)(reply);
            return last && { pages: [await tidy(last)], pageParams: [''] };
          },
        });
        keep(page);
        onReply?.(page.items);
        return page;
      },
    },
    client,
  );

  const { data, error, refetch, fetchNextPage, hasNextPage } = query;
  const { isFetchingNextPage, isFetchNextPageError } = query;

  const loading = useLoading(
    { data, error: isFetchNextPageError ? null : error },
    async function reload() {
      const wantsMore = whatLoads(key) === 'more';
      await refetch();
      if (wantsMore) await fetchNextPage();
    },
  );

  async function loadMore() {
    if (!hasNextPage) return;
    // While the first page is loaded anew, the next page waits for it: it must follow the new one.
    if (whatLoads(key) === 'start') await refetch({ cancelRefetch: false });
    await fetchNextPage({ cancelRefetch: false });
  }

  function change(to: (items: Item[]) => Item[]) {
    const held = client.getQueryData<Pages<Item>>(key);
    const [first] = held?.pages ?? [];
    if (!first) return loadAnew(key);
    const running = whatLoads(key);
    const before = itemsIn(held);
    const items = to(before);
    const difference = items.length - before.length;
    const rowCount = rowsIn(held!.pages) + difference;
    const { next: named } = held!.pages.at(-1)!;
    // A list that ended as the server named a page again stays at its end.
    const next = held!.pageParams.includes(named) ? '' : movedBy(difference, named);
    const page = { items, rowCount, next, meta: recount(first.meta, difference) };
    client.setQueryData<Pages<Item>>(key, { pages: [page], pageParams: [''] });
    keep(page);
    if (running === 'start') void refetch();
    if (running === 'more') void fetchNextPage();
  }

  const shown = loading.status === 'missing' ? undefined : data;
  const waiting = isFetchNextPageError ? 'failed' : 'waiting';
  const items = useMemo(() => itemsIn(shown), [shown]);
  const meta = shown?.pages[0]?.meta ?? {};
  useFollowing({
    subject: key.join(),
    isUnderWay: follow !== undefined && items.length > 0 && follow.while?.(items) !== false,
    first: 0,
    every: follow?.every ?? 0,
    async ask() {
      const to = await follow!.ask(items);
      return to && (() => change(to));
    },
  });
  return {
    ...loading,
    items,
    async loadNow() {
      const answer = await refetch();
      // The user's rights may have changed meanwhile, and the items with them.
      const { data: latest, isError } = answer.isPlaceholderData ? await refetch() : answer;
      return isError ? undefined : itemsIn(latest);
    },
    meta,
    total: Math.max(totalOf(meta), items.length),
    more: isFetchingNextPage ? 'loading' : hasNextPage ? waiting : 'none',
    loadMore: () => void loadMore(),
    change,
    markOpened(item) {
      if (!marker || !item.is_new) return;
      const id = idOf(item)!;
      void markRead(marker, id);
      change((items) => items.map((row) => (idOf(row) === id ? { ...row, is_new: false } : row)));
    },
  };
}
