import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, type ViewInstance } from 'react-native';

/** Gives the back key to a window in front of the screens; the frontmost one gets it first. */
export function useModal(onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, []);
  return useRef<ViewInstance>(null);
}
