import { useEffect, useEffectEvent } from 'react';

import { network } from '@/core/device/network';

/** Tries again, once the device is connected anew, what didn't come. */
export function useReconnected(isMissing: boolean, tryAgain: () => void) {
  const again = useEffectEvent(tryAgain);
  useEffect(() => {
    if (!isMissing) return;
    return network.listen((type) => {
      if (type !== 'none') again();
    });
  }, [isMissing]);
}
