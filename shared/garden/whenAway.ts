import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/core/device/appState';

/** Calls back when the listener turns to another app. */
export function useWhenAway(call: () => void) {
  const leave = useEffectEvent(call);
  useEffect(() => appState.listen((activity) => activity !== 'active' && leave()), []);
}
