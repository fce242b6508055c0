import { useEffect, useEffectEvent, useRef } from 'react';
import { useRecord } from '@/core/loading';
import { usePageFocus } from '@/core/navigation';
import type { Introduction } from '@/core/server/url';
import { readAfterSale } from './records';

/** The application for a line of an order. */
export const useAfterSale = (lineId: number, introduction: Introduction = 'app') =>
  useRecord({
    request: { path: ['after_sale_apply'], query: { purchase_detail: lineId }, introduction },
    read: readAfterSale,
  });

/** Calls back whenever the listener returns to the page from another one. */
export function useReturn(call: () => void) {
  const isShown = usePageFocus();
  const wasAway = useRef(false);
  const onReturn = useEffectEvent(call);
  useEffect(() => {
    if (isShown && wasAway.current) onReturn();
    wasAway.current = !isShown;
  }, [isShown]);
}
