import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Gives the back key to a part of a page while it is wanted there; the latest one gets it first. */
export function useBackKey(isWanted: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isWanted) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isWanted]);
}
