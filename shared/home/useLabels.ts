import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useAppState } from '@/core/state';
import type { SmartLabelRecord } from '@/shared/smartLabels/records';
import { LabelFeed } from './labelFeed';

/** The player's code comes once the page stands, so that its text needn't wait for it. */
const loadPlayback = () => import('./playback');

const report = (error: Error) => console.warn('label playback:', error.name);

/** The phone's home: the labels that are offered, and the one that plays. */
export function useLabels() {
  const userId = useAppState((state) => state.my_profile.id);
  const feed = useMemo(() => new LabelFeed(userId), [userId]);
  const { labels, status, pulls } = useSyncExternalStore(feed.subscribe, feed.getState);
  const sourceId = useAppState((state) =>
    state.music_source === 'SmartLabel' ? state.music_source_id : undefined,
  );
  /** The label that was tapped, while its music is being prepared. */
  const [starting, setStarting] = useState<SmartLabelRecord>();
  const [playing, setPlaying] = useState<SmartLabelRecord>();

  useEffect(() => {
    void feed.open();
    loadPlayback().catch(report);
    return feed.close;
  }, [feed]);

  // The label keeps its name when a new batch comes without it.
  const named = [...labels, starting].find((label) => label?.smart_label_id === sourceId);
  if (named && named !== playing) setPlaying(named);

  async function play(label: SmartLabelRecord) {
    if (label.smart_label_id === sourceId) return;
    setStarting(label);
    try {
      const { playLabel } = await loadPlayback();
      await playLabel(label);
    } catch (error) {
      report(error as Error);
    }
    setStarting((latest) => (latest === label ? undefined : latest));
  }

  const run = (act: (playback: Awaited<ReturnType<typeof loadPlayback>>) => unknown) => () => {
    loadPlayback().then(act).catch(report);
  };

  return {
    labels,
    status,
    pulls,
    /** The label whose music plays; undefined for other music. */
    playing: sourceId === undefined ? undefined : playing,
    /** The label whose bubble the figure holds. */
    heldId: starting?.smart_label_id ?? sourceId,
    play,
    retry: feed.retry,
    refresh: () => feed.refresh(sourceId === undefined ? undefined : playing),
    playNext: run(({ playNext }) => playNext()),
    stop: run(({ stopLabel }) => stopLabel()),
    popBubble: run(({ popBubble }) => popBubble()),
  };
}
