import { isRecord } from '@/core/isRecord';
import { getState } from '@/core/state';
import { createStore } from '@/core/store';
import { readJsonCache, writeJsonCache } from './replyCache';
import { buildPath } from './url';
import { clearReadMarks, markRead, type Id, type MarkedKind } from './readMarkers';
import { requestNextPage, requestPage, type Page, type Request } from './request';

export interface PagedListOptions<Item> {
  /** The first page. */
  request: Request;
  idOf: (item: Item) => Id;
  /** Show the reply of the last visit until the server answers. */
  cached?: boolean;
  /** Retire the new marks of items that were opened, by their read markers. */
  marker?: MarkedKind;
}

export interface PagedListState<Item> {
  items: Item[];
  status: 'loading' | 'loaded' | 'failed';
  /** A pull to refresh is under way. */
  refreshing: boolean;
  loadingMore: boolean;
  hasMore: boolean;
  meta: Record<string, unknown>;
}

/**
 * A list that arrives in pages. The load that started last wins: an older answer that comes late
 * is dropped, and so is a next page asked for before a refresh.
 */
export class PagedList<Item extends object> {
  private store = createStore<PagedListState<Item>>({
    items: [],
    status: 'loading',
    refreshing: false,
    loadingMore: false,
    hasMore: false,
    meta: {},
  });
  private next = '';
  private generation = 0;

  constructor(private options: PagedListOptions<Item>) {}

  getState = this.store.get;
  subscribe = this.store.subscribe;

  private set(change: Partial<PagedListState<Item>>) {
    this.store.set({ ...this.getState(), ...change });
  }

  private get cacheKey() {
    const { host, version } = getState();
    return host + buildPath(this.options.request, version);
  }

  /** The rows of a page that can be told apart, without the new marks of those opened before. */
  private async toRows(objects: Item[]): Promise<Item[]> {
    const { marker, idOf } = this.options;
    const rows = objects.filter((item) => isRecord(item) && idOf(item) != null);
    return marker ? clearReadMarks(marker, idOf, rows) : rows;
  }

  /** Shows the last visit's page, then the server's. */
  open = async () => {
    const load = this.load();
    if (!this.options.cached) return load;
    const generation = this.generation;
    const kept = await readJsonCache<{ objects?: Item[] }>(this.cacheKey);
    if (Array.isArray(kept?.objects)) {
      const items = await this.toRows(kept.objects);
      const isFirst = this.getState().items.length === 0 && this.getState().status !== 'loaded';
      if (generation === this.generation && isFirst) this.set({ items, status: 'loaded' });
    }
    return load;
  };

  /** Asks for the first page again; the rows stay until it has come. */
  load = async () => {
    const generation = ++this.generation;
    const page = await requestPage<Item>(this.options.request);
    const items = page && (await this.toRows(page.objects));
    if (generation !== this.generation) return;
    if (!page || !items) {
      const status = this.getState().items.length > 0 ? 'loaded' : 'failed';
      this.set({ status, refreshing: false, loadingMore: false });
      return;
    }
    this.next = page.next;
    this.set({
      items,
      status: 'loaded',
      refreshing: false,
      loadingMore: false,
      hasMore: page.next !== '',
      meta: page.meta,
    });
    this.keep(page.objects);
  };

  private keep(objects: Item[]) {
    if (!this.options.cached) return;
    writeJsonCache(this.cacheKey, { objects }).catch((error: Error) =>
      console.warn('reply cache:', error.name),
    );
  }

  refresh = () => {
    this.set({ refreshing: true });
    return this.load();
  };

  retry = () => {
    this.set({ status: 'loading' });
    return this.load();
  };

  loadNext = async () => {
    if (!this.next || this.getState().loadingMore || this.getState().refreshing) return;
    const generation = this.generation;
    this.set({ loadingMore: true });
    const page: Page<Item> | undefined = await requestNextPage<Item>(this.next);
    const items = page && (await this.toRows(page.objects));
    if (generation !== this.generation) return;
    if (!page || !items) {
      this.set({ loadingMore: false });
      return;
    }
    this.next = page.next;
    const { idOf } = this.options;
    const shown = new Set(this.getState().items.map(idOf));
    this.set({
      items: [...this.getState().items, ...items.filter((item) => !shown.has(idOf(item)))],
      loadingMore: false,
      hasMore: page.next !== '',
    });
  };

  /** Changes the rows here and in the page kept for the next visit. */
  update = (change: (items: Item[]) => Item[]) => {
    const items = change(this.getState().items);
    this.set({ items });
    this.keep(items);
  };

  /** Called when an item is opened: it is not new any more. */
  markOpened = (item: Item & { is_new?: boolean }) => {
    const { marker, idOf } = this.options;
    if (!marker || !item.is_new) return;
    const id = idOf(item);
    void markRead(marker, id);
    this.set({
      items: this.getState().items.map((row) =>
        idOf(row) === id ? { ...row, is_new: false } : row,
      ),
    });
  };
}
