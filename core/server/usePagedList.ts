import { useEffect, useState, useSyncExternalStore } from 'react';
import { PagedList, type PagedListOptions } from './pagedList';

/** A paged list for as long as the screen is shown. A changed `key` starts it afresh. */
export function usePagedList<Item extends object>(options: PagedListOptions<Item>, key = '') {
  const [held, setHeld] = useState(() => ({ key, list: new PagedList(options) }));
  if (held.key !== key) setHeld({ key, list: new PagedList(options) });
  const { list } = held;
  useEffect(() => {
    void list.open();
  }, [list]);
  const state = useSyncExternalStore(list.subscribe, list.getState, list.getState);
  const { load, refresh, retry, loadNext, update, markOpened } = list;
  const more: 'loading' | 'waiting' | 'none' = state.loadingMore
    ? 'loading'
    : state.hasMore
      ? 'waiting'
      : 'none';
  const forPage = { more, loadMore: () => void loadNext(), isRefreshing: state.refreshing };
  return { ...state, ...forPage, load, refresh, retry, loadNext, update, markOpened };
}
