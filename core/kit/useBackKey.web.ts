import { useEffect, useEffectEvent } from 'react';

/** In browsers Escape is the back key, for pages as for the windows in front of them. */
export function useBackKey(isWanted: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isWanted) return;
    const onKeyDown = ({ key }: KeyboardEvent) => key === 'Escape' && goBack();
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isWanted]);
}
