import { useEffect, useEffectEvent } from 'react';
import { takePress } from './usePress';

/** Whether this is the back key, and means what it meets. */
export const isBackKey = (event: KeyboardEvent) =>
  event.key === 'Escape' && !event.defaultPrevented && takePress(event, event);

/** In browsers Escape is the back key, for pages as for the windows in front of them. */
export function useBackKey(isWanted: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isWanted) return;
    const onKeyDown = (event: KeyboardEvent) => isBackKey(event) && goBack();
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isWanted]);
}
