import { useRef, useState } from 'react';
import { dayOf, now, today } from '@/core/device/clock';
import { dispatch, getState } from '@/core/state';
import { setLastShangXiangTime } from '@/core/state/actions';

/** How long an offering takes, in ms. */
export const OFFERING_MS = 400;

const hasPrayedToday = () => dayOf(getState().last_shang_xiang_time) === today();

/** Incense is offered one at a time, and burns for the rest of the day. */
export function useOffering() {
  const [hasPrayed, setPrayed] = useState(hasPrayedToday);
  /** Number of the offering that is under way, or the last one. */
  const [offering, setOffering] = useState(0);
  const [isOffering, setIsOffering] = useState(false);
  const isRunning = useRef(false);

  function shangXiang() {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsOffering(true);
    setOffering((before) => before + 1);
    // It counts also when the listener turns away before it has ended.
    setTimeout(() => {
      isRunning.current = false;
      setIsOffering(false);
      setPrayed(true);
      dispatch(setLastShangXiangTime(now()));
    }, OFFERING_MS);
  }
  return { hasPrayed, offering, isOffering, shangXiang };
}

export type Offering = ReturnType<typeof useOffering>;
