import { useLayoutEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** Has a scroll view open some points further down, or at its end if that comes before. */
export function useScrolledTo(offset: number) {
  const scroller = useRef<ScrollViewInstance>(null);
  useLayoutEffect(() => {
    if (offset > 0) scroller.current?.scrollTo({ y: offset, animated: false });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only as it opens
  }, []);
  return scroller;
}
