import { useEffect, useState } from 'react';

/**
 * What the server answers, asked for when the page opens and again by pulling or after a failure,
 * which keeps what was there. The load that started last wins. Keep `load` outside the component.
 */
export function useLoad<Data>(load: () => Promise<Data | undefined>, empty: Data) {
  const [data, setData] = useState(empty);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [isRefreshing, setRefreshing] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    let isLatest = true;
    void load().then((loaded) => {
      if (!isLatest) return;
      if (loaded) setData(loaded);
      setStatus(loaded ? 'loaded' : 'failed');
      setRefreshing(false);
    });
    return () => {
      isLatest = false;
    };
  }, [load, attempt]);

  return {
    data,
    setData,
    status,
    isRefreshing,
    refresh() {
      setRefreshing(true);
      setAttempt(attempt + 1);
    },
    retry() {
      setStatus('loading');
      setAttempt(attempt + 1);
    },
  };
}
