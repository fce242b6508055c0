import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type ViewInstance } from 'react-native';
import { info } from '@/core/device/info';
import { useBottomInset } from './safeArea';

const isIos = info.os === 'ios';

interface KeyboardRoomProps {
  children: ReactNode;
  /**
   * For pages whose text field stands in a foot below the scroll view and keeps clear of the
   * window's edge by itself.
   */
  hasFoot?: boolean;
  /** Room that is always left below the content, such as that of the player's bar. */
  least?: number;
}

/**
 * Ends its content above the keyboard, whatever stands over it in the window. Scroll views on iOS
 * and browsers do so by themselves.
 */
export function KeyboardRoom({ children, hasFoot = false, least = 0 }: KeyboardRoomProps) {
  const view = useRef<ViewInstance>(null);
  const [covered, setCovered] = useState(0);
  const edge = useBottomInset();

  useEffect(() => {
    if (isIos && !hasFoot) return;
    // iOS announces the keyboard before it moves, Android only afterwards.
    const listeners = [
      Keyboard.addListener(
        isIos ? 'keyboardWillShow' : 'keyboardDidShow',
        ({ endCoordinates: keyboard }) =>
          view.current?.measureInWindow((_x, top, _width, height) =>
            setCovered(Math.max(0, top + height - keyboard.screenY)),
          ),
      ),
      Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', () => setCovered(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [hasFoot]);

  const above = hasFoot ? covered - edge : covered;
  return (
    <View ref={view} style={[styles.fill, { paddingBottom: Math.max(least, above) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
