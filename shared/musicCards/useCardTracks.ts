import { useState } from 'react';
import { useList } from '@/core/loading';
import { loadPage } from '@/core/loading/ask';
import { useLanguage } from '@/core/state/language';
import { readSmartListRow, type SmartListRecord } from '@/shared/smartLabels/records';
import { matchesTrackQuery, toTracks } from './tracks';

const GROUP = 4;

const idOf = ({ audio }: SmartListRecord) => audio.audio_id;

/** Music to choose from, four pieces at a time. */
export function useCardTracks() {
  const language = useLanguage();
  const list = useList({
    request: { path: ['smart_list'], query: { limit: 100 }, patience: 45_000 },
    read: readSmartListRow,
    idOf,
    needs: ['is_vip', 'is_music_vip'],
  });
  const [query, setQuery] = useState('');
  /** Where the group begins that is asked for, and the one that shows until it is there. */
  const [{ wanted, last }, setPlace] = useState({ wanted: 0, last: 0 });
  const tracks = toTracks(list.items, language);
  const found = tracks.filter((track) => matchesTrackQuery(track, query));
  const isLoading = list.status === 'loading' || list.more === 'loading';
  const hasFailed = list.status === 'failed' || list.more === 'failed';
  // While the next group loads, the last one stays; after the final group comes the first again.
  const isWaited = wanted >= found.length && (isLoading || hasFailed);
  const start = wanted < found.length ? wanted : isWaited ? last : 0;

  function next() {
    if (isLoading) return;
    // A group at the end of a page may be short; the next one begins right after it.
    const end = Math.min(start + GROUP, found.length);
    setPlace({ wanted: end, last: start });
    if (end === found.length && list.more !== 'none') list.loadMore();
  }

  return {
    tracks,
    group: found.slice(start, start + GROUP),
    query,
    search(text: string) {
      setQuery(text);
      setPlace({ wanted: 0, last: 0 });
    },
    isLoading,
    hasFailed,
    hasMore: found.length > GROUP || list.more !== 'none',
    next,
    /** Has the tracks take their latest addresses, as signed ones run out. */
    async renew() {
      const lastQuery = { limit: list.items.length };
      const latest = await loadPage({ path: ['smart_list'], lastQuery }, readSmartListRow);
      const rows = new Map(latest?.items.map((row) => [idOf(row), row]));
      list.change((all) => all.map((row) => rows.get(idOf(row)) ?? row));
    },
    retry: () => (list.items.length === 0 ? list.retry() : list.loadMore()),
  };
}
