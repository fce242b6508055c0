import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { takePress } from './usePress';

/** Far from all that can be touched: a back key after a tap is no double tap. */
const place = { pageX: -1000, pageY: -1000 };

/** A back key pressed twice closes one thing, as nobody has seen yet what lay below it. */
const mayGoBack = () => takePress({ nativeEvent: place }, {});

/** Gives the back key to a part of a page while it is wanted there; the latest one gets it first. */
export function useBackKey(isWanted: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isWanted) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (mayGoBack()) goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isWanted]);
}

/** The same rule for pages, whose navigators take the back key by themselves; for what is around them. */
export function usePagesBackKey() {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => !mayGoBack());
    return () => subscription.remove();
  }, []);
}
