import { useEffect, useRef } from 'react';
import { BackHandler, type View } from 'react-native';

/** Gives the back key to a window in front of the screens; the frontmost one gets it first. */
export function useModal(onBack: () => void) {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => subscription.remove();
  }, []);
  return useRef<View>(null);
}
