import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useBackKey } from './useBackKey';

/** Gives the back key to a window in front of the screens; the frontmost one gets it first. */
export function useModal(onBack: () => void) {
  useBackKey(true, onBack);
  return useRef<ViewInstance>(null);
}
