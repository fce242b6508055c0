import { useEffect, useEffectEvent, useRef } from 'react';

import { network } from '@/core/device/network';

/** Calls `tryAgain` when the device is connected anew and something is still missing. */
export function useReconnected(isMissing: boolean, tryAgain: () => void) {
  const again = useEffectEvent(tryAgain);
  /**
   * Kind of the last known connection. Systems also report one that hasn't changed, and iOS reports
   * it to whoever begins to listen.
   */
  const known = useRef('');
  useEffect(() => {
    if (!isMissing) return;
    return network.listen((type) => {
      const isNew = type !== known.current;
      known.current = type;
      if (isNew && type !== 'none') again();
    });
  }, [isMissing]);
}
