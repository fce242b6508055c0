import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type ViewInstance } from 'react-native';
import { info } from '@/core/device/info';

/**
 * Ends its content above the keyboard, whatever stands over it in the window. Scroll views on iOS
 * and browsers do so by themselves.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const view = useRef<ViewInstance>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    if (info.os !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: keyboard }) =>
        view.current?.measureInWindow((_x, top, _width, height) =>
          setCovered(Math.max(0, top + height - keyboard.screenY)),
        ),
      ),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return (
    <View ref={view} style={[styles.fill, { paddingBottom: covered }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
