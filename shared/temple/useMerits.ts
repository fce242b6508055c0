import { useEffect, useState } from 'react';
import { addMeritCount, getTodayMeritCount } from './merits';

/** Today's merits as the temple shows them. */
export function useMerits() {
  const [count, setCount] = useState(0);
  useEffect(() => {
    getTodayMeritCount().then(setCount, () => console.warn('merits: not read'));
  }, []);
  return {
    count,
    add() {
      // A merit counts on the page also when the device has no room to keep it.
      addMeritCount(1).then(setCount, () => setCount((before) => before + 1));
    },
  };
}
