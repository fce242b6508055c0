import { useEffect, useState, type RefObject } from 'react';
import { Keyboard, type ViewInstance } from 'react-native';
import { info } from '@/core/device/info';

const isIos = info.os === 'ios';

/** How much of a view the keyboard covers, from its lower edge. */
export function useCovered(view: RefObject<ViewInstance | null>, isAsked = true) {
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (!isAsked) return;
    const measure = (keyboard?: { screenY: number } | null) =>
      keyboard &&
      view.current?.measureInWindow((_x, top, _width, height) =>
        setCovered(Math.max(0, top + height - keyboard.screenY)),
      );
    if (Keyboard.isVisible()) measure(Keyboard.metrics());
    // iOS announces the keyboard before it moves, Android only afterwards.
    const [shows, hides] = isIos
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const listeners = [
      Keyboard.addListener(shows, ({ endCoordinates }) => measure(endCoordinates)),
      Keyboard.addListener(hides, () => setCovered(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [view, isAsked]);
  return covered;
}
