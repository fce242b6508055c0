import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { info } from '@/core/device/info';
import { useBottomInset } from './safeArea';
import { useCovered } from './useCovered';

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
  const covered = useCovered(view, hasFoot || info.os === 'android');
  const edge = useBottomInset();
  const above = hasFoot ? covered - edge : covered;
  return (
    <View ref={view} style={[styles.fill, { paddingBottom: Math.max(least, above) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, pointerEvents: 'box-none' } });
