import { use, useEffect, useRef } from 'react';
import { AccessibilityInfo, Keyboard, type ViewInstance } from 'react-native';
import { LeavingContext } from './leaving';
import { useBackKey } from './useBackKey';

/**
 * Gives the back key and a screen reader to a window in front of the screens; the frontmost one gets
 * them first. The keyboard would cover the window, and still write into the field behind it.
 */
export function useModal(onBack: () => void, _onEscape: () => void) {
  const view = useRef<ViewInstance>(null);
  useBackKey(!use(LeavingContext), onBack);
  useEffect(() => {
    Keyboard.dismiss();
    if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
  }, []);
  return view;
}
