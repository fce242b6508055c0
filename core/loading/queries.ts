import { QueryClient, type QueryFunctionContext } from '@tanstack/react-query';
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
  /** True while `refresh` loads; the old content stays meanwhile, and when that fails. */
  isRefreshing: boolean;
  /** True when the latest load failed, so that what shows is older. */
  isOutdated: boolean;
  refresh: () => Promise<void>;
  /** Tries again after a failure. */
  retry: () => void;
}

export interface LoadOptions<Value> {
  /** What to load; nothing is loaded while it is undefined. */
  request: Request | undefined;
  /** Keep it outside the component: content is shared only between those that read it alike. */
  read: Reader<Value>;
  /** Show the reply of the last visit until the server answers. */
  isCached?: boolean;
  /** The memberships that change what the server sends; the content is loaded anew with them. */
  needs?: readonly (keyof ProfileRecord & `is_${string}`)[];
}

/** Content is loaded when a page opens or asks for it, never unasked (on focus or reconnection). */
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

type Key = readonly [what: string, reader: number, userId: number, rights: string];

const readers = new WeakMap<object, number>();
let readerCount = 0;
function nameOf(read: object) {
  if (!readers.has(read)) readers.set(read, ++readerCount);
  return readers.get(read)!;
}

export function useKey(
  kind: 'record' | 'list',
  { request, read, needs = [] }: LoadOptions<unknown>,
): Key {
  const [reader] = useState(() => nameOf(read));
  const userId = useAppState((state) => state.my_profile.id);
  const rights = useAppState(({ my_profile }) =>
    needs.map((right) => (my_profile[right] ? right : '')).join(),
  );
  // How long a page waits for it makes it no other content.
  const what = JSON.stringify({ ...request, patience: undefined });
  return [`${kind} ${what}`, reader, userId, rights];
}

/**
 * The same content as it was before a sign-in or a change of membership. It stays until the new one
 * comes, but one user's content never reaches another.
 */
export function contentBefore<Data>([what, reader, userId]: Key) {
  const [latest] = client
    .getQueryCache()
    .findAll({ queryKey: [what, reader] })
    .filter(({ queryKey, state }) => {
      const itsUserId = queryKey[2];
      return state.data !== undefined && (itsUserId === userId || itsUserId === -1);
    })
    .sort((a, b) => b.state.dataUpdatedAt - a.state.dataUpdatedAt);
  return latest?.state.data as Data | undefined;
}

/** Loads for one user. Late answers are refused: the session may be another user's by now. */
export async function loadFor<Data>(
  [, , userId]: Key,
  signal: AbortSignal,
  answer: Promise<Data>,
): Promise<Data> {
  const data = await answer;
  if (signal.aborted || getState().my_profile.id !== userId) throw new Error('too late');
  return data;
}

interface Ask<Data> {
  key: Key;
  request: Request | undefined;
  context: QueryFunctionContext;
  isCached: boolean | undefined;
  load: (request: Request) => Promise<Data>;
  /** Turns the kept reply of the last visit into content. */
  open: (reply: unknown) => unknown;
}

/**
 * Loads the content of a key. Until it comes, and when that fails, older content stands in for it.
 */
export async function loadFirst<Data>({ key, request, context, isCached, load, open }: Ask<Data>) {
  if (!request) throw new Error('nothing to load');
  const { signal } = context;
  const [, , userId] = key;
  const isEmpty = () => client.getQueryData(key) === undefined;
  const standIn = (data: unknown) => {
    if (data !== undefined && !signal.aborted && isEmpty()) client.setQueryData(key, data);
  };
  const lastVisit = isCached && isEmpty() && kept.read(request, userId).then(open).then(standIn);
  try {
    return await loadFor(key, signal, load({ ...request, signal }));
  } catch (error) {
    await lastVisit;
    if (!(error instanceof Missing)) standIn(contentBefore(key));
    else if (isCached) kept.drop(request, userId);
    throw error;
  }
}

/** Whether a key is being loaded, and if so from the start or a further page. */
export function whatLoads(key: Key): 'nothing' | 'start' | 'more' {
  const state = client.getQueryState(key);
  if (state?.fetchStatus !== 'fetching') return 'nothing';
  return state.fetchMeta?.fetchMore ? 'more' : 'start';
}

/** Loads again from nothing, for a change made before the first content came. */
export const loadAnew = (key: Key) => void client.resetQueries({ queryKey: key, exact: true });

/** The loading state that pages see, with the ways to refresh and to try again. */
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
    isOutdated: shown === 'loaded' && error !== null && !isMissing,
    async refresh() {
      setRefreshing(true);
      await refetch();
      setRefreshing(false);
    },
    retry: () => void refetch(),
  };
}
