import { useEffect, useEffectEvent } from 'react';

/** Here the back key is Escape, as in windows in front of the screens. */
export function useBackKey(isWanted: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isWanted) return;
    const onKeyDown = ({ key }: KeyboardEvent) => key === 'Escape' && goBack();
    document.addEventListener('keydown', onKeyDown);
    return () => document.removeEventListener('keydown', onKeyDown);
  }, [isWanted]);
}
