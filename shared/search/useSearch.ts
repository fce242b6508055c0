import { useEffect, useState } from 'react';
import { searchHistory } from './history';

interface Search {
  text: string;
  /** Tells a search from the one before, also when both are for the same text. */
  number: number;
}

/** How the search among the works of a kind has ended. */
export type Outcome = 'found' | 'nothing' | 'failed';

/** What is searched for, and how that has ended for each kind of work. */
export function useSearch(first = '') {
  const [text, setText] = useState(first);
  const [search, setSearch] = useState<Search | undefined>(
    first ? { text: first, number: 0 } : undefined,
  );
  const [outcomes, setOutcomes] = useState<Readonly<Record<string, Outcome>>>({});

  const record = (searched: string) =>
    searchHistory.add(searched).catch(() => console.warn('search: not remembered'));

  useEffect(() => {
    if (first) void record(first);
    // The text that the page opens with counts once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  function start(searched: string) {
    setText(searched);
    setOutcomes({});
    setSearch({ text: searched, number: (search?.number ?? 0) + 1 });
    void record(searched);
  }

  return {
    text,
    setText,
    search,
    outcomes,
    start,
    /** Tells how the search among a kind has ended. */
    report: (kind: string, outcome: Outcome) =>
      setOutcomes((all) => (all[kind] === outcome ? all : { ...all, [kind]: outcome })),
  };
}
