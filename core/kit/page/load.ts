/** What the page frame needs of a record or a list that loads. */
export interface PageLoad {
  /** `missing` means that the server has no such thing. */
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
  /**
   * `none`: the end is reached; `waiting`: there is a next page. Left out where everything comes at
   * once.
   */
  more?: 'none' | 'waiting' | 'loading' | 'failed';
  /** Loads the next page; also tries again after a failure. */
  loadMore?: () => void;
}

/** Words for the states of loading, in place of the usual ones. */
export interface LoadWords {
  loading?: string;
  /** What the page says after a failure. */
  failed?: string;
  /** Label of the button that tries again. */
  retry?: string;
}

const worst = ['missing', 'failed', 'loading'] as const;

/** Joins the states of all that a page loads: it counts as loaded once everything is there. */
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
