import { QueryClient, type QueryFunctionContext, type QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import type { Request } from '@/core/server/request';
import { getState, useAppState, type ProfileRecord } from '@/core/state';
import { Missing } from './ask';
import { kept } from './kept';
import type { Reader } from './read';

export type LoadStatus = 'loading' | 'loaded' | 'failed' | 'missing';

export interface Loading {
  /** `missing`: the server says that there is no such thing. */
  status: LoadStatus;
  /** Asked for by `refresh`; the content stays meanwhile, and when it fails. */
  isRefreshing: boolean;
  refresh: () => Promise<void>;
  /** Another try after a failure. */
  retry: () => void;
}

export interface LoadOptions<Value> {
  /** Nothing is loaded without one. */
  request: Request | undefined;
  /** Keep it outside the component: content is shared only between those that read it alike. */
  read: Reader<Value>;
  /** Show the reply of the last visit until the server answers. */
  isCached?: boolean;
  /** The memberships by which the server decides what it sends. */
  needs?: readonly (keyof ProfileRecord & `is_${string}`)[];
}

/** Content is loaded when a page opens or asks for it, never behind a listener's back. */
export const client = new QueryClient({
  defaultOptions: {
    queries: {
      retry: false,
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
  },
});

type Key = readonly [request: Request | undefined, reader: number, userId: number, rights: string];

const readers = new WeakMap<object, number>();
let readerCount = 0;
function nameOf(read: object) {
  if (!readers.has(read)) readers.set(read, ++readerCount);
  return readers.get(read)!;
}

export function useKey({ request, read, needs = [] }: LoadOptions<unknown>): Key {
  const [reader] = useState(() => nameOf(read));
  const userId = useAppState((state) => state.my_profile.id);
  const rights = useAppState(({ my_profile }) =>
    needs.map((right) => (my_profile[right] ? right : '')).join(),
  );
  return [request, reader, userId, rights];
}

const sameRequest = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** What stays on the page until the new user's or member's own comes: never another user's content. */
export const keepFrom =
  ([request, , userId]: Key) =>
  <Data>(data: Data | undefined, from?: { queryKey: QueryKey }) => {
    const [itsRequest, , itsUserId] = (from?.queryKey ?? []) as unknown as Partial<Key>;
    const mayStay = itsUserId === userId || itsUserId === -1;
    return mayStay && sameRequest(itsRequest, request) ? data : undefined;
  };

interface Ask<Data> {
  key: Key;
  context: QueryFunctionContext;
  isCached: boolean | undefined;
  load: (request: Request) => Promise<Data>;
  /** Makes the content of the last visit's reply. */
  open: (reply: unknown) => unknown;
}

/** Loads what a key stands for. The last visit's reply stands in for it until then. */
export async function loadFirst<Data>({ key, context, isCached, load, open }: Ask<Data>) {
  const [request, , userId] = key;
  if (!request) throw new Error('nothing to load');
  const { signal } = context;
  const isEmpty = () => client.getQueryData(key) === undefined;
  const showKept = async () => {
    const data = await open(await kept.read(request, userId));
    if (data !== undefined && !signal.aborted && isEmpty()) client.setQueryData(key, data);
  };
  const shown = isCached && isEmpty() ? showKept() : undefined;
  try {
    const data = await load({ ...request, signal });
    // The session may have become another user's while the request was on its way.
    if (getState().my_profile.id !== userId) throw new Error('another user');
    return data;
  } catch (error) {
    await shown;
    if (isCached && error instanceof Missing) kept.drop(request, userId);
    throw error;
  }
}

/** What is being loaded: from the start, or a further page. */
export function whatLoads(key: Key): 'nothing' | 'start' | 'more' {
  const state = client.getQueryState(key);
  if (state?.fetchStatus !== 'fetching') return 'nothing';
  return state.fetchMeta?.fetchMore ? 'more' : 'start';
}

/** For a change to what isn't there yet: what comes must be newer than the change. */
export const loadAnew = (key: Key) => void client.resetQueries({ queryKey: key, exact: true });

/** The state of what is shown, with the two ways to ask for it again. */
export function useLoading(
  { data, error }: { data: unknown; error: Error | null },
  refetch: () => Promise<unknown>,
): Loading {
  const [isRefreshing, setRefreshing] = useState(false);
  const isMissing = error instanceof Missing;
  const shown = data !== undefined ? 'loaded' : error ? 'failed' : 'loading';
  return {
    status: isMissing ? 'missing' : shown,
    isRefreshing,
    async refresh() {
      setRefreshing(true);
      await refetch();
      setRefreshing(false);
    },
    retry: () => void refetch(),
  };
}
