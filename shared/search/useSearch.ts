import { useEffect, useState } from 'react';
import { searchHistory } from './history';

interface Search {
  text: string;
  /** Tells a search from the one before, also when both are for the same text. */
  number: number;
}

/** What is searched for, how many works of each kind were found, and what was searched before. */
export function useSearch(first = '') {
  const [text, setText] = useState(first);
  const [search, setSearch] = useState<Search | undefined>(
    first ? { text: first, number: 0 } : undefined,
  );
  const [found, setFound] = useState<Readonly<Record<string, number>>>({});
  const [history, setHistory] = useState<string[]>([]);

  // A history that can't be kept goes on for as long as the page is open.
  const record = (searched: string) =>
    searchHistory
      .add(searched)
      .then(setHistory, () =>
        setHistory((all) => [searched, ...all.filter((one) => one !== searched)]),
      );

  useEffect(() => {
    if (first) void record(first);
    else searchHistory.read().then(setHistory, () => console.warn('search: no history'));
    // The text that the page opens with counts once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  function start(searched: string) {
    setText(searched);
    setFound({});
    setSearch({ text: searched, number: (search?.number ?? 0) + 1 });
    void record(searched);
  }

  return {
    text,
    setText,
    search,
    found,
    history,
    start,
    /** Tells how many works a kind has, once its answer is there. */
    report: (kind: string, count: number) =>
      setFound((all) => (all[kind] === count ? all : { ...all, [kind]: count })),
    clearHistory() {
      setHistory([]);
      searchHistory.clear().catch(() => console.warn('search: history not cleared'));
    },
  };
}
