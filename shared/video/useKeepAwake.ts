import { useEffect } from 'react';
import { keepAwake } from '@/core/device/keepAwake';

let wishes = 0;

/** Keeps the screen lit as long as at least one caller wishes it. */
export function useKeepAwake(isWished: boolean) {
  useEffect(() => {
    if (!isWished) return;
    wishes += 1;
    if (wishes === 1) void keepAwake.on();
    return () => {
      wishes -= 1;
      if (wishes === 0) void keepAwake.off();
    };
  }, [isWished]);
}
