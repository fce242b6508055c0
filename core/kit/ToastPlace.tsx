import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { sized } from './sized';
import { space } from './theme';
import { useCovered } from './useCovered';

interface ToastPlaceProps {
  children: ReactNode;
  place?: 'top' | 'middle' | 'bottom';
}

/** Where a toast stands over its parent: clear of the bars, and above the keyboard. */
export function ToastPlace({ children, place = 'bottom' }: ToastPlaceProps) {
  const view = useRef<ViewInstance>(null);
  const covered = useCovered(view);
  const paddingBottom = place === 'bottom' ? Math.max(sized(130), covered + space[16]) : covered;
  return (
    <View ref={view} style={[styles.place, styles[place], { paddingBottom }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  top: { justifyContent: 'flex-start', paddingTop: sized(62) },
  middle: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
