import { useSyncExternalStore } from 'react';

import { player } from '.';

const listenToState = (tell: () => void) => player.listen('state', tell);

export const usePlaybackState = () => useSyncExternalStore(listenToState, player.getState);

const listenToWaiting = (tell: () => void) => player.listen('waiting', tell);

/** Whether a sound that was asked for keeps the listener waiting; never for those not concerned. */
export const useIsWaiting = (isConcerned = true) =>
  useSyncExternalStore(listenToWaiting, () => isConcerned && player.isWaiting());
