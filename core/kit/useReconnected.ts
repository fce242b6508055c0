import { useEffect, useEffectEvent, useRef } from 'react';

import { network } from '@/core/device/network';

/** Tries again, once the device is connected anew, what didn't come. */
export function useReconnected(isMissing: boolean, tryAgain: () => void) {
  const again = useEffectEvent(tryAgain);
  /** Systems also tell of a connection that stays, and iOS does to whoever begins to listen. */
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
