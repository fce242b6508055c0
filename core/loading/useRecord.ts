import { useQuery } from '@tanstack/react-query';
import { ask } from './ask';
import { kept } from './kept';
import {
  client,
  contentBefore,
  loadAnew,
  loadFirst,
  useKey,
  useLoading,
  whatLoads,
  type Loading,
  type LoadOptions,
} from './queries';
import { useFollowing, type Following } from './useFollowing';

export interface LoadedRecord<Record> extends Loading {
  record?: Record;
  /** Loads the record anew and waits for it; undefined when that fails. */
  loadNow: () => Promise<Record | undefined>;
  /** Changes the record wherever it is shown. An older one that is on its way won't undo it. */
  change: (to: (record: Record) => Record) => void;
}

interface RecordOptions<Record> extends LoadOptions<Record> {
  /** Called with each record that the server sends. */
  onReply?: (record: Record, userId: number) => void;
  /** Asks for it again while its page is in front, until it is missing or nothing is under way. */
  follow?: Following<Record>;
  /**
   * Waits for the answer to this opening of the page, for what is about to be changed or comes otherwise
   * each time. An older record shows only when that fails.
   */
  isAnew?: boolean;
}

/**
 * One record, for as long as the page shows it. It follows the request, the user and the memberships
 * it needs; what was good stays until something better comes.
 */
export function useRecord<Record extends object>(
  options: RecordOptions<Record>,
): LoadedRecord<Record> {
  const { request, read, isCached, onReply, follow, isAnew } = options;
  const key = useKey('record', options);
  const [, , userId] = key;
  const query = useQuery(
    {
      queryKey: key,
      enabled: request !== undefined,
      placeholderData: () => contentBefore(key),
      async queryFn(context) {
        const record = await loadFirst({
          key,
          request,
          context,
          isCached,
          load: (at) => ask(at, read),
          open: read,
        });
        if (isCached) kept.write(request!, userId, record);
        onReply?.(record, userId);
        return record;
      },
    },
    client,
  );
  const { refetch } = query;
  const isWaiting = isAnew && !query.isFetchedAfterMount;
  const { data, error } = isWaiting ? { data: undefined, error: null } : query;
  const loading = useLoading({ data, error }, refetch);
  const isOver = loading.status === 'missing' || (data && follow?.while?.(data) === false);
  useFollowing({
    subject: key.join(),
    isUnderWay: follow !== undefined && request !== undefined && !isOver,
    first: follow?.every ?? 0,
    every: follow?.every ?? 0,
    ask: async () => void (await refetch({ cancelRefetch: false })),
  });
  return {
    ...loading,
    record: loading.status === 'missing' ? undefined : data,
    async loadNow() {
      const answer = await refetch();
      // The user's rights may have changed meanwhile, and the content with them.
      const { data: latest, isError } = answer.isPlaceholderData ? await refetch() : answer;
      return isError ? undefined : latest;
    },
    change(to) {
      const record = client.getQueryData<Record>(key);
      if (!record) return loadAnew(key);
      const changed = client.setQueryData<Record>(key, to(record));
      if (isCached && changed) kept.write(request!, userId, changed);
      if (whatLoads(key) !== 'nothing') void refetch();
    },
  };
}
