import { useEffect, useState } from 'react';
import { usePageFocus } from '@/core/navigation';
import { isRead, markRead } from '@/core/server/readMarkers';

/**
 * The articles that were opened on this device, looked up whenever the page shows. Until they are
 * known, none is called new.
 */
export function useOpened(ids: readonly number[]) {
  const isShown = usePageFocus();
  const [opened, setOpened] = useState<ReadonlySet<number>>();
  const key = ids.join();

  useEffect(() => {
    if (!isShown) return;
    let isCurrent = true;
    const asked = key === '' ? [] : key.split(',').map(Number);
    void Promise.all(asked.map((id) => isRead('Article', id))).then((marks) => {
      if (isCurrent) setOpened(new Set(asked.filter((_, index) => marks[index])));
    });
    return () => {
      isCurrent = false;
    };
  }, [isShown, key]);

  return {
    isUnread: (id: number) => opened !== undefined && !opened.has(id),
    markOpened(id: number) {
      void markRead('Article', id);
      setOpened((known) => new Set([...(known ?? []), id]));
    },
  };
}
