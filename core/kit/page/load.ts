/** What the page frame needs of a record or a list that loads. */
export interface PageLoad {
  /** `missing`: the server says that there is no such thing. */
  status: 'loading' | 'loaded' | 'failed' | 'missing';
  isRefreshing?: boolean;
  refresh?: () => Promise<void>;
  retry?: () => void;
}

export interface RecordLoad<Data> extends PageLoad {
  record?: Data;
}

export interface ListLoad<Item> extends PageLoad {
  items: readonly Item[];
  /** `none`: the end is reached; `waiting`: there is a next page. Left out where all comes at once. */
  more?: 'none' | 'waiting' | 'loading' | 'failed';
  /** Also the new try after a failure. */
  loadMore?: () => void;
}

/** What a page says of its loading, in place of the usual words. */
export interface LoadWords {
  loading?: string;
  /** When it failed. */
  failed?: string;
  /** On the button below that. */
  retry?: string;
}

const worst = ['missing', 'failed', 'loading'] as const;

/** One state of all that a page loads: it shows once everything is there. */
export function join(loads: readonly PageLoad[]): PageLoad {
  const status = worst.find((one) => loads.some((load) => load.status === one)) ?? 'loaded';
  return {
    status,
    isRefreshing: loads.some((load) => load.isRefreshing),
    refresh: async () => {
      await Promise.all(loads.map((load) => load.refresh?.()));
    },
    retry: () => loads.filter((load) => load.status === 'failed').forEach((load) => load.retry?.()),
  };
}
