import { useEffect, useState, useSyncExternalStore } from 'react';

import { player } from '.';

const listenToState = (tell: () => void) => player.listen('state', tell);

export const usePlaybackState = () => useSyncExternalStore(listenToState, player.getState);

const listenToWaiting = (tell: () => void) => player.listen('waiting', tell);

/** Whether a sound that was asked for keeps the listener waiting; never for those not concerned. */
export const useIsWaiting = (isConcerned = true) =>
  useSyncExternalStore(listenToWaiting, () => isConcerned && player.isWaiting());

/** The progress of the active track, read again every `interval` milliseconds. */
export function useProgress(interval = 250) {
  const [progress, setProgress] = useState(player.getProgress);
  useEffect(() => {
    const read = () =>
      setProgress((held) => {
        const now = player.getProgress();
        const isSame =
          now.position === held.position &&
          now.duration === held.duration &&
          now.buffered === held.buffered;
        return isSame ? held : now;
      });
    const timer = setInterval(read, interval);
    return () => clearInterval(timer);
  }, [interval]);
  return progress;
}
