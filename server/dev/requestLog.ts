export type LoggedRequest = {
  method: string;
  path: string;
  query: string;
  body: unknown;
  /** Null until the request is answered, and for good when its connection was dropped. */
  status: number | null;
};

const LONGEST = 20_000;

/** The requests received since the last clearing, in order. */
export function createRequestLog() {
  let entries: LoggedRequest[] = [];
  return {
    add(entry: LoggedRequest) {
      entries.push(entry);
      if (entries.length > LONGEST) entries = entries.slice(-LONGEST / 2);
      return entry;
    },
    all: () => entries,
    clear() {
      entries = [];
    },
  };
}
