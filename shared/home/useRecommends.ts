import { useState } from 'react';
import { useRecord } from '@/core/loading';
import { loadRecord } from '@/core/loading/ask';
import {
  readRecommends,
  readSection,
  recommendsRequest,
  type RecommendContentRecord,
  type SectionKey,
} from './recommended';

/** The four sections of the tablet's home page, each of which can show another batch. */
export function useRecommends() {
  const { record, change, ...loading } = useRecord({
    request: recommendsRequest(),
    read: readRecommends,
  });
  return {
    ...loading,
    sections: record?.data,
    async loadBatch(key: SectionKey) {
      const batch = await loadRecord(recommendsRequest(key), readSection);
      if (batch) change((held) => ({ ...held, data: { ...held.data, [key]: batch.data } }));
      return batch?.data;
    },
  };
}

/** How long a list takes to fade out, and the next one to fade in, in ms. */
export const LEAVE_MS = 200;
export const ENTER_MS = 280;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Shows a section's items and exchanges them for another batch. During the exchange the section
 * ignores changes of the page's items.
 */
export function useRefreshBatch(
  items: RecommendContentRecord[],
  loadBatch: () => Promise<RecommendContentRecord[] | undefined>,
) {
  const [held, setHeld] = useState<RecommendContentRecord[]>();
  const [isLeaving, setLeaving] = useState(false);
  const [listKey, setListKey] = useState(0);

  async function runRefresh() {
    if (held) return;
    setHeld(items);
    setLeaving(true);
    const [batch] = await Promise.all([loadBatch(), pause(LEAVE_MS)]);
    setLeaving(false);
    if (batch) {
      setHeld(batch);
      setListKey((key) => key + 1);
      await pause(ENTER_MS);
    }
    setHeld(undefined);
  }

  return { displayItems: held ?? items, runRefresh, listKey, isLeaving };
}
