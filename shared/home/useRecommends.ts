import { useState } from 'react';
import {
  fetchRecommendContentData,
  loadRecommends,
  sectionKeys,
  type RecommendContentRecord,
  type Recommends,
  type SectionKey,
} from './recommended';
import { useLoad } from './useLoad';

const nothing: Recommends = { smart_label: [], ost_album: [], original_album: [], product: [] };

/** The tablet's home: four sections, each of which can show another batch. */
export function useRecommends() {
  const { data: sections, setData, status, ...page } = useLoad(loadRecommends, nothing);
  return {
    ...page,
    sections,
    isLoading: status === 'loading',
    hasFailed: status === 'failed' && sectionKeys.every((key) => sections[key].length === 0),
    async loadBatch(key: SectionKey) {
      const batch = await fetchRecommendContentData(key);
      if (batch) setData((held) => ({ ...held, [key]: batch }));
      return batch;
    },
  };
}

/** How long a list takes to leave, and the next one to come in. */
export const LEAVE_MS = 200;
export const ENTER_MS = 280;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Shows a section's items and exchanges them for another batch. Meanwhile the section keeps to
 * itself; at rest it follows the page.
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
